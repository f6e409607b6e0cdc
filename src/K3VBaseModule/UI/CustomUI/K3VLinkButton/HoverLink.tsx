import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { NavLink, type NavLinkProps } from '../NavLink/NavLink';

interface HoverLinkProps extends NavLinkProps {
  readonly overrideLinkStyle?: StyleProp<ViewStyle>;
  readonly screenReaderOnly?: string | null;
}

/** A rounded chip that lights up under the pointer. */
export function HoverLink({
  action,
  overrideLinkStyle,
  screenReaderOnly,
  children,
  ...rest
}: HoverLinkProps) {
  const { navbarMenuTextColor, defaultBlack } = useColors();
  const [isHovered, setIsHovered] = useState(false);
  const light =
    navbarMenuTextColor === defaultBlack ? 'rgba(0, 0, 0, 0.04)' : 'rgba(255, 255, 255, 0.1)';
  return (
    <NavLink
      {...rest}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      action={(event) => {
        setIsHovered(false);
        action?.(event);
      }}
    >
      <View style={[styles.link, calm, isHovered && { backgroundColor: light }, overrideLinkStyle]}>
        {screenReaderOnly ? <Text style={[styles.unseen, clipped]}>{screenReaderOnly}</Text> : null}
        <Text style={styles.text}>{children}</Text>
      </View>
    </NavLink>
  );
}

// Only browsers know these.
const calm = { transition: '0.2s all ease-in-out' } as object;
const clipped = { clip: 'rect(0, 0, 0, 0)', whiteSpace: 'nowrap' } as object;

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 50,
    backgroundColor: 'rgba(0, 0, 0, 0)',
    overflow: 'hidden',
  },
  text: { display: 'flex', flexDirection: 'row', alignItems: 'center', fontSize: 13 },
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    padding: 0,
    margin: -1,
    overflow: 'hidden',
    borderWidth: 0,
  },
});

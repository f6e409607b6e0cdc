import { StyleSheet, View } from 'react-native';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { buildKeys } from '#/platform/build/buildKeys';
import { Vector } from '#/platform/ui/vector';
import { LOGO_MARKS } from './marks';

interface LogoProps {
  /** Side of the mark. */
  readonly size?: number;
  /** The name beside the mark; without it the mark alone shows. */
  readonly name?: string;
  readonly flavour?: keyof typeof LOGO_MARKS;
  readonly color?: string;
}

/** The mark of this build's flavour. */
export function Logo({ size = 40, name, flavour = buildKeys.APP_TYPE, color }: LogoProps) {
  const { primaryColor } = useColors();
  return (
    <View style={styles.row}>
      <Vector
        svg={LOGO_MARKS[flavour](color ?? primaryColor)}
        width={size}
        height={size}
        aria-label={name ? undefined : buildKeys.APP_NAME}
      />
      {name && <K3VText style={[styles.name, { fontSize: size * 0.6 }]}>{name}</K3VText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { fontFamily: FONT_FAMILY.BLACK, letterSpacing: -0.5 },
});

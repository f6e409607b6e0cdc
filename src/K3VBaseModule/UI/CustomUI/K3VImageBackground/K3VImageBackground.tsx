import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { Picture } from '#/platform/ui/picture';

interface K3VImageBackgroundProps extends Omit<TestIdProps, 'webID'> {
  readonly style?: ViewProps['style'];
  readonly source?: ImageSourcePropType | null;
  readonly children?: ReactNode;
}

/** A picture behind its content. */
export const K3VImageBackground = ({
  screenName,
  id,
  style,
  source,
  children,
}: K3VImageBackgroundProps) => (
  <View {...setTestId(screenName, id)} style={style}>
    {source ? <Picture source={source} style={styles.picture} /> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});

import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { reachable } from '#/platform/reachable';

interface K3VImageBackgroundProps extends Omit<TestIdProps, 'webID'> {
  readonly style?: ViewProps['style'];
  readonly source?: ImageSourcePropType | null;
  readonly children?: ReactNode;
}

const hasAddress = (source: ImageSourcePropType): source is { uri: string } =>
  typeof source === 'object' && 'uri' in source && typeof source.uri === 'string';

/** A picture behind its content. */
export function K3VImageBackground({
  screenName,
  id,
  style,
  source,
  children,
}: K3VImageBackgroundProps) {
  const picture = source && hasAddress(source) ? { ...source, uri: reachable(source.uri) } : source;
  return (
    <View {...setTestId(screenName, id)} style={style}>
      {picture ? <Image source={picture} resizeMode="cover" style={styles.picture} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});

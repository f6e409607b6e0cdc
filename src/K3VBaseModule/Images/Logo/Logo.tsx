/*
 * Draws a flavour's mark from BRANDS as a square picture, with an optional name to its right. The
 * flavour defaults to that of the build.
 */
import { StyleSheet, View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { buildKeys } from '#/platform/build/buildKeys';
import { Vector } from '#/platform/ui/vector';
import { BRANDS, markOf } from './brands';

interface LogoProps {
  /** Side of the mark. */
  readonly size?: number;
  /** The name beside the mark; without it the mark alone shows. */
  readonly name?: string;
  /**
   * Limited to the keys of BRANDS, so the lookup below can't miss.
   */
  readonly flavour?: keyof typeof BRANDS;
}

/** The mark of this build's flavour. */
export function Logo({ size = 40, name, flavour = buildKeys.APP_TYPE }: LogoProps) {
  // A visible name already tells screen readers the brand, so the mark is labelled only when it
  // stands alone. The name's size follows the mark: 40 gives 24.
  return (
    <View style={styles.row}>
      <Vector
        svg={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">${markOf(BRANDS[flavour])}</svg>`}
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
  name: { ...typography('BLACK'), letterSpacing: -0.5 },
});

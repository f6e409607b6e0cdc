import { StyleSheet } from 'react-native';
import type { Palette } from './Palettes';
import { useColors } from './useColors';

export type NamedStyles = Parameters<typeof StyleSheet.create>[0];

/**
 * A hook that gives a component its styles in the colours of the moment:
 *
 *     const useStyles = makeStyles((colors) => ({ row: { backgroundColor: colors.white } }));
 *
 * The styles are built when first drawn, and again only when the palette changes.
 */
export function makeStyles<Styles extends NamedStyles>(
  build: (colors: Palette) => Styles & NamedStyles,
): () => Readonly<Styles> {
  let builtFor: Palette | undefined;
  let styles: Readonly<Styles>;

  function stylesFor(colors: Palette) {
    if (colors !== builtFor) {
      styles = StyleSheet.create<Styles>(build(colors));
      builtFor = colors;
    }
    return styles;
  }
  return function useStyles() {
    return stylesFor(useColors());
  };
}

import { useSyncExternalStore } from 'react';
import { currentPalette, isDarkDrawn, subscribeToColors } from './Colors';
import { darkColors, lightColors, type SchemeColors } from './CustomerAppTheme';
import { BRAND_COLORS, type Palette } from './Palettes';

/** The palette in effect; a new record whenever a colour changes, so the component draws again. */
export function useColors(): Palette {
  return useSyncExternalStore(subscribeToColors, currentPalette, currentPalette);
}

/** Whether the dark theme is drawn. */
export const useIsDark = () => useSyncExternalStore(subscribeToColors, isDarkDrawn, isDarkDrawn);

const tables = new WeakMap<Palette, SchemeColors>();

function schemeColorsOf(palette: Palette): SchemeColors {
  const table = { ...(isDarkDrawn() ? darkColors : lightColors).colors };
  // A site's own brand colours arrive late and count here too.
  if (palette.primaryColor !== BRAND_COLORS.primaryColor) {
    table.primaryColor = palette.primaryColor;
    table.primaryButton = palette.primaryColor;
    table.buttonTextColor = palette.buttonTextColor;
  }
  return table;
}

/** The colour table of the layout kit, for use outside a component. */
export function getColorSchemeColors(palette = currentPalette()): SchemeColors {
  const table = tables.get(palette) ?? schemeColorsOf(palette);
  tables.set(palette, table);
  return table;
}

/** The colour table of the layout kit, whose components take a colour by its name. */
export const useSchemeColors = () => getColorSchemeColors(useColors());

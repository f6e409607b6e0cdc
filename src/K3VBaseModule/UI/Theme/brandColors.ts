import { contrast, hexToRgba, isLightColor, lighten } from './colorMath';
import type { Palette } from './Palettes';

const READABLE = 4.5;
/** With room to spare, for a text on a tint. */
const COMFORTABLE = 6;

/** The brand's colour for a text, or an icon on a tint: lightened where it can't be read on the dark theme. */
export function brandText({ primaryColor, greyDark: surface }: Palette): string {
  if (isLightColor(surface) || contrast(primaryColor, surface) >= READABLE) return primaryColor;
  const shades = Array.from({ length: 20 }, (_, step) => lighten(primaryColor, step * 5));
  return shades.find((shade) => contrast(shade, surface) >= COMFORTABLE) ?? primaryColor;
}

/** A wash of the brand's colour, behind an icon or a chosen row. The palette's pinks suit the marketplace alone. */
export const brandTint = (colors: Palette) =>
  hexToRgba(brandText(colors), isLightColor(colors.white) ? 0.1 : 0.14);

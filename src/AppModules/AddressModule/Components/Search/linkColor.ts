import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';

/** The palette's blue, as far as it can be read on a card. */
export const linkColor = (colors: Palette) => legibleOn(colors.grey, colors.blue);

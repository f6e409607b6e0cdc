import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFont } from './Fonts';

/** A font's face and size, as part of a style: `{ ...typography('BOLD', 16), color }`. */
export const typography = (face: keyof typeof FONT_FAMILY, size?: number, lineHeight?: number) => ({
  fontFamily: FONT_FAMILY[face],
  ...(size !== undefined && { fontSize: setFont(size) }),
  ...(lineHeight !== undefined && { lineHeight: setFont(lineHeight) }),
});

import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFontWeb } from '#/K3VBaseModule/UI/Theme/Fonts';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** A text whose size on the site is that of the large desktop page. */
export const sheetText = (face: keyof typeof FONT_FAMILY, size: number, webSize: number) =>
  isWeb()
    ? { fontFamily: FONT_FAMILY[face], fontSize: setFontWeb(webSize) }
    : typography(face, size);

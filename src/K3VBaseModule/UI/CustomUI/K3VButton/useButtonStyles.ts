/*
 * Builds button styles from the theme's palette. The colours taken from the customer app's theme
 * don't change with the palette, so they pass through a contrast check that swaps in the main text
 * colour where they would be hard to read.
 */
import { customerAppTheme } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { contrast } from '#/K3VBaseModule/UI/Theme/colorMath';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isLandscapeDevice, isWeb } from '#/K3VBaseModule/Utils/Platform';

/**
 * The limit itself passes: a colour with a contrast of 2.9 is replaced, one with exactly 3 stays.
 */
const LOWEST_CONTRAST = 3;

/** A colour that is the same in both themes, unless it can't be read on this one's background. */
const readable = (color: string, { white, textMain }: Palette) =>
  contrast(color, white) < LOWEST_CONTRAST ? textMain : color;

/**
 * K3VButton puts `disabledStyle` after the box, so its 0.5 replaces the opacity set by buttonBox
 * and isn't multiplied with it.
 */
export const useButtonStyles = makeStyles((colors) => ({
  textStyle: {
    color: colors.buttonTextColor,
    ...typography('REGULAR', 16),
    textAlign: 'center',
    flexShrink: 1,
  },
  textStyleBlack: {
    color:
      isWeb() && isLandscapeDevice
        ? colors.textMain
        : readable(customerAppTheme.colors.text, colors),
    fontSize: setFont(16),
  },
  contentStyle: {
    // A title in the user's large letters may need more.
    minHeight: 52,
    paddingVertical: 4,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 5,
    borderColor: colors.primaryColor,
  },
  flatButtonTextStyle: { color: readable(customerAppTheme.colors.link, colors) },
  buttonIconStyle: { width: 20, height: 20, marginRight: isLandscapeDevice ? 5 : 10 },
  loader: { marginLeft: 5 },
  disabledStyle: { opacity: 0.5 },
}));

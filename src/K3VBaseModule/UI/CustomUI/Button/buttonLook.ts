/*
 * Computes a button's styles from its shape, the palette and the theme, without hooks or state, so
 * it can be tested alone. `colorsOf` resolves the colour token, `boxColors` applies the variant's
 * opacity and picks the label colour, and `buttonLook` adds the sizes. Links go their own way
 * throughout: they have no minimum height and a fixed small padding and radius.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { contrast, getTextColor, hexToRgba, legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import type {
  ButtonColor,
  ButtonVariant,
  RadiusToken,
  SpacingToken,
  Theme,
} from '#/K3VBaseModule/UI/Theme/Tokens';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export interface ButtonShape {
  readonly variant: ButtonVariant;
  readonly color: ButtonColor;
  readonly size: 'sm' | 'md' | 'lg';
  readonly type: 'button' | 'icon';
  readonly radius: RadiusToken | 'full';
  readonly spacing?: SpacingToken;
}

interface Sizes {
  readonly height: number;
  readonly width?: number;
  readonly padding?: number;
  readonly fontSize?: number;
  readonly iconSize?: number;
}

const ICON_SIZE = 24;
const LABEL_ICON_SIZE = 18;
const LOWEST_CONTRAST = 3;

/** A token names three colours, or one for all three, of which a shade is taken that can be read. */
function colorsOf({ variant, color }: ButtonShape, colors: Palette, theme: Theme) {
  // An object token names background, border and text separately; a string token is one palette
  // colour that serves for all three.
  const token = theme.component.button.colors[color];
  if (typeof token !== 'string') {
    // The brand colour goes through `brandText` first. Text whose contrast with white is still
    // below 3 gives way to the main text colour.
    const text = token.color === 'primaryColor' ? brandText(colors) : colors[token.color];
    return {
      base: colors[token.backgroundColor],
      border: colors[token.borderColor],
      text: contrast(text, colors.white) >= LOWEST_CONTRAST ? text : colors.textMain,
    };
  }
  const own = colors[token];
  // White ones are for dark surfaces.
  if (token === 'white' || token === 'defaultWhite') return { base: own, border: own, text: own };
  // A solid button carries its label on this colour, so the shade is chosen against that label.
  // Other variants keep the colour as it is, and their text is shaded instead.
  const base = variant === 'solid' ? legibleOn(getTextColor(own, colors), own) : own;
  return { base, border: own, text: legibleOn(colors.shadowGrey, own) };
}

function boxColors(shape: ButtonShape, isLit: boolean, colors: Palette, theme: Theme) {
  // Hover changes only the background's opacity. A solid border keeps the resting `alpha`, so a
  // lit primary button goes from 1 to 0.9 inside an unchanged edge.
  const { alpha, hoverAlpha, borderWidth } = theme.component.button.variant[shape.variant];
  const { base, border, text } = colorsOf(shape, colors, theme);
  const isSolid = shape.variant === 'solid';
  return {
    label: isSolid ? getTextColor(base, colors) : text,
    box: {
      backgroundColor: hexToRgba(base, isLit ? hoverAlpha : alpha),
      borderWidth,
      borderColor: isSolid ? hexToRgba(base, alpha) : border,
    },
  };
}

/** Every size and colour of a button, from the design's tokens. */
export function buttonLook(shape: ButtonShape, isLit: boolean, colors: Palette, theme: Theme) {
  const { variant, size, type, radius, spacing } = shape;
  const sizes: Sizes = theme.component.button.size[type][size];
  const isLink = variant === 'link';
  const { label, box } = boxColors(shape, isLit, colors, theme);
  // A radius as large as the height rounds the ends fully: a medium icon button is 36 high and
  // gets 36, a medium text button with `full` gets 40.
  const isRound = type === 'icon' || radius === 'full';
  const ownRadius = isRound ? sizes.height : theme.borderRadius[radius];

  const boxStyle: ViewStyle = {
    ...box,
    // A label in the user's large letters may need more.
    minHeight: isLink ? undefined : sizes.height,
    width: sizes.width ?? 'auto',
    maxWidth: '100%',
    borderRadius: isLink ? theme.borderRadius.xs : ownRadius,
    paddingHorizontal: isLink ? theme.spacing.xs : sizes.padding,
    paddingVertical: isLink ? 0 : 3,
    marginBottom: spacing && theme.spacing[spacing],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  };
  const labelStyle: TextStyle = {
    color: label,
    flexShrink: 1,
    textAlign: 'center',
    fontSize: sizes.fontSize,
    ...typography('BOLD'),
  };
  // A link has no height of its own to measure from, so its slop is reckoned as if it were 20
  // high. Icon buttons ignore the size's own `iconSize`.
  return {
    box: boxStyle,
    label: labelStyle,
    iconSize: type === 'icon' ? ICON_SIZE : (sizes.iconSize ?? LABEL_ICON_SIZE),
    hitSlop: slopAround(isLink ? 20 : sizes.height),
  };
}

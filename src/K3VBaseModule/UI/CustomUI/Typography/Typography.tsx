/*
 * Draws text in the look of the current theme. The variant picks letter size and line height, and
 * the colour, the room below and the font's face are looked up by name. The caller's own style is
 * laid over the result.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { SpacingToken, TypographyVariant } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';

type Face = keyof typeof FONT_FAMILY;

/** A face of the app's font, in any case: "bold", "Black", "SEMI_BOLD". */
export type FontWeight = Face | Lowercase<Face> | Capitalize<Lowercase<Face>>;

/**
 * Upper-casing turns "Semi_bold" into the table's key `SEMI_BOLD`. A name that the table lacks
 * gives undefined, and then no font family is set.
 */
export const fontOf = (weight: FontWeight): string | undefined =>
  FONT_FAMILY[weight.toUpperCase() as Face];

export interface TypographyProps
  extends Omit<TextProps, 'id'>,
    Pick<TestIdProps, 'screenName' | 'id'> {
  readonly variant?: TypographyVariant;
  readonly color?: SchemeColorName;
  /** Room below. */
  readonly spacing?: SpacingToken;
  readonly fontWeight?: FontWeight;
  readonly align?: TextStyle['textAlign'];
}

/** One run of text. The device's own text size setting enlarges letters and lines alike. */
export function Typography({
  variant = 'body1',
  color = 'textMain',
  spacing = 'none',
  fontWeight = 'regular',
  align,
  style,
  screenName,
  id,
  ...rest
}: TypographyProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  const { fontSize, lineHeight } = theme.typography[variant];
  const look: TextStyle = {
    fontSize,
    lineHeight,
    color: colors[color],
    fontFamily: fontOf(fontWeight),
    marginBottom: theme.spacing[spacing],
    textAlign: align,
  };
  // The order matters: the test id props replace those of the same name in `rest`, and `style`
  // comes last so that a caller can override a single value.
  return <Text {...rest} {...setTestId(screenName, id)} style={[look, style]} />;
}

/*
 * Draws a text with the role and level of a heading, styled from the theme, and puts an icon
 * before it when one is named. The look is gathered first, then the text is built once and either
 * returned alone or set in a centred row. Colour and room below are worked out once for text and
 * icon, so that the two agree.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { SpacingToken, TypographyVariant } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FlexBox } from '../FlexBox/FlexBox';
import { Glyph } from '../Icons/Glyph';
import type { IconName } from '../Icons/IconNames';
import { type FontWeight, fontOf } from '../Typography/Typography';

export interface HeadingProps
  extends Omit<TextProps, 'id'>,
    Pick<TestIdProps, 'screenName' | 'id'> {
  /** Its place in the page's outline; says nothing about its size. */
  readonly level: 1 | 2 | 3 | 4 | 5 | 6;
  readonly size?: TypographyVariant;
  /** In place of the size's own. */
  readonly fontSize?: number;
  readonly color?: SchemeColorName;
  /** Room below. */
  readonly spacing?: SpacingToken;
  readonly fontWeight?: FontWeight;
  readonly textTransform?: TextStyle['textTransform'];
  readonly align?: TextStyle['textAlign'];
  readonly icon?: IconName | '' | null;
}

const ICON_SIZE = 24;

/** A heading; a `style` of its own takes the place of the whole look but the colour. */
export function Heading({
  level,
  size = 'h1',
  fontSize,
  color = 'textMain',
  spacing = 'md',
  fontWeight = 'bold',
  textTransform = 'none',
  align,
  icon,
  style,
  screenName,
  id,
  ...rest
}: HeadingProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  const marginBottom = theme.spacing[spacing];
  // The order matters: the size's typography comes first, so that the font size, weight and room
  // given here win over it.
  const look: TextStyle = {
    ...theme.typography[size],
    ...(fontSize !== undefined && { fontSize }),
    fontFamily: fontOf(fontWeight),
    marginBottom,
    textTransform,
    textAlign: align,
  };
  // The caller's other props come after the role and level and may replace them. Beside an icon
  // the text has to shrink, or a long heading would run out of the row instead of wrapping.
  const heading = (
    <Text
      {...setTestId(screenName, id)}
      role="heading"
      aria-level={level}
      {...rest}
      style={[{ color: colors[color], flexShrink: icon ? 1 : undefined }, style ?? look]}
    />
  );
  if (!icon) return heading;
  // The same room below as the text has by default; without it, centring would set the icon lower
  // than the words.
  const beside = {
    width: ICON_SIZE,
    height: ICON_SIZE,
    marginRight: theme.spacing.xs,
    marginBottom,
  };
  return (
    <FlexBox alignItems="center">
      <Glyph name={icon} size={ICON_SIZE} color={colors[color]} style={beside} />
      {heading}
    </FlexBox>
  );
}

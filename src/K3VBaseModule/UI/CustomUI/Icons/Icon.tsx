/*
 * Looks a colour up by its name in the scheme and draws a glyph with it inside a box. Spacing and
 * other box props go to the box, which also carries the test id.
 */
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Box, type BoxProps } from '../Box/Box';
import { Glyph } from './Glyph';
import type { IconName } from './IconNames';

export interface IconProps extends Omit<BoxProps, 'color' | 'id'>, TestIdProps {
  /** Wins over `name`. */
  readonly icon?: IconName | null;
  readonly name?: IconName | '';
  readonly size?: number;
  readonly color?: SchemeColorName;
}

/** The layout kit's icon: a colour by name, in a box that takes spacing. */
export function Icon({
  icon,
  name,
  size = 14,
  color = 'textMain',
  screenName,
  id,
  ...box
}: IconProps) {
  const colors = useSchemeColors();
  // An empty or null `icon` falls through to `name`. The test id is spread last, so it wins over
  // one among the box props.
  return (
    <Box {...box} {...setTestId(screenName, id)}>
      <Glyph name={icon || name} size={size} color={colors[color]} />
    </Box>
  );
}

/*
 * Gives one cell of a row its width and its share of the gutter. The size, plain or by screen
 * mode, goes through the responsive style helpers as a `width`, and a number that comes back is
 * turned from parts into a percentage. The gutter comes from context, so the cell has to stand
 * inside a row that provides it.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useGutter } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import {
  getResponsiveStyles,
  type SizeByMode,
  useResponsiveStyle,
} from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';

/** How many of the row's twelve parts; "auto" is as wide as the content. */
export type ColumnSize = number | 'auto';

interface ColumnProps {
  /** Without a size the column shares what the others leave. */
  readonly size?: ColumnSize | SizeByMode<ColumnSize>;
  readonly sticky?: boolean;
  readonly children?: ReactNode;
}

const PART = 100 / 12;

function checkSize(size: ColumnProps['size']) {
  const sizes = typeof size === 'object' ? Object.values(size) : [size ?? 'auto'];
  const isKnown = (one: unknown) =>
    one === 'auto' || (typeof one === 'number' && one >= 1 && one <= 12);
  if (!sizes.every(isKnown)) {
    console.error(
      "Invalid prop size supplied to Column. Expected a number from 1 to 12 or 'auto'.",
    );
  }
}

export function Column({ size, children }: ColumnProps) {
  const { gutter } = useGutter();
  if (__DEV__) checkSize(size);
  // "auto" is passed on as no width at all; an "auto" inside a map by mode is dropped below, as it
  // isn't a number.
  const { style } = getResponsiveStyles('width', size === 'auto' ? undefined : size);
  const { width: parts } = useResponsiveStyle(style).res as ViewStyle;
  // Six parts give 6 × 100 / 12 = 50%.
  const width = typeof parts === 'number' ? (`${parts * PART}%` as const) : undefined;
  const extent: ViewStyle =
    size === undefined
      ? { flexGrow: 1, flexBasis: 0, width: '100%' }
      : { flexGrow: 0, flexShrink: 1, width };
  return <View style={[extent, { paddingHorizontal: gutter }]}>{children}</View>;
}

/*
 * Lays its children out in a wrapping row and hands the gutter to them through context, where each
 * column picks it up as side padding. The component carries the column as a property, so one
 * import serves both.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { GutterProvider } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { Column } from './Column';

interface GridProps {
  /** Half of what lies between two columns. */
  readonly gutter?: number;
  readonly containerPadding?: number;
  readonly direction?: ViewStyle['flexDirection'];
  readonly fullHeight?: boolean;
  readonly alignItems?: ViewStyle['alignItems'];
  readonly justifyContent?: ViewStyle['justifyContent'];
  readonly children?: ReactNode;
}

function GridRow({
  gutter = 12,
  containerPadding = gutter,
  direction = 'row',
  fullHeight = false,
  alignItems,
  justifyContent,
  children,
}: GridProps) {
  // The negative margin takes back the outer padding of the first and last columns: with 12 all
  // round, content starts 12 + (−12) + 12 = 12 from the edge.
  const row: ViewStyle = {
    flexDirection: direction,
    flexWrap: 'wrap',
    height: fullHeight ? '100%' : 'auto',
    marginHorizontal: -gutter,
    alignItems,
    justifyContent,
  };
  return (
    <View style={{ paddingHorizontal: containerPadding }}>
      <GutterProvider gutter={gutter}>
        <View style={row}>{children}</View>
      </GutterProvider>
    </View>
  );
}

/** A row of twelve parts, shared out among its columns. */
export const Grid = Object.assign(GridRow, { Column });

import { type ReactNode, useDeferredValue } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface K3VSwipeListProps<Row> {
  readonly data: readonly Row[];
  readonly renderItem: (row: Row, index: number) => ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** More than fit on any window. */
export const FIRST_ROWS = 12;

/** Rows in a page that scrolls. The first ones come with the page, all others right behind. */
export function K3VSwipeList<Row>({ data, renderItem, style }: K3VSwipeListProps<Row>) {
  const isWhole = useDeferredValue(true, false);
  const rows = isWhole ? data : data.slice(0, FIRST_ROWS);
  return <View style={style}>{rows.map(renderItem)}</View>;
}

import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useFirstRows } from '#/K3VBaseModule/Utils/useFirstRows';

interface K3VSwipeListProps<Row> {
  readonly data: readonly Row[];
  readonly renderItem: (row: Row, index: number) => ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** As many as a phone's window shows below the page's head. */
export const FIRST_ROWS = 8;

/** Rows in a page that scrolls. The first ones come with the page, all others right behind. */
export function K3VSwipeList<Row>({ data, renderItem, style }: K3VSwipeListProps<Row>) {
  return <View style={style}>{useFirstRows(data, FIRST_ROWS).map(renderItem)}</View>;
}

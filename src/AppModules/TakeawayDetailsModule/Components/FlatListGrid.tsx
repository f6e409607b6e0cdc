import { FlatList, type FlatListProps, type ListRenderItem, View } from 'react-native';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';

interface FlatListGridProps<Item>
  extends Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'numColumns'> {
  readonly data: readonly Item[];
  readonly renderItem: ListRenderItem<Item>;
  /** Half of what lies between two cells. */
  readonly gutter?: Exclude<SpacingToken, 'auto'>;
  readonly numColumns?: number;
}

/** Equal cells in rows, as part of a page that scrolls. */
export function FlatListGrid<Item>({
  data,
  renderItem,
  gutter = 'sm',
  numColumns = 2,
  ...list
}: FlatListGridProps<Item>) {
  const room = useTheme().spacing[gutter];
  const width = `${100 / numColumns}%` as const;
  return (
    <FlatList
      scrollEnabled={false}
      {...list}
      // A list can't change its columns.
      key={numColumns}
      data={data}
      numColumns={numColumns}
      columnWrapperStyle={numColumns > 1 && { marginHorizontal: -room }}
      keyExtractor={(_, position) => String(position)}
      renderItem={(cell) => (
        <View style={{ flexBasis: width, width, flexGrow: 0, paddingHorizontal: room }}>
          {renderItem(cell)}
        </View>
      )}
    />
  );
}

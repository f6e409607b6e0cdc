/*
 * Draws the listing as one virtualised grid in which cards take one column and marker rows, the
 * banners and carousels, take the full width. useListRows builds the mixed rows from the route,
 * the searched text and the column count; the key, type, span and render callbacks then each tell
 * the two kinds apart with isMarkerRow. When there are no rows, NoRows picks the shimmer, an error
 * or an empty message from the state of the same list.
 */
import type { FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getTakeAwayListColumns } from '#/K3VBaseModule/Utils/ScreenModes';
import { GUTTER, ListScroller } from '../../Components/CardList/ListFrame';
import { useDrawDistance } from '../../Components/CardList/useDrawDistance';
import { NothingFound } from '../../Components/NothingFound';
import { TakeawayErrorPage } from '../../Components/TakeawayErrorPage';
import { TakeawayShimmer } from '../../Components/TakeawayShimmer';
import { getBranchesAction } from '../../TakeawayListActions';
import { lookOf, selectCuisineSelected, selectFilterList } from '../../TakeawayListSelectors';
import { isMarkerRow, type ListRow } from '../../Utils/getModifiedTakeawayList';
import { type CardHandlers, ListCard } from './ListCard';
import { type ListRoute, selectHasOwnBranches, selectShownList } from './listRoute';
import { ListMarkerRow } from './MarkerRows';
import { useListRows } from './useListRows';

export type ListHandle = FlashListRef<ListRow>;

interface ListRowsProps extends CardHandlers {
  readonly route: ListRoute;
  readonly listRef: Ref<ListHandle>;
  /**
   * Also the span of a marker row, so the grid and the row builder must be given the same number.
   */
  readonly numColumns: number;
  /**
   * Any text here marks the cards as found by a search.
   */
  readonly textInputValue: string;
  readonly showSearch: boolean;
  readonly header: ReactElement;
  readonly scrollToTop: () => void;
}

/**
 * Marker rows use their own key and cards their id, so no two markers in one list may share a key.
 */
const keyOf = (row: ListRow) => (isMarkerRow(row) ? row.key : String(row.id));
/**
 * FlashList reuses a view just for rows of the same type. Each marker key is a type of its own,
 * which keeps a carousel's view from being reused for a card.
 */
const kindOf = (row: ListRow) => (isMarkerRow(row) ? row.key : 'card');
/** Another order or filter must not chase the card that stood at the top. */
const KEEPS_OFFSET = { disabled: true };

/**
 * FlashList reads the span from the object it hands in, so it is changed in place and nothing is
 * returned. With 3 columns a marker gets 3 and a card 1.
 */
function spanMarkerRows(layout: { span?: number }, row: ListRow, _index: number, columns: number) {
  layout.span = isMarkerRow(row) ? columns : 1;
}

const selectIsFiltered = (state: RootState): boolean =>
  selectFilterList(state).length + selectCuisineSelected(state).length > 0;

/**
 * The order of the checks matters. A finished list without own branches gets the nothing-found
 * message first, even when its look is 'failed'; then come the retry view, the error page and,
 * while loading, the shimmer.
 */
function NoRows({ route, numColumns }: Pick<ListRowsProps, 'route' | 'numColumns'>) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const modes = useScreenModes();
  const look = useAppSelector((state) => lookOf(selectShownList(state, route)));
  const hasOwnBranches = useAppSelector((state) => selectHasOwnBranches(state, route));
  const isFiltered = useAppSelector(selectIsFiltered);
  if (look !== 'loading' && !hasOwnBranches) {
    // They hide a takeaway from its name, too, and a search covers them.
    const message = `${texts.SORRY_NO_TAKEAWAY_FOUND}\n${texts.FILTERS_HIDE_SOME}`;
    return <NothingFound message={isFiltered ? message : undefined} />;
  }
  if (look === 'failed') return <FailedView onRetry={() => dispatch(getBranchesAction())} />;
  if (look !== 'loading') return <TakeawayErrorPage />;
  // Takes the smaller count, so the shimmer never has more columns than the grid: with numColumns
  // 1 and a screen value of 3 it draws 1.
  const numOfColumns = Math.min(numColumns, getTakeAwayListColumns(modes));
  return (
    <View style={styles.edgeToEdge}>
      <TakeawayShimmer numOfColumns={numOfColumns} context={modes} />
    </View>
  );
}

/** The cards in their columns. Only the rows near the window are drawn. */
export function ListRows(props: ListRowsProps) {
  const { route, numColumns, textInputValue, scrollToTop } = props;
  const { handlePersistLogic, handleLocation } = props;
  const rows = useListRows(route, textInputValue, props.showSearch, numColumns);
  const orderType = useAppSelector(selectSelectedTAOrderType);
  // Measured from the filtered takeaways in the store, not from the rows with their markers.
  const drawDistance = useDrawDistance(
    useAppSelector((state) => selectShownList(state, route).filteredTakeaways),
  );
  const handlers = { handlePersistLogic, handleLocation };

  // The index counts all rows, markers included. With a marker at index 2, the card after it gets
  // position 3, not 2.
  const renderTakeawayList = ({ item, index }: { item: ListRow; index: number }) =>
    isMarkerRow(item) ? (
      <ListMarkerRow
        {...handlers}
        row={item}
        route={route}
        numColumns={numColumns}
        scrollToTop={scrollToTop}
      />
    ) : (
      <ListCard
        {...handlers}
        item={item}
        position={index}
        filterByType={orderType}
        isSearched={Boolean(textInputValue)}
      />
    );

  return (
    <K3VUniversalView
      type={ELEMENT_TYPE.ANIMATED_FLATLIST}
      listRef={props.listRef}
      data={rows}
      // A card tells its place, and by itself a row is drawn again only for another takeaway.
      extraData={rows}
      numColumns={numColumns}
      drawDistance={drawDistance}
      keyExtractor={keyOf}
      getItemType={kindOf}
      overrideItemLayout={spanMarkerRows}
      renderItem={renderTakeawayList}
      renderScrollComponent={ListScroller}
      maintainVisibleContentPosition={KEEPS_OFFSET}
      ListHeaderComponent={props.header}
      ListHeaderComponentStyle={styles.edgeToEdge}
      ListEmptyComponent={<NoRows route={route} numColumns={numColumns} />}
    />
  );
}

/**
 * Takes GUTTER back on both sides, so that the header and the shimmer reach further out than the
 * cards.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -GUTTER },
});

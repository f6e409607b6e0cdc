/*
 * Shows the takeaways as cards in the given number of columns, or a notice when there are none.
 * The host owns the list's ref and the search text, and each new text sends the list back to its
 * top through that ref. A press on a card comes back to the open handler here, which opens the
 * takeaway and, on the top 10 screen, reports the press.
 */
import { type RefObject, useContext, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { FILTER_TAKEAWAY_CONSTANTS } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { setTrackEventForTop10TAClicked } from '../../Utils/listEvents';
import type { CardPress } from '../Card/onTakeawayClick';
import { useOpenTakeaway } from '../Card/useOpenTakeaway';
import { CardList, type CardListHandle } from '../CardList/CardList';
import { GUTTER } from '../CardList/ListFrame';
import { NothingFound } from '../NothingFound';

/**
 * These fields pass from the host through "...source" to each card, so one added to this Pick gets
 * there without further changes.
 */
export type CardSource = Pick<
  CardPress,
  'screenName' | 'selectedCarouselName' | 'trackingEventObj'
>;

interface RenderFlatListProps extends CardSource {
  readonly listRef: RefObject<CardListHandle | null>;
  readonly takeaways: readonly TakeawayListItem[];
  readonly columns: number;
  readonly searchText: string;
}

/**
 * On the site the end is the page's footer, if the context provides one. In the apps it is empty
 * space, and only for exactly two cards: in a window 800 high that is 64.
 */
function ListEnd({ count }: { readonly count: number }) {
  const Footer = useContext(PageFooter);
  const { height } = useWindowDimensions();
  if (isWeb()) return Footer && <Footer />;
  // Room to scroll the second card above the basket's bar.
  return count === 2 ? <View style={{ height: 0.08 * height }} /> : null;
}

/** The cards; only those near the window are drawn. */
export function RenderFlatList({
  listRef,
  takeaways,
  columns,
  searchText,
  ...source
}: RenderFlatListProps) {
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const openTakeaway = useOpenTakeaway(source.screenName);
  // A new text starts the list at its top.
  useEffect(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [searchText]);

  // The order type that the card sends is ignored. The position counts as 0 when the card gives
  // none, and without a list name nothing is reported, though the takeaway still opens.
  const open: CardPress['handlePersistLogic'] = (takeaway, _orderType, position = 0, listName) => {
    openTakeaway(takeaway);
    if (listName && source.screenName === SCREEN_OPTIONS.TOP_10_TA_LIST_SCREEN.route_name)
      setTrackEventForTop10TAClicked(takeaway, position, listName);
  };

  // Has to stay below the hooks: returning before them would change their number when a search
  // empties the list, which React doesn't allow. The footer isn't drawn in this case, as it
  // belongs to CardList.
  if (takeaways.length === 0) return <NothingFound />;
  return (
    <CardList
      listRef={listRef}
      takeaways={takeaways}
      columns={columns}
      card={{
        ...source,
        viewType: FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST,
        filterByType: orderType,
        handlePersistLogic: open,
      }}
      ListFooterComponent={<ListEnd count={takeaways.length} />}
      contentContainerStyle={styles.cards}
      keyboardDismissMode="on-drag"
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: GUTTER },
});

/*
 * Sets a takeaway's card into the spacing of the search list and fixes its screen name and view
 * type. The rest comes from the caller and goes through unchanged; the map uses it for its cards
 * too.
 */
import { StyleSheet, View } from 'react-native';
import { selectIsZedaraEnabled } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { TakeawayList, type TakeawayListProps } from '../../Components/Card/TakeawayList';
import { GUTTER } from '../../Components/CardList/ListFrame';
import { FILTER_TAKEAWAY_CONSTANTS, SCREEN_NAME } from '../../TakeawayListConstants';

/**
 * Picked from the card's own props, so a change of these types there reaches the callers here.
 */
export type CardHandlers = Pick<TakeawayListProps, 'handlePersistLogic' | 'handleLocation'>;

export function ListCard(
  props: CardHandlers &
    Pick<TakeawayListProps, 'item' | 'position' | 'filterByType' | 'isSearched'>,
) {
  // The carousel form needs both this setting and a business that is not a restaurant.
  const hasStores = useAppSelector(selectIsZedaraEnabled);
  return (
    <View style={styles.cell}>
      <TakeawayList
        {...props}
        screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
        viewType={FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST}
        isCarousel={hasStores && isNotRestaurant(props.item.businessType)}
      />
    </View>
  );
}

/**
 * The sides use the GUTTER of ListFrame, so a change there moves the cards as well.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: GUTTER, paddingTop: 8, paddingBottom: 14 },
});

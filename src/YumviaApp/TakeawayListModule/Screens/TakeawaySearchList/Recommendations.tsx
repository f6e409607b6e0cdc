/*
 * Shows a few recommended takeaways above the list to a logged-in user who has set no filter or
 * cuisine. While a name is searched, the takeaways come from the search's answer instead. A tap
 * opens the menu and then reports the choice to the back end and to analytics.
 */
import { StyleSheet, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SEGMENT_EVENTS, SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { openAbove } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryIso, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { RenderSectionTitle } from '../../Components/Carousel/RenderSectionTitle';
import { RecommendedTakeaway } from '../../Components/RecommendedTakeaway';
import { updateTALiveTrackingAction } from '../../TakeawayListActions';
import { LIVE_TRACKING_EVENT, SCREEN_NAME } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { selectFilterList } from '../../TakeawayListSelectors';
import { getModifiedImageURL } from '../../Utils/cardValues';
import { getCollectionWaitingTime, getDeliveryWaitingTime } from '../../Utils/waitingTimes';
import { useIsInTime } from './useIsInTime';

/**
 * Longer lists are cut to this many, so the cards stay in one row.
 */
const SHOWN = 3;

/**
 * Looks at the recommendations themselves, even during a search, when other takeaways are shown.
 */
const selectHaveCome = ({ takeawayListReducer: list }: RootState) =>
  Boolean(list.recommendationTA?.length);

/**
 * Gives null for a guest or as soon as one filter or cuisine is chosen, which hides the section
 * whichever source would be used.
 */
function selectRecommended(state: RootState, isSearching: boolean) {
  const list = state.takeawayListReducer;
  const isFiltered = list.cuisinesSelected.length + selectFilterList(state).length > 0;
  if (!selectHasUserLoggedIn(state) || isFiltered) return null;
  return isSearching ? list.search_takeaway_response : list.recommendationTA;
}

export function Recommendations({ isSearching }: { readonly isSearching: boolean }) {
  const texts = useTexts();
  // The store is taken whole, so that the tap handler can read the country and the user when it
  // runs, without drawing the section again when they change.
  const { dispatch, getState } = useAppStore();
  const takeaways = useAppSelector((state) => selectRecommended(state, isSearching));
  const orderType = useAppSelector(selectSelectedTAOrderType);
  // Reads the time zone just when there is a list to show; with null, a change of zone causes no
  // redraw.
  const timeZone = useAppSelector((state) => takeaways && selectTimeZone(state));
  // Gets told whether the recommendations have come, and its answer holds for the search's
  // takeaways as well.
  const isInTime = useIsInTime(useAppSelector(selectHaveCome));
  if (!takeaways?.length || !isInTime) return null;
  // Any order type other than delivery gets the collection time.
  const waitingTime =
    orderType === ORDER_TYPE.DELIVERY ? getDeliveryWaitingTime : getCollectionWaitingTime;

  function onRecommendedTakeawaySelected(takeaway: TakeawayListItem, index: number) {
    // The same slugs go into the menu's route and the analytics event, so the two name the same
    // place.
    const slugs = routePlace(takeaway);
    // Comes before the check of the id, so the menu opens even for a takeaway that can't be
    // reported.
    openAbove(SCREEN_OPTIONS.MENU_SCREEN.route_name, {
      isFromReOrder: false,
      isFromRecentTakeAway: true,
      storeConfig: takeaway,
      isLoading: false,
      ...slugs,
    });
    // Both reports below are skipped without an id, not just the one that sends it.
    if (!takeaway.id) return;
    // The back end spells it so.
    const body = { config_id: takeaway.id, type: 'create', filter_by: 'recommeded' };
    dispatch(updateTALiveTrackingAction(LIVE_TRACKING_EVENT.SELECT_TA_FILTER_TYPE_EVENT, body));
    // The position counts from 1: the first card has index 0 and is sent as 1. Without a profile
    // the user's id is an empty string.
    trackEvent(SEGMENT_EVENTS.TAKEAWAY_SELECT, {
      country_code: selectCountryIso(getState()),
      source: SEGMENT_STRINGS.RECOMMENDED_TAKEAWAY,
      takeaway: takeaway.name,
      user_id: getState().profileState.profileResponse?.id ?? '',
      ...slugs,
      position: index + 1,
    });
  }

  return (
    <>
      <RenderSectionTitle
        screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
        title={texts.RECOMMENDED_NEAR_YOU.toUpperCase()}
      />
      <View style={styles.grid}>
        {takeaways.slice(0, SHOWN).map((item, index) => (
          <RecommendedTakeaway
            key={item.id}
            name={item.name}
            rating={item.rating}
            imageURL={getModifiedImageURL(item.logo_url)}
            display_delivery_time={waitingTime({ item, timeZone })}
            orderType={orderType}
            onRecommendedTakeawaySelected={() => onRecommendedTakeawaySelected(item, index)}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', paddingHorizontal: 13, paddingBottom: 12 },
});

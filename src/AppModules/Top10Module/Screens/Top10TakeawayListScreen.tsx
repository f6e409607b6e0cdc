/*
 * Shows a single top-10 list as a page of its own. The route names the list, the store supplies
 * it, and the shared filtered list draws its takeaways. It reads the stored lists before the tab's
 * minimum is applied, so a list too short for the tab still opens here.
 */
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { TakeawayListWithFilters } from '#/YumviaApp/TakeawayListModule/Components/FilteredList/TakeawayListWithFilters';
import { OTHER_LIST_FILTER } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { useIsSearchComing } from '#/YumviaApp/TakeawayListModule/Utils/useIsSearchComing';
import { selectTop10List, selectTop10ListFetching } from '../Top10Selectors';
import { pageTitle } from '../Utils/top10Titles';

/** "/top10/LIST/TOWN/POSTCODE" */
const WORDS_BEFORE_PLACE = 2;

/** One of the top-10 lists, to search, sort and filter. */
export default function Top10TakeawayListScreen(props: ScreenProps<'top_10_ta_list_screen'>) {
  const texts = useTexts();
  const listType = props.route.params?.listType;
  // Undefined while no lists are stored and for a name that none of them has; the page then gets
  // no takeaways and an empty title.
  const list = useAppSelector(selectTop10List)?.find(({ slug_name }) => slug_name === listType);
  // Either this or the stored flag counts as loading, so a list that is merely late is not taken
  // for one that does not exist.
  const isComing = useIsSearchComing(props.route.path, WORDS_BEFORE_PLACE);
  const isFetching = useAppSelector(selectTop10ListFetching);
  return (
    <TakeawayListWithFilters
      {...props}
      screenName={SCREEN_OPTIONS.TOP_10_TA_LIST_SCREEN.route_name}
      showTAList
      takeawayListData={list?.store_list}
      filterKey={OTHER_LIST_FILTER}
      headerTitle={pageTitle(list, texts)}
      isOtherList
      analyticsScreenName={ANALYTICS_SCREENS.TOP10_TAKEAWAYLIST_SCREEN}
      hideCuisines={list?.slug_name?.includes('cuisines')}
      isTakeawayFetching={isFetching || isComing}
      selectedCarouselName={listType}
    />
  );
}

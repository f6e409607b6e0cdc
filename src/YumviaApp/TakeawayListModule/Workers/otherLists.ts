import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  type filterTARecomendation,
  setFilterTARecommendationAction,
  setTARecommendationAction,
} from '../TakeawayFavouriteActions';
import { saveAdvancedFilteredTakeawaysAction } from '../TakeawayFilterActions';
import { NATIONAL_BRAND } from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import { setBrandsFilteredTakeawayListAction } from '../TakeawaySearchActions';
import { filterBrandedTakeawayListByBrandName } from '../Utils/brands';
import { getFilteredTakeawayList } from '../Utils/getFilteredTakeawayList';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';
import { splitTakeaways } from './splitTakeaways';

type Takeaways = readonly TakeawayListItem[];

/** The list of one cuisine or offer band. */
export const getAdvanceFilterTakeawayList = (
  takeAwayList: Takeaways | Missing,
  checkByOrderType = false,
  orderType?: Text,
) =>
  guarded(function* () {
    const partition = yield* splitTakeaways({ takeAwayList, checkByOrderType, orderType });
    yield* put(saveAdvancedFilteredTakeawaysAction(partition));
  });

/** Keeps all recommendations, and shows the open ones in the order in which they came. */
export const getFilterTARecomendationList = (
  takeAwayList: Takeaways | Missing,
  checkByOrderType = false,
  orderType?: Text,
) =>
  guarded(function* () {
    const { onlineTakeaways } = yield* splitTakeaways({
      takeAwayList,
      checkByOrderType,
      orderType,
      isSimpleTakeawayListing: false,
    });
    yield* put(
      setTARecommendationAction({
        takeaway_recommendation_response: takeAwayList,
        recommendationTA: onlineTakeaways,
      }),
    );
  });

export function* getFilterTARecommendation({
  taRecommendation,
  filterType,
}: ReturnType<typeof filterTARecomendation>) {
  if (!taRecommendation) return;
  const orderType = yield* select((state) => state.addressState.selectedTAOrderType);
  const sorted = filterTakeawayData(sortKeyForOrderType(filterType, orderType), taRecommendation);
  yield* put(setFilterTARecommendationAction(sorted));
}

/** One list for each brand, and last one of them all. */
export const getBrandedFilterTakeawayList = (
  brands: readonly string[] | Missing,
  branded: Takeaways | Missing,
  checkByOrderType = false,
) =>
  guarded(function* () {
    if (!brands?.length || !branded?.length) return;
    const orderType = yield* select(selectedOrderType);
    const groups = [
      ...brands.map((name) => [name, filterBrandedTakeawayListByBrandName(branded, name)] as const),
      [NATIONAL_BRAND, branded] as const,
    ];
    const lists: Record<string, Takeaways> = {};
    for (const [name, takeAwayList] of groups) {
      const partition = yield* splitTakeaways({ takeAwayList, checkByOrderType, orderType });
      lists[name] = getFilteredTakeawayList(partition);
    }
    yield* put(setBrandsFilteredTakeawayListAction(lists));
  });

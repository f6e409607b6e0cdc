import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isOrderTypeToggleEnabled } from '#/K3VBaseModule/Utils/StoreStatus';
import { FILTER_TYPE } from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import { filterTakeawayList, type PartitionRequest } from '../Utils/filterTakeawayList';
import { getFilteredTakeawayList } from '../Utils/getFilteredTakeawayList';
import { filterTakeawayData } from '../Utils/sorting';
import { getfilterTAListCommonParams } from './getfilterTAListCommonParams';

/** Splits a list by what holds for the country, the searched place and the user's position. */
export function* splitTakeaways(
  request: PartitionRequest & { readonly hasMileresriction?: boolean },
) {
  const state = yield* select();
  const hasToggle = isOrderTypeToggleEnabled(
    selectCountryId(state),
    selectCountryBaseFeatureGateResponse(state),
  );
  return filterTakeawayList(
    yield* getfilterTAListCommonParams({
      isSimpleTakeawayListing: state.appConfiguratorState.skip_location_for_takeaway_listing,
      lastKnownUserLocation: state.appState.lastKnownUserLocation,
      ...request,
      checkByOrderType: hasToggle && request.checkByOrderType,
    }),
  );
}

/** As the main list has them: open, pre-order, closed, each group the nearest first. */
export function* inShownOrder(takeaways: readonly TakeawayListItem[], checkByOrderType?: boolean) {
  const partition = yield* splitTakeaways({
    takeAwayList: filterTakeawayData(FILTER_TYPE.DISTANCE_VALUE, takeaways),
    checkByOrderType,
    orderType: yield* select(selectedOrderType),
  });
  return getFilteredTakeawayList(partition);
}

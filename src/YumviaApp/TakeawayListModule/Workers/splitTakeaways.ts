import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isOrderTypeToggleEnabled } from '#/K3VBaseModule/Utils/StoreStatus';
import { filterTakeawayList, type PartitionRequest } from '../Utils/filterTakeawayList';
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

import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { getSearchURL } from '#/K3VBaseModule/Utils/SearchQuery';
import {
  setOrderHistoryStoreRecommendationList,
  setOrderHistoryStoreRecommendationLoadingAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { FilterTakeawayNetwork } from '#/YumviaApp/TakeawayListModule/TakeawayListNetwork';
import {
  selectSelectedAddress,
  selectSelectedPostcode,
  selectURLTown,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { splitTakeaways } from '#/YumviaApp/TakeawayListModule/Workers/splitTakeaways';
import {
  selectStoreRecommendationOrderHistory,
  selectStoreRecommendationOrderHistoryStoreCount,
} from '../OrderManagementSelectors';
import {
  getSortAndFiltereTARecomendationList,
  getStoreRecommendationParams,
} from '../Utils/recommendations';

function* findTakeaways(place: NonNullable<ReturnType<typeof getStoreRecommendationParams>>) {
  const { lat, lng, postcode, town } = place;
  const countryId = yield* select(selectCountryId);
  const byCoordinates = !isUKApp(countryId);
  const searchUrl = getSearchURL(byCoordinates, lat, lng, postcode, town, null, countryId);
  const answer = yield* apiCall(FilterTakeawayNetwork.makeGetReorderTakeawayList, { searchUrl });
  const groups = yield* splitTakeaways({
    takeAwayList: answer?.data,
    checkByOrderType: true,
    orderType: yield* select(selectedOrderType),
    isSimpleTakeawayListing: false,
    lastKnownUserLocation: null,
  });
  return getSortAndFiltereTARecomendationList(
    groups,
    yield* select(selectS3Response),
    Number(yield* select(selectStoreRecommendationOrderHistoryStoreCount)),
    answer?.value?.location,
  );
}

/** Takeaways near the customer, to stand among the orders. */
export function* makeOrderHistoryStoreRecomendation() {
  // Whoever typed a postcode has no address yet.
  const address = (yield* select(selectSelectedAddress)) ?? {
    postcode: yield* select(selectSelectedPostcode),
  };
  const urlTown = yield* select(selectURLTown);
  const place = getStoreRecommendationParams({ ...address, urlTown });
  if (!place || !(yield* select(selectStoreRecommendationOrderHistory))) return;
  yield* put(setOrderHistoryStoreRecommendationLoadingAction(true));
  try {
    yield* put(setOrderHistoryStoreRecommendationList((yield* findTakeaways(place)) ?? null));
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(setOrderHistoryStoreRecommendationLoadingAction(false));
    console.warn('makeOrderHistoryStoreRecomendation-failed', failure);
  }
}

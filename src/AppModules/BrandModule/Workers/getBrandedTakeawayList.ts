/*
 * Fetches a brand's takeaways for a postcode and stores them, with an empty list for a failed
 * request or an answer without data.
 */
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getSearchURL } from '#/K3VBaseModule/Utils/SearchQuery';
import { FilterTakeawayNetwork } from '#/YumviaApp/TakeawayListModule/TakeawayListNetwork';
import {
  type getBrandsTakeawaysAction,
  setBrandsTakeawaysAction,
  setBrandTAFectingAction,
} from '../BrandActions';

/** A brand's takeaways near a postcode, for its page. */
export function* getBrandedTakeawayList({
  postCode,
  brand_name,
}: ReturnType<typeof getBrandsTakeawaysAction>) {
  const countryId = yield* select(selectCountryId);
  const searchUrl = getSearchURL(false, null, null, postCode, null, null, countryId);
  // Taken out as a bare function for askForAnyone to call, so it must not rely on `this`.
  const { makePostGetTakeawayListCallInisFranchiseAppSearch: request } = FilterTakeawayNetwork;
  try {
    const found = (yield* askForAnyone(request, { searchUrl, brand_name }))?.data;
    yield* put(setBrandsTakeawaysAction(found ?? []));
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(setBrandsTakeawaysAction([]));
  }
  // Placed after the try, so the flag falls on success and on failure alike. The list is stored
  // first, so loading does not end while the earlier list is still showing.
  yield* put(setBrandTAFectingAction(false));
}

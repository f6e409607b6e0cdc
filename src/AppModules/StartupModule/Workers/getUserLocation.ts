/*
 * Checks whether the device's position may be used and, if not, replaces the current screen with
 * the takeaway search. updateIntialLocationFetch is dispatched last in both cases.
 */
import { call } from 'typed-redux-saga';
import { isGPSLocationEnabled } from '#/AppModules/AddressModule/Location/locationAccess';
import { updateIntialLocationFetch } from '#/K3VBaseModule/AppState/StartupActions';
import { SEARCH_TYPE } from '#/K3VBaseModule/Config/CountryConfig';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { reportFailure } from '#/platform/services/reportFailure';

function* isAllowed() {
  // Only a plain true counts as allowed. A check that throws is reported and treated as a refusal,
  // so the user still gets to the search.
  try {
    return (yield* call(isGPSLocationEnabled)) === true;
  } catch (failure) {
    reportFailure(failure);
    return false;
  }
}

/** Whoever doesn't share his position types where he is. */
export function* getUserLocation() {
  if (!(yield* isAllowed())) {
    // The stored country decides how he searches: by postcode in the UK, with autocomplete
    // elsewhere.
    const isUk = isUKApp(yield* select(selectCountryId));
    handleReplace(SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name, {
      viewType: 'search_takeaway',
      formLocationFetch: true,
      searchType: isUk ? SEARCH_TYPE.POSTCODE : SEARCH_TYPE.AUTOCOMPLETE,
    });
  }
  yield* put(updateIntialLocationFetch({}));
}

/*
 * Settles which address stands for a position. A logged-in user's nearest saved address within a
 * radius comes first, then a lookup of the coordinates. Missing coordinates, an empty lookup or a
 * failure lead on to the address of the last search, itself swapped for a saved one close by. The
 * result also tells whether the address is a saved one and whether the list should show its
 * tooltip; it is undefined when there was no last search either.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { getAddressMeta } from '#/K3VBaseModule/Utils/Addresses';
import { isValidElement, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord, NearbySearch, PlaceLookupAnswer } from '../AddressModels';
import { selectedAddressState, selectSavedAddress } from '../AddressSelectors';
import { getNearestSavedAddress, SAME_PLACE_METRES } from '../Utils/distances';
import { extractAddress } from '../Utils/extractAddress';
import { lookUpPlace } from './lookUpPlace';

type Position = Pick<NearbySearch, 'latitude' | 'longitude'>;

export interface UserLocation {
  readonly formattedResponse: AddressRecord;
  readonly isUserSavedAddress: boolean;
  /** Of the lookup, where one was needed. */
  readonly apiResponse?: PlaceLookupAnswer | null;
  /** The list should point out that the user is at none of his addresses. */
  readonly showNewLocationToolTip: boolean;
}

/**
 * One coordinate alone is no position; both must be valid.
 */
export const hasCoordinates = ({ latitude, longitude }: Position): boolean =>
  isValidElement(latitude) && isValidElement(longitude);

function* savedAddressNear(position: Position) {
  const gates = yield* select(selectCountryBaseFeatureGateSelector);
  // With `||`, a distance of 0 counts as not set, like a missing one, and `SAME_PLACE_METRES`
  // applies.
  const radius = safeFloatValue(gates?.toolTipVisbleDistance?.distanceByMeter) || SAME_PLACE_METRES;
  return getNearestSavedAddress((yield* select(selectSavedAddress))?.data, position, radius);
}

function* addressAt(position: Position): Generator<unknown, UserLocation | undefined> {
  const { latitude, longitude } = position;
  // Kept beyond the match, as it also decides on the tooltip below: only someone who has saved
  // addresses can be told that he is at none of them.
  const hasSaved =
    Boolean(yield* select(selectHasUserLoggedIn)) &&
    Boolean((yield* select(selectSavedAddress))?.data?.length);
  const match = hasSaved ? yield* savedAddressNear(position) : null;
  if (match) {
    const meta = getAddressMeta(latitude, longitude, match, true);
    trackEvent(SEGMENT_EVENTS.AUTO_SELECTED_SAVED_ADDRESS, meta);
    return {
      formattedResponse: match.address,
      isUserSavedAddress: true,
      apiResponse: null,
      showNewLocationToolTip: false,
    };
  }
  // Reached only when no saved address is near, so a match costs no lookup. An error thrown here
  // is caught in `getUserLocationFromLatLng`, which then turns to the last search.
  const apiResponse = yield* lookUpPlace({ lat: latitude, lng: longitude });
  const address = extractAddress(apiResponse?.data?.[0], yield* select(selectS3Response));
  // Undefined rather than an error, so the caller goes on to the last search without a report.
  if (!address) return undefined;
  trackEvent(
    SEGMENT_EVENTS.DELIVERING_TO_NEW_LOCATION,
    getAddressMeta(latitude, longitude, address),
  );
  return {
    formattedResponse: address,
    isUserSavedAddress: false,
    apiResponse,
    showNewLocationToolTip: hasSaved,
  };
}

function* lastSearchedAddress(): Generator<unknown, UserLocation | undefined> {
  const searched = yield* select(selectedAddressState);
  if (!searched) return undefined;
  const match = yield* savedAddressNear(searched);
  // A miss has to be null, not undefined, for `isUserSavedAddress` to come out false. The tooltip
  // stays off, as a place searched for does not show where the user is.
  return {
    formattedResponse: match?.address ?? searched,
    isUserSavedAddress: match !== null,
    showNewLocationToolTip: false,
  };
}

/** The saved address at a position, else the address that is there, else that of the last search. */
export function* getUserLocationFromLatLng(position: Position) {
  try {
    const found = hasCoordinates(position) ? yield* addressAt(position) : undefined;
    if (found) return found;
  } catch (failure) {
    // Reported but not passed on: a failed lookup still leaves the last search to go by.
    reportUnexpected(failure);
  }
  return yield* lastSearchedAddress();
}

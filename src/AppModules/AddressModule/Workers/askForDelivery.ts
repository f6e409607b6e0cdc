import { selectUserID, selectUserProfile } from '#/AppModules/ProfileModule/ProfileSelectors';
import { isApiError, isServerError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { constructErrorLogForAddress } from '#/K3VBaseModule/Utils/Addresses';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import type { AddressRecord, DeliveryLookupRequest } from '../AddressModels';
import { AddressNetwork } from '../AddressNetwork';
import { getAddressObj } from '../Utils/deliveryLookupRequest';

/** An address as the takeaway in view is asked about it. */
export function* lookupRequestOf(address: AddressRecord) {
  const host = (yield* select(selectStoreConfigResponse))?.host;
  return getAddressObj(yield* select(selectS3Response), host, address);
}

/** The back end logs who was turned away. */
function* whoAsks() {
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  return constructErrorLogForAddress(
    isSignedIn,
    yield* select(selectBasketID),
    yield* select(selectUserID),
    isSignedIn ? yield* select(selectUserProfile) : yield* select(selectGuestUserProfile),
  );
}

export function* askForDelivery(request: DeliveryLookupRequest) {
  const addressObj = { ...request, ...(yield* whoAsks()) };
  const storeId = yield* select(selectStoreId);
  const answer = yield* apiCall(AddressNetwork.makeDeliveryLookupCall, { addressObj, storeId });
  if (!isRecord(answer)) throw unreadableAnswer();
  return answer;
}

/** No session, too slow, too many requests. */
const NOT_ABOUT_THE_ADDRESS: readonly unknown[] = [401, 408, 429];

/** The back end said no, in its own words. Any other failure tells nothing of where it delivers. */
export const isRefusal = (failure: unknown): boolean =>
  isApiError(failure) &&
  failure.type === 'API_ERROR' &&
  failure.message !== unreadableAnswer().message &&
  !NOT_ABOUT_THE_ADDRESS.includes(failure.status) &&
  !isServerError(failure.status);

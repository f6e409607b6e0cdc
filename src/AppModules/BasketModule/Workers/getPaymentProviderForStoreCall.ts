import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { setBasketStoreProviderAction } from '../BasketActions';
import { BasketNetwork } from '../BasketNetwork';
import { initKountSDK } from './initKountSDK';

function* giveUp(storeId: LooseNumber | Missing, details: object | undefined) {
  yield* put(setBasketStoreProviderAction(null));
  trackEvent('payment_provider_failure', { ...details, storeId });
}

/** Learns which gateway takes the takeaway's card payments. */
export function* getPaymentProviderForStoreCall(action: { readonly storeId?: LooseNumber | null }) {
  const storeId =
    action.storeId ?? (yield* select(selectStoreIdOfCart)) ?? (yield* select(selectStoreId));
  yield* beside(initKountSDK);
  try {
    const answer = yield* apiCall(BasketNetwork.makePaymentProviderLookupCall, {
      storeID: storeId,
    });
    const provider = answer?.data?.dw_gateway;
    if (answer?.outcome === Constants.SUCCESS && isNonEmptyString(provider))
      yield* put(setBasketStoreProviderAction(provider));
    else yield* giveUp(storeId, answer);
  } catch (failure) {
    reportUnexpected(failure);
    yield* giveUp(storeId, isApiError(failure) ? failure : undefined);
  }
}

import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString, isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { BASKET_TYPE } from '../BasketActions';
import { BasketNetwork } from '../BasketNetwork';
import initKountSDK from './initKountSDK';

function* fetchProvider(storeId: LooseNumber | null | undefined) {
  const answer = yield* apiCall(BasketNetwork.makePaymentProviderLookupCall, { storeId });
  const provider = answer?.data?.dw_gateway;
  if (answer?.outcome === Constants.SUCCESS && isNonEmptyString(provider)) return provider;
  throw answer;
}

/** Learns which gateway takes the takeaway's card payments. */
export default function* getPaymentProviderForStoreCall(action: {
  readonly storeId?: LooseNumber | null;
}) {
  const basketStoreId = yield* select((state) => state.basketState.storeID);
  const storeId = action.storeId ?? basketStoreId ?? (yield* select(selectStoreId));
  yield* beside(initKountSDK);
  try {
    const payload = yield* fetchProvider(storeId);
    yield* put({ type: BASKET_TYPE.SET_BASKET_STORE_PROVIDER, payload });
  } catch (failure) {
    yield* put({ type: BASKET_TYPE.SET_BASKET_STORE_PROVIDER, payload: null });
    const details = isValidObject(failure) ? failure : {};
    trackEvent('payment_provider_failure', { ...details, storeId });
  }
}

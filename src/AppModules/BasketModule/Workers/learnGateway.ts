/*
 * Looks up the payment provider for a takeaway, unless the customer app already holds one and only
 * needs the fraud SDKs started.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { selectBasketState } from '../BasketSelectors';
import { getPaymentProviderForStoreCall } from './getPaymentProviderForStoreCall';
import { initKountSDK } from './initKountSDK';

/** Who takes the payments for a takeaway. Its own app keeps the answer. */
export function* learnGateway(storeId: LooseNumber | null | undefined) {
  const { basketStoreProvider } = yield* select(selectBasketState);
  // Both must hold: a customer app without a stored provider still asks by store id.
  if (isCustomerApp() && basketStoreProvider) yield* beside(initKountSDK);
  else yield* getPaymentProviderForStoreCall({ storeId });
}

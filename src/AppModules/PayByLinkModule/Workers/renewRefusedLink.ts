/*
 * Reads a payment link's order again and then, if it was to be paid with a saved card, fetches the
 * cards of its store's provider anew.
 */
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { makeGetCardDetailsCall } from '#/AppModules/ProfileModule/Workers/makeGetCardDetailsCall';
import type { PaidOrder } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import { isSavedCardPayment } from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { lookAtLink } from './lookAtLink';

/** The order may be cancelled by now, or its card deleted on another device. */
export function* renewRefusedLink({ id, storeId, payer }: PaidOrder) {
  yield* lookAtLink(id);
  const store = yield* select(selectStoreConfigResponse);
  // Both must hold: the provider is taken from the store configuration, which is the right one
  // only while that configuration belongs to the order's store.
  if (!isSavedCardPayment(payer.mode) || !isSameId(store?.id, storeId)) return;
  const provider = getPaymentProvider(store?.payment_provider);
  yield* makeGetCardDetailsCall({ provider, fromScreen: SAVED_CARD_FROM_SCREEN.CART });
}

import { pblOrderResponseAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { manipulateReceiptResponse } from '#/AppModules/OrderManagementModule/Utils/manipulateReceiptResponse';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { makeGetCardDetailsCall } from '#/AppModules/ProfileModule/Workers/makeGetCardDetailsCall';
import { isPBLPaidOrder } from '#/AppModules/QuickCheckoutModule/Utils/payByLink';
import { makeStoreConfigCallWithStoreID } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import { resetStoreConfigAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isKioskOrder } from '#/K3VBaseModule/Utils/Orders';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type { getPaybyLinkOrderDetails } from '../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { BasketNetwork } from '../BasketNetwork';
import { setUpdateBasketCallStatusAction } from '../BasketResultActions';
import { basketUpdateObject } from './basketUpdateObject';
import { getPaymentProviderForStoreCall } from './getPaymentProviderForStoreCall';
import { initKountSDK } from './initKountSDK';

/** Makes the order's takeaway the one that is paid: its gateway, its settings, the cards it takes. */
function* preparePayment(storeId: LooseNumber) {
  if (isCustomerApp()) yield* beside(initKountSDK);
  else yield* getPaymentProviderForStoreCall({ storeId });
  yield* put(getWalletBalanceAction());
  yield* updateStoreID({ storeID: storeId });
  const store = yield* makeStoreConfigCallWithStoreID({ storeId });
  const provider = getPaymentProvider(store?.payment_provider);
  yield* makeGetCardDetailsCall({ provider, fromScreen: SAVED_CARD_FROM_SCREEN.CART });
}

/** An order from a kiosk belongs to nobody yet: whoever opens its link becomes its customer. */
function* attachToUser(order: OrderReceipt, cartID: LooseNumber) {
  const answer = yield* apiCall(BasketNetwork.makeUpdateBasketCall, {
    cartID,
    basketStoreID: order.store_id,
    data: yield* basketUpdateObject({
      updateType: BASKET_UPDATE_TYPE.VIEW,
      allergyInfo: '',
      isPblOrder: true,
    }),
  });
  yield* put(setUpdateBasketCallStatusAction(Boolean(answer?.basket)));
  return (yield* apiCall(BasketNetwork.getPBLOrderDetailsCall, { order_id: cartID }))?.basket;
}

/** Loads the order of a payment link and prepares what it takes to pay it. */
export function* getPayByLinkOrderDetails({
  payload,
}: ReturnType<typeof getPaybyLinkOrderDetails>) {
  try {
    yield* put(resetStoreConfigAction());
    const answer = yield* apiCall(BasketNetwork.getPBLOrderDetailsCall, payload);
    const order = answer?.basket;
    if (!order) {
      yield* put(pblOrderResponseAction(answer ?? null));
      return;
    }
    if (order.store_id && !isPBLPaidOrder(order.payment, order.status))
      yield* preparePayment(order.store_id);
    const isSignedIn = yield* select(selectHasUserLoggedIn);
    const isNobodys = isKioskOrder(order.product_id) && !order.customer_id;
    const attached =
      isNobodys && isSignedIn && order.id ? yield* attachToUser(order, order.id) : undefined;
    yield* put(pblOrderResponseAction(manipulateReceiptResponse(attached ?? order)));
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(setUpdateBasketCallStatusAction(false));
    yield* put(pblOrderResponseAction({ error: LOCALIZATION_STRINGS.INVALID_LINK_ERROR }));
  }
}

import { all, call } from 'typed-redux-saga';
import { pblOrderResponseAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { manipulateReceiptResponse } from '#/AppModules/OrderManagementModule/Utils/manipulateReceiptResponse';
import { isPBLPaidOrder } from '#/AppModules/PayByLinkModule/Utils/payByLink';
import { whileLinkIsOpen } from '#/AppModules/PayByLinkModule/Workers/whileLinkIsOpen';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { makeGetCardDetailsCall } from '#/AppModules/ProfileModule/Workers/makeGetCardDetailsCall';
import { makeStoreConfigCallWithStoreID } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { makeGetWalletBalanceCall } from '#/AppModules/WalletModule/Workers/makeGetWalletBalanceCall';
import { resetStoreConfigAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { isRefused } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside, callLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isKioskOrder } from '#/K3VBaseModule/Utils/Orders';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type { getPaybyLinkOrderDetails } from '../BasketCheckoutActions';
import { BasketNetwork } from '../BasketNetwork';
import { setUpdateBasketCallStatusAction } from '../BasketResultActions';
import { getPaymentProviderForStoreCall } from './getPaymentProviderForStoreCall';
import { initKountSDK } from './initKountSDK';

type LoadLink = ReturnType<typeof getPaybyLinkOrderDetails>;

function* loadTakeaway(storeId: LooseNumber) {
  yield* updateStoreID({ storeID: storeId });
  const store = yield* makeStoreConfigCallWithStoreID({ storeId });
  const provider = getPaymentProvider(store?.payment_provider);
  yield* makeGetCardDetailsCall({ provider, fromScreen: SAVED_CARD_FROM_SCREEN.CART });
}

/**
 * Makes the order's takeaway the one that is paid: its gateway, its settings, the cards it takes.
 * The way to pay is chosen as soon as the order is there, so the wallet's balance has to be, too.
 */
function* preparePayment(storeId: LooseNumber) {
  // An app of one takeaway stays with it, and can't pay another's orders.
  if (isCustomerApp() && !isSameId(getStoreId(yield* select(getConfiguration)), storeId)) return;
  yield* all([
    isCustomerApp()
      ? call(beside, initKountSDK)
      : call(getPaymentProviderForStoreCall, { storeId }),
    call(makeGetWalletBalanceCall),
    call(loadTakeaway, storeId),
  ]);
}

function* loadOrder({ payload }: LoadLink) {
  try {
    yield* put(resetStoreConfigAction());
    const answer = yield* apiCall(BasketNetwork.getPBLOrderDetailsCall, payload);
    const order = answer?.basket;
    if (!order) {
      yield* put(pblOrderResponseAction(answer ?? {}));
      return;
    }
    if (order.store_id && !isPBLPaidOrder(order.payment, order.status))
      yield* preparePayment(order.store_id);
    const isSignedIn = yield* select(selectHasUserLoggedIn);
    const isNobodys = isKioskOrder(order.product_id) && !order.customer_id;
    if (isNobodys && isSignedIn && order.id)
      yield* callLate(() => import('./takeKioskOrder'), 'takeKioskOrder', order, order.id);
    else yield* put(pblOrderResponseAction(manipulateReceiptResponse(order)));
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(setUpdateBasketCallStatusAction(false));
    // Only the service knows whether the link is dead; without its word, the page says that it failed.
    const error = isRefused(failure) ? LOCALIZATION_STRINGS.INVALID_LINK_ERROR : undefined;
    yield* put(pblOrderResponseAction({ error }));
  }
}

/** Loads the order of a payment link and prepares what it takes to pay it. */
export function* getPayByLinkOrderDetails(action: LoadLink) {
  yield* whileLinkIsOpen(loadOrder, action);
}

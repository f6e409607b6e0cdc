import { setPBLOrderProcessing } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { getPBLParams } from '#/AppModules/PayByLinkModule/Utils/payByLink';
import { getProfileAction, updateRecentPblAction } from '#/AppModules/ProfileModule/ProfileActions';
import { isValidProfileDetails } from '#/AppModules/ProfileModule/Utils/isValidProfileDetails';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type { proceedToKIOSKPayment, proceedToPayment } from '../QuickCheckoutActions';
import { PAYMENT_TYPE as WAY } from '../QuickCheckoutConstants';
import type { LinkedPayment, LinkPaymentRequest } from '../QuickCheckoutModels';
import { isSheetPayment } from '../Utils/paymentOptions';
import { makeCardPayment } from './cardPayments';
import { configuredStoreId } from './failureRecord';
import { openLinkPage, proceedNewCardPayment } from './linkCardPayments';
import { makePBLCheckout } from './linkSheetPayments';
import { sayNotSupported } from './notSupported';
import { proccedWalletPartialPayment, proceedWalletFullPayment } from './walletPayments';

const isNewCard = (way: string) => way === WAY.CARD || way === WAY.NEW_CARD;

function paymentOf(request: LinkPaymentRequest): LinkedPayment {
  const { orderId, total, cvv, payment, phone, store_id, userID, customers_id } = request;
  return {
    orderId,
    total,
    cvv,
    source: getPBLParams(request.appLink).short_code ?? undefined,
    isWide: request.isLandscapeTabletWebDevice,
    event: {
      customers_id: userID ?? customers_id,
      payment_mode: payment,
      phone,
      store_id,
      cart_id: orderId,
    },
  };
}

/** Who pays in the app has to be known to it: what is missing is asked for, and then leads back here. */
function* handleLoginVerification({ cvv: _, ...request }: LinkPaymentRequest) {
  yield* put(getProfileAction());
  const profile = yield* select(selectProfileResponseState);
  if (request.isLoggedUser && isValidProfileDetails(profile, true)) return true;
  yield* put(updateRecentPblAction(request, true));
  handleNavigation('profile', { verified: false, isUpdateProfile: true, isFromPayByLink: true });
  return false;
}

function* payInItsWay(request: LinkPaymentRequest, isFromKiosk: boolean) {
  const { payment: way, appLink, host } = request;
  const order = paymentOf(request);
  const { orderId, source: shortCode, cvv, event } = order;
  if (isSheetPayment(way)) yield* makePBLCheckout(request);
  else if (way === WAY.WALLET) yield* proceedWalletFullPayment(order);
  // The basket's wallet switch says nothing of this order: here, sharing is a way of its own.
  else if (way === WAY.PARTIAL_PAYMENT && !isFromKiosk) yield* proccedWalletPartialPayment(order);
  else if (way === WAY.CARD_FROM_LIST) yield* makeCardPayment({ orderId, shortCode, cvv });
  else if (isNewCard(way))
    yield* proceedNewCardPayment({ orderId, event, mode: way, host, isFromKiosk, appLink });
  else if (appLink) openLinkPage(appLink, orderId);
  else yield* sayNotSupported();
}

/** However it ends, the link's page waits no longer. */
function* payLink(request: LinkPaymentRequest, isFromKiosk = false) {
  try {
    yield* payInItsWay(request, isFromKiosk);
  } finally {
    yield* put(setPBLOrderProcessing(false));
  }
}

/** Pays the order of a universal link; answers whether it came to paying. */
export function* proceedToPaymentFromPBL({ payload }: ReturnType<typeof proceedToPayment>) {
  const { payment, isLoggedUser, appLink, orderId, store_id } = payload;
  if (yield* configuredStoreId()) yield* updateStoreID({ storeID: store_id });
  if (!isLoggedUser && !isSheetPayment(payment) && appLink) {
    openLinkPage(appLink, orderId);
    return true;
  }
  if (isLoggedUser && !(yield* handleLoginVerification(payload))) return false;
  if (!isSheetPayment(payment)) yield* put(setPBLOrderProcessing(true));
  yield* payLink(payload);
  return true;
}

/** The same for an order that the takeaway has entered itself. */
export function* proceedToPaymentFromKiosk({ payload }: ReturnType<typeof proceedToKIOSKPayment>) {
  if (!(yield* handleLoginVerification(payload))) return false;
  if (yield* configuredStoreId()) {
    yield* updateStoreID({ storeID: payload.store_id });
    yield* makeStoreConfigCall();
  }
  yield* payLink(payload, true);
  return true;
}

import type { RootState } from '#/App/rootReducer';
import { setPBLOrderProcessing } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { getProfileAction, updateRecentPblAction } from '#/AppModules/ProfileModule/ProfileActions';
import { isValidProfileDetails } from '#/AppModules/ProfileModule/Utils/isValidProfileDetails';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type { proceedToKIOSKPayment, proceedToPayment } from '../QuickCheckoutActions';
import type { ChosenPayment, LinkPaymentRequest } from '../QuickCheckoutModels';
import { isSheetPayment } from '../Utils/paymentOptions';
import { openLinkPage } from './linkCardPayments';
import { selectOrderOfLink } from './paidOrder';
import { workOf } from './payWays';

const paymentOf = (request: LinkPaymentRequest): ChosenPayment => ({
  paymentType: request.payment,
  total: request.total,
  cvv: request.cvv,
  isLoggedUser: request.isLoggedUser,
  isLandscapeTabletWebDevice: request.isLandscapeTabletWebDevice,
  appLink: request.appLink,
  applePaySession: request.applePaySession,
});

/** Who pays in the app has to be known to it: what is missing is asked for, and then leads back here. */
function* handleLoginVerification({
  cvv: _,
  applePaySession: _sheet,
  ...request
}: LinkPaymentRequest) {
  yield* put(getProfileAction());
  const profile = yield* select(selectProfileResponseState);
  if (request.isLoggedUser && isValidProfileDetails(profile, true)) return true;
  yield* put(updateRecentPblAction(request, true));
  handleNavigation('profile', { verified: false, isUpdateProfile: true, isFromPayByLink: true });
  return false;
}

/** However it ends, the link's page waits no longer. */
function* payLink(request: LinkPaymentRequest, origin: 'link' | 'kiosk') {
  try {
    const order = yield* select(selectOrderOfLink, request, origin);
    yield* workOf(request.payment).linked(order, paymentOf(request));
  } finally {
    yield* put(setPBLOrderProcessing(false));
  }
}

const selectHasTakeaway = (state: RootState) => Boolean(getStoreId(getConfiguration(state)));

/** Pays the order of a universal link; answers whether it came to paying. */
export function* proceedToPaymentFromPBL({ payload }: ReturnType<typeof proceedToPayment>) {
  const { payment, isLoggedUser, appLink, orderId, store_id } = payload;
  if (yield* select(selectHasTakeaway)) yield* updateStoreID({ storeID: store_id });
  if (!isLoggedUser && !isSheetPayment(payment) && appLink) {
    openLinkPage(appLink, orderId);
    return true;
  }
  if (isLoggedUser && !(yield* handleLoginVerification(payload))) return false;
  if (!isSheetPayment(payment)) yield* put(setPBLOrderProcessing(true));
  yield* payLink(payload, 'link');
  return true;
}

/** The same for an order that the takeaway has entered itself. */
export function* proceedToPaymentFromKiosk({ payload }: ReturnType<typeof proceedToKIOSKPayment>) {
  if (!(yield* handleLoginVerification(payload))) return false;
  if (yield* select(selectHasTakeaway)) {
    yield* updateStoreID({ storeID: payload.store_id });
    yield* makeStoreConfigCall();
  }
  yield* payLink(payload, 'kiosk');
  return true;
}

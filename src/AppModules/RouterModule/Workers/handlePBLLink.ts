import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE, PBL_VIEW_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { basketUpdateObject } from '#/AppModules/BasketModule/Workers/basketUpdateObject';
import { makeGetOrderDetailsCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderDetailsCall';
import { settledAs } from '#/AppModules/PayByLinkModule/Utils/judgeLink';
import { whileLinkIsOpen } from '#/AppModules/PayByLinkModule/Workers/whileLinkIsOpen';
import { resetPBLAction } from '#/AppModules/ProfileModule/ProfileActions';
import { PBL_ORDER_STATUS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { isOrdered } from '#/AppModules/QuickCheckoutModule/Utils/paymentAnswers';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import type { payViaPBLFlow } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isValidNumber, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import { open } from '../Links/openScreen';
import { getOrderStatus } from '../Utils/getOrderStatus';

type PayByLink = ReturnType<typeof payViaPBLFlow>;
type ViewType = (typeof PBL_VIEW_TYPE)[keyof typeof PBL_VIEW_TYPE];

const show = (showWebViewForPBL: ViewType) => ({
  type: BASKET_TYPE.PBL_PAYMENT_LOADING,
  isPblPaymentLoading: false,
  showWebViewForPBL,
});

/** The order is a cart until it is paid; it becomes the cart of whoever pays. */
function* takeOver({ orderId, store }: PayByLink) {
  const data = yield* basketUpdateObject({
    updateType: BASKET_UPDATE_TYPE.VIEW,
    allergyInfo: '',
    isPblOrder: true,
  });
  try {
    const update = { cartID: orderId, basketStoreID: store, data };
    yield* apiCall(BasketNetwork.makeUpdateBasketCall, update);
  } catch (failure) {
    // The details of an order that is paid by now say so.
    if (!isOrdered(failure)) throw failure;
  }
}

/** Shows the order for payment in the app, or the link's own page where that can't be. */
export function* getOrderDetails({ orderId, host, appLink, store }: PayByLink) {
  yield* makeGetOrderDetailsCall({ orderId, storeID: store });
  const held = yield* select(
    ({ orderManagementState }) => orderManagementState.orderDetailsResponse,
  );
  // After a refusal the state still holds the order that was looked at before.
  const isThisOrder = String(held?.data?.id) === String(orderId);
  const status = getOrderStatus(isThisOrder ? held : null);
  if (status === PBL_ORDER_STATUS.READY_TO_PAY) {
    const order = { orderId, host, url: appLink };
    open('PBL_PAGE_PAYMENT', { ...order, isFromPBL: true, isFromInitial: false });
    yield* put(show(PBL_VIEW_TYPE.NATIVE));
    return;
  }
  const isPaid = settledAs(held?.data?.payment, held?.data?.status) === 'paid';
  if (status === PBL_ORDER_STATUS.ALREADY_PAID && isPaid)
    showErrorMessage(LOCALIZATION_STRINGS.ORDER_PAID_ALREADY);
  if (status === PBL_ORDER_STATUS.INVAILD_ORDER)
    showErrorMessage(LOCALIZATION_STRINGS.INVALID_ORDER);
  // The app's own view would offer to pay, also for what is paid.
  yield* put(show(PBL_VIEW_TYPE.WEB));
}

function* check(action: PayByLink) {
  const { orderId, store } = action;
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  if (!isSignedIn || !isValidNumber(store) || !isValidString(orderId)) {
    yield* put(show(PBL_VIEW_TYPE.WEB));
    return;
  }
  try {
    yield* updateStoreID({ storeID: store });
    const takeaway = yield* makeStoreConfigCall();
    // With another one's settings, the app would offer its ways to pay, and pay it.
    if (!isSameId(takeaway?.id, store)) {
      yield* put(show(PBL_VIEW_TYPE.WEB));
      return;
    }
    yield* put(resetPBLAction());
    yield* takeOver(action);
    yield* getOrderDetails(action);
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(show(PBL_VIEW_TYPE.WEB));
  }
}

/** Looks whether an order that was sent as a link can be paid in the app. */
export function* handlePBLLink(action: PayByLink) {
  yield* whileLinkIsOpen(check, action);
}

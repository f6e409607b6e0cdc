import type { SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import type { GuestProfileRequest } from '#/AppModules/AddressModule/AddressModels';
import { AddressNetwork } from '#/AppModules/AddressModule/AddressNetwork';
import { guestPostUserRequestAction } from '#/AppModules/AddressModule/AddressResultActions';
import { setGuestUserTokenAction } from '#/AppModules/AuthModule/AuthActions';
import { basketLoaderAction } from '#/AppModules/BasketModule/BasketActions';
import { selectBasketViewComments } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { PaidOrder } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectEnvConfig, selectGuestUserProfile } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { ProfileNetwork } from '../ProfileNetwork';
import { createGuestUserRequest } from '../Utils/createGuestUserRequest';
import { CUSTOMER_STATUS, showGuestFailure } from './guestStatus';

/** How many of a guest's orders he can still open. */
const MOST_ORDERS = 3;

/** Of a payment sheet, which asks for the details itself. */
interface SheetDetails {
  readonly isFromInstantCheckout: true;
  readonly first_name?: Text;
  readonly last_name?: Text;
  readonly email?: Text;
  readonly phone?: Text;
  readonly paymentMode?: undefined;
}

interface CheckoutPayment {
  /** One of `PAYMENT_TYPE`. */
  readonly paymentMode?: Text;
  readonly isFromInstantCheckout?: false;
}

type GuestPayment = (SheetDetails | CheckoutPayment) & { readonly order: PaidOrder };

const selectRequest = (state: RootState, payment: GuestPayment): GuestProfileRequest =>
  createGuestUserRequest({
    storeId: payment.order.storeId,
    orderId: payment.order.id,
    newAddressObj: selectDeliveryAddress(state),
    guestProfile: payment.isFromInstantCheckout
      ? { ...payment }
      : { ...selectGuestUserProfile(state) },
    orderType: selectTypeOfBasket(state),
    comment: selectBasketViewComments(state),
  });

/** Whoever pays at the door is looked up once more. */
function* askStatus({ storeId, email, mobileNo }: GuestProfileRequest, host: string | undefined) {
  const answer = yield* apiCall(ProfileNetwork.makeGetIsUserBanned, {
    envConfig: yield* select(selectEnvConfig),
    store_id: storeId,
    email,
    phone: mobileNo,
    host: host || '',
  });
  return answer?.customerStatus;
}

/** An earlier order may still be on its way, so its key stays. */
function* noteKey(orderId: string, token: string) {
  const others = (yield* select()).authState.guestOrders.filter((it) => it.orderId !== orderId);
  const orders = [{ orderId, token }, ...others].slice(0, MOST_ORDERS);
  yield* put(setGuestUserTokenAction(token, orders));
}

/** Answers what keeps the guest from paying; nothing when he may. */
function* register(payment: GuestPayment): SagaGenerator<string | undefined> {
  const { WENT_WRONG, BAN_CUSTOMER_DESCRIPTION } = LOCALIZATION_STRINGS;
  const request = yield* select(selectRequest, payment);
  if (payment.paymentMode === PAYMENT_TYPE.CASH) {
    const status = yield* askStatus(request, payment.order.host);
    if (status === CUSTOMER_STATUS.BANNED) return BAN_CUSTOMER_DESCRIPTION;
    if (status !== CUSTOMER_STATUS.ACTIVE) return WENT_WRONG;
  }
  if (!isValidString(request.orderId) || !isValidString(request.storeId)) return WENT_WRONG;
  // An earlier press may have placed it, and only the key of that one opens it.
  const { addressState, authState } = yield* select();
  const own = authState.guestOrders.find(({ orderId }) => isSameId(orderId, request.orderId));
  if (own?.mayBePlaced && isDeepEqual(addressState.guestUserData, request)) return undefined;
  const envConfig = yield* select(selectEnvConfig);
  const answer = yield* apiCall(() => AddressNetwork.makePostGuestUserCall(request, envConfig));
  if (answer?.outcome !== Constants.SUCCESS || !answer.token) return WENT_WRONG;
  yield* noteKey(String(request.orderId), answer.token);
  yield* put(guestPostUserRequestAction(request));
  return undefined;
}

/** Tells the service who pays as a guest. False stops the payment; the guest has been told why. */
export function* makeGuestUserCall(payment: GuestPayment): SagaGenerator<boolean> {
  yield* put(basketLoaderAction(true));
  let isRegistered = false;
  try {
    const obstacle = yield* register(payment);
    isRegistered = obstacle === undefined;
    if (!isRegistered) showFailedPress(obstacle);
  } catch (failure) {
    showGuestFailure(failure);
  }
  yield* put(basketLoaderAction(false));
  return isRegistered;
}

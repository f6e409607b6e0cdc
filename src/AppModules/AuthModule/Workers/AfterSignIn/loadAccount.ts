/*
 * Brings the data of a fresh sign-in in a fixed order: the device is registered, addresses are
 * fetched, the guest's state is reset and the cards are loaded. Each step waits for the one
 * before, and an exception that escapes one keeps the later ones from running.
 */
import { makeGetAddressCall } from '#/AppModules/AddressModule/Workers/makeGetAddressCall';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { clearOrderIntervalAction } from '#/AppModules/OrderManagementModule/OrderResultActions';
import { resetAllGuestDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { makeGetCardDetailsCall } from '#/AppModules/ProfileModule/Workers/makeGetCardDetailsCall';
import { deviceRegistrationAction } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { makePostDeviceRegistrationCall } from '#/AppModules/PushNotificationModule/Workers/makePostDeviceRegistrationCall';
import { resetVerifiedUserFlowAction } from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectPushNotificationToken } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { handleAsGuestAction } from '../../AuthActions';

function* loadCards(current: string) {
  const hasCart = (yield* select(selectCartItems)).length > 0;
  // The saved-cards page asks for the profile's cards even with a full basket. On other pages a
  // basket with items asks for the cart's, an empty one for the profile's.
  const isForCart = current !== SCREEN_OPTIONS.SAVED_CARD_DETAILS.route_name && hasCart;
  const store = yield* select(selectStoreConfigResponse);
  yield* makeGetCardDetailsCall({
    provider: getPaymentProvider(store?.payment_provider),
    fromScreen: isForCart ? SAVED_CARD_FROM_SCREEN.CART : SAVED_CARD_FROM_SCREEN.PROFILE,
  });
}

/** Ties the device to the account and brings what it holds; nothing of a guest stays. */
export function* loadAccount(current: string) {
  // Read once: without a token at this moment the registration is skipped, and the rest goes on.
  const token = yield* select(selectPushNotificationToken);
  // A token that comes later is registered for the account as it arrives.
  if (token) yield* makePostDeviceRegistrationCall(deviceRegistrationAction(token));
  yield* makeGetAddressCall();
  yield* put(clearOrderIntervalAction(true));
  // The guest flag and details are reset before `loadCards` runs, so what it selects from the
  // store comes after the change.
  yield* put(handleAsGuestAction(false));
  yield* put(resetVerifiedUserFlowAction());
  yield* put(resetAllGuestDetailsAction());
  yield* loadCards(current);
}

import { call } from 'typed-redux-saga';
import {
  callEventConfirmationAction,
  resetEventIds,
  resetEventOrderDetails,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { confirmEventOrder } from '#/AppModules/EventOrderModule/Workers/confirmEventOrder';
import { resetAskForPostCodePopup } from '#/AppModules/MenuModule/Utils/resetAskForPostCodePopup';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { updateReferralCodeAction } from '#/AppModules/ProfileModule/ProfileActions';
import { syncProfileForReferral } from '#/AppModules/ProfileModule/Workers/syncProfileForReferral';
import { clearUpsellDataAction } from '#/AppModules/UpsellingModule/UpsellingActions';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectIsEventOrder,
  selectSelectedEventId,
} from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { beside, guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { PaidOrder } from '../QuickCheckoutModels';

/** Nothing that analytics may run into keeps an order from its customer. */
export function* logInTurn(...steps: readonly (() => Generator)[]) {
  for (const step of steps) yield* guarded(step);
}

/** Read it before the basket is cleared: null unless the order is for an event. */
export function* eventOfOrder() {
  const isEvent = yield* select(selectIsEventOrder);
  return isEvent ? yield* select(selectSelectedEventId) : null;
}

/** On its site a takeaway with events sells for these alone; the phone app goes back to what it sells otherwise. */
export const endEventAction = () => (isWeb() ? resetEventIds() : resetEventOrderDetails());

export function* confirmEvent(cartID: LooseNumber, eventId: LooseNumber) {
  yield* put(callEventConfirmationAction(cartID, eventId));
  yield* put(endEventAction());
}

/** The customer has begun another order since: what this one's event was is known from the press. */
export function* endWithoutBasket({ id, event }: Pick<PaidOrder, 'id' | 'event'>) {
  yield* put(makeGetOrderListAction());
  if (event) yield* beside(confirmEventOrder, { orderId: String(id), ...event });
}

export function* celebrateOrder() {
  yield* put(updateReferralCodeAction(null));
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  makeHapticFeedback(gates, HapticFrom.ORDER_PLACED);
}

/** What was asked and suggested while the basket was filled that has become the order. */
export function* forgetSuggestions() {
  yield* call(resetAskForPostCodePopup);
  yield* put(clearUpsellDataAction());
}

export function* refreshReferral() {
  yield* beside(syncProfileForReferral);
}

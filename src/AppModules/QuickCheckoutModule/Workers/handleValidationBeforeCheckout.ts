import type { handleAddressValidationBeforeCheckout } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { selectHoldsUnsold } from '#/AppModules/MenuModule/Workers/basketAgainstMenu';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectGuestUserProfile } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { showPaymentLoaderAction } from '../QuickCheckoutActions';
import { hasAddress } from './Checks/addressCheck';
import {
  hasAnswered,
  hasChosenTip,
  hasOneAccount,
  hasProfile,
  isKnown,
  mayPayCash,
} from './Checks/customerChecks';
import {
  hasEventSeat,
  isEventOpen,
  isGuestRegistered,
  isPayable,
  keepsItemRules,
  keepsSlot,
} from './Checks/orderChecks';
import { handleInvalidCartSaga } from './handleInvalidCartSaga';
import { isPaymentUnderWay } from './payOnce';
import { debouncedPaymentCall } from './payStep';
import { renewTakeaway } from './renewTakeaway';
import { agreeOn, selectShownOrder } from './shownOrder';

const CHECKS = [
  hasChosenTip,
  hasAnswered,
  isKnown,
  hasProfile,
  hasOneAccount,
  mayPayCash,
  hasAddress,
  isGuestRegistered,
  isPayable,
  keepsItemRules,
];

/** Nothing to pay: a popup asks about missing dishes, or the basket is gone. */
function* hasBasket() {
  // The checkout may have been left open for hours.
  if ((yield* select(selectHoldsUnsold)) && !(yield* renewTakeaway())) return false;
  const { missingItemsOnSchedule } = yield* select((state) => state.basketState);
  if (isArrayNonEmpty(missingItemsOnSchedule)) return false;
  if (!(yield* isEventOpen()) || !(yield* hasEventSeat())) return false;
  if (yield* select(selectBasketID)) return true;
  showPaymentErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  return false;
}

/** What a guest at a table has typed goes with the order. */
function* bringDetailsToTable() {
  const isAtTable = yield* select(selectIsAtTable);
  if (isAtTable && (yield* select(selectGuestUserProfile)))
    yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.VIEW });
}

/** The pay button was pressed: pays unless something is missing, of which the payer then hears. */
export function* handleValidationBeforeCheckout(
  pressed: ReturnType<typeof handleAddressValidationBeforeCheckout>,
) {
  if (isPaymentUnderWay()) return;
  const payment = { ...pressed, shown: pressed.shown ?? (yield* select(selectShownOrder)) };
  agreeOn(payment.shown);
  // Some checks ask the service, which may take its time.
  yield* put(showPaymentLoaderAction(true));
  try {
    if (!(yield* hasBasket())) return;
    yield* bringDetailsToTable();
    for (const mayGoOn of CHECKS) if (!(yield* mayGoOn(payment))) return;
    if (payment.proceedCheckout && (yield* keepsSlot())) yield* debouncedPaymentCall(payment);
  } catch (failure) {
    // The basket may have been paid on a page of the bank's.
    const orderId = payment.shown.cartID;
    yield* handleInvalidCartSaga({ error: failure, orderId, wasSent: false });
  } finally {
    if (!isPaymentUnderWay()) yield* put(showPaymentLoaderAction(false));
  }
}

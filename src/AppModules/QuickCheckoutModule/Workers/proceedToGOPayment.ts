import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { proceedToGOPaymentAction } from '#/AppModules/BasketModule/BasketGroupActions';
import { updateGroupOrderPrompt } from '#/AppModules/BasketModule/BasketGroupActions';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { updateGroupOrderStatus } from '#/AppModules/BasketModule/Workers/updateGroupOrderStatus';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { groupOrderPaymentAction, showPaymentLoaderAction } from '../QuickCheckoutActions';
import { basketSettled } from './basketSettled';
import { selectHeldOrder } from './paidOrder';
import { payOrRearm } from './payStep';
import { proceedToPaymentFlow } from './proceedToPaymentFlow';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { bringUpToDate, isStillFilled } from './sendLastUpdate';
import { isStillAsPressed } from './shownOrder';
import { swipeBack } from './swipeBack';

/** From here on nobody adds a dish, and what was added meanwhile is seen. */
function* lockAndRefresh() {
  const status = GROUP_ORDER_STATUS.LOCKED.toUpperCase();
  return (
    (yield* updateGroupOrderStatus({ status })) &&
    (yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.VIEW }))
  );
}

/** The creator of a group pays for everybody. */
export function* proceedToGOPayment({ actionParams }: ReturnType<typeof proceedToGOPaymentAction>) {
  const order = actionParams?.order ?? (yield* select(selectHeldOrder));
  if (!order) {
    yield* put(updateGroupOrderPrompt(false));
    showPaymentErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
    return;
  }
  yield* payOrRearm(order, function* () {
    yield* put(updateGroupOrderPrompt(false));
    yield* put(showPaymentLoaderAction(true));
    yield* put(groupOrderPaymentAction(true));
    if (!(yield* lockAndRefresh())) {
      // It may have been paid in another tab: then the order opens.
      if (!(yield* bringUpToDate(order))) return false;
      yield* reportPaymentErrorWithToast(LOCALIZATION_STRINGS.PAYMENT_FAILED, order);
      yield* swipeBack();
      return false;
    }
    yield* basketSettled();
    if (!(yield* isStillFilled(order))) return false;
    const payment = { ...actionParams, order };
    if (!(yield* isStillAsPressed(payment))) return false;
    yield* proceedToPaymentFlow(payment);
    return true;
  });
}

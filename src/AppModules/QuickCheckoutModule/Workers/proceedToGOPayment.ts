import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { proceedToGOPaymentAction } from '#/AppModules/BasketModule/BasketGroupActions';
import { updateGroupOrderPrompt } from '#/AppModules/BasketModule/BasketGroupActions';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { updateGroupOrderStatus } from '#/AppModules/BasketModule/Workers/updateGroupOrderStatus';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { put } from '#/K3VBaseModule/Store/effects';
import { groupOrderPaymentAction, showPaymentLoaderAction } from '../QuickCheckoutActions';
import { basketSettled } from './basketSettled';
import { getHostAndCartId } from './getHostAndCartId';
import { payOrRearm } from './payStep';
import { proceedToPaymentFlow } from './proceedToPaymentFlow';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { bringUpToDate } from './sendLastUpdate';
import { agreeOn, isPaidAsPressed, isStillAsShown } from './shownOrder';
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
  yield* payOrRearm(function* () {
    agreeOn(actionParams?.shown);
    yield* put(updateGroupOrderPrompt(false));
    yield* put(showPaymentLoaderAction(true));
    yield* put(groupOrderPaymentAction(true));
    if (!(yield* lockAndRefresh())) {
      // It may have been paid in another tab: then the order opens.
      const { cartID } = yield* getHostAndCartId();
      if (cartID && !(yield* bringUpToDate(cartID))) return false;
      yield* reportPaymentErrorWithToast();
      yield* swipeBack();
      return false;
    }
    yield* basketSettled();
    if (!(yield* isPaidAsPressed({ ...actionParams })) || !(yield* isStillAsShown())) return false;
    yield* proceedToPaymentFlow({ ...actionParams });
    return true;
  });
}

/*
 * Does nothing unless isUpdateProfile is true; left out, it counts as false. Otherwise it has the
 * basket updated as a mere view, with no allergy text, before it calls returnToOrder.
 */
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { returnToOrder } from './returnToOrder';

/** Leads whoever proved his number for an order back to it. */
export function* otpVerifyRedirection({
  isUpdateProfile = false,
}: {
  readonly isUpdateProfile?: boolean;
}) {
  if (!isUpdateProfile) return;
  yield* besideLate(
    () => import('#/AppModules/BasketModule/Workers/makeUpdateBasketCall'),
    'makeUpdateBasketCall',
    { updateType: BASKET_UPDATE_TYPE.VIEW, allergyInfo: '' },
  );
  yield* returnToOrder();
}

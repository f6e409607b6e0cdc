import { delay, race, take } from 'typed-redux-saga';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { beside, guarded } from '#/K3VBaseModule/Store/beside';
import { put } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { holdPage } from '#/platform/page/renewPage';
import { restartQuickCheckout } from '../QuickCheckoutActions';

const REARM_AFTER_MS = 3000;

const beginTurn = createTurns();
let isPaying = false;

/** From the pay step until its outcome has been handled. */
export const isPaymentUnderWay = () => isPaying;

/**
 * One payment at a time: another one that comes meanwhile is dropped. It runs by itself, as nothing
 * may cancel it once its request is out. When it went as far as paying, which it answers, the pay
 * button is ready again a little later, in case a page of the bank's is closed unpaid.
 */
export function* payOnce(pay: () => Generator<unknown, boolean>) {
  if (isPaying) return;
  isPaying = true;
  const releasePage = holdPage();
  yield* beside(function* () {
    const isNewest = beginTurn();
    let hasPaid = false;
    try {
      yield* guarded(function* () {
        hasPaid = yield* pay();
      });
    } finally {
      isPaying = false;
      releasePage();
    }
    if (!hasPaid) return;
    // Another press answers for the button itself, from its checks on.
    const { isPressed } = yield* race({
      isPressed: take(BASKET_TYPE.HANDLE_ADDRESS_VALIDATION_BEFORE_CHECKOUT),
      isDue: delay(REARM_AFTER_MS),
    });
    if (!isPressed && isNewest()) yield* put(restartQuickCheckout());
  });
}

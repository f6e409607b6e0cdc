import { call, race, take } from 'typed-redux-saga';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';

/**
 * Runs what the page of a payment link waits for. Whoever leaves the page meanwhile isn't led back to
 * it, nor to its takeaway.
 */
export function* whileLinkIsOpen<Action>(step: (action: Action) => Generator, action: Action) {
  yield* race({
    isLeft: take(ORDER_MANAGEMENT_TYPE.RESET_PBL),
    isDone: call(step, action),
  });
}

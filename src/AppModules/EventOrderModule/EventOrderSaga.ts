/*
 * Ties the actions of an event order to the workers that handle them. Four workers come through a
 * dynamic import, while eventOrderConfim is imported statically.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { EVENT_ORDER_TYPE as TYPE } from './EventOrderActions';
import { eventOrderConfim } from './Workers/eventOrderConfim';

export const eventOrderWorkers = late(() => import('./EventOrderWorkers'));

export function* EventOrderSaga() {
  const workers = eventOrderWorkers;
  yield* latest(TYPE.GET_EVENT_ORDER_INFO, workers('getEventOrderInfo'), 'anyone');
  yield* latest(TYPE.SET_EVENT_DETAILS, workers('setEventDetails'), 'anyone');
  yield* latest(TYPE.CALL_EVENT_CONFIRMATION, eventOrderConfim);
  yield* latest(TYPE.SET_EVENT_ORDER_SLOT_DETAILS, workers('setEventOrderSlotDetail'), 'anyone');
  // The reducer answers this same action by resetting the whole event state.
  yield* latest(TYPE.RESET_EVENT_ORDER_DETAILS, workers('leaveEvent'), 'background');
}

import { call } from 'typed-redux-saga';
import { download } from '#/K3VBaseModule/Store/download';
import { select } from '#/K3VBaseModule/Store/effects';
import type { callEventConfirmationAction } from '../EventOrderActions';
import { selectEventToConfirm } from '../Utils/selectEventToConfirm';

/** Reads slot and table at once: the action that clears them follows on this one's heels. */
export function* eventOrderConfim({ cartID }: ReturnType<typeof callEventConfirmationAction>) {
  const event = yield* select(selectEventToConfirm);
  const { confirmEventOrder } = yield* call(() => download(() => import('./confirmEventOrder')));
  yield* confirmEventOrder({ orderId: String(cartID ?? ''), ...event });
}

import { put } from '#/K3VBaseModule/Store/effects';
import {
  type resetDriverTips as resetDriverTipsAction,
  selectedDriverTipsItem,
  updateDriverTips,
} from '../BasketCheckoutActions';

/** Sends the tip that was chosen in place of another, and marks its chip. */
export function* resetDriverTips({
  value,
  item,
  itemIndex,
}: ReturnType<typeof resetDriverTipsAction>) {
  yield* put(updateDriverTips(value ?? null));
  yield* put(selectedDriverTipsItem(item, itemIndex));
}

/*
 * Puts a changed line into the held basket at once, with its total worked out anew, and leaves the
 * sending to others.
 */
import { quickCartUpdateEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { updateItemInstantly as updateItemInstantlyAction } from '../BasketLineActions';
import { updateItemsInBasketAction } from '../BasketResultActions';
import { selectBasketViewItems } from '../BasketSelectors';
import { withLineTotal } from '../Utils/basketAmounts';

/** Shows a line as it is to be, before the service has answered. */
export function* updateItemInstantly({
  type,
  ...change
}: ReturnType<typeof updateItemInstantlyAction>) {
  // With the quick update switched off, the line waits for the service's answer.
  if (!(yield* select(quickCartUpdateEnabled))) return;
  const lines = yield* select(selectBasketViewItems);
  // A line that is gone by now is not brought back.
  if (!lines?.some(({ id }) => id === change.id)) return;
  yield* put(
    updateItemsInBasketAction(
      lines.map((line) => (line.id === change.id ? withLineTotal({ ...line, ...change }) : line)),
    ),
  );
}

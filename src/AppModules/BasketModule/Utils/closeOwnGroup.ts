import type { AppStore } from '#/App/createAppStore';
import { closeGroupOrder } from '../BasketGroupActions';
import { ownGroupOf } from '../BasketGroupSelectors';

/** The user gives this basket up: whoever fills it as his group has to know. */
export function closeOwnGroup(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  basket = getState().basketState,
) {
  const group = ownGroupOf(basket);
  if (group) dispatch(closeGroupOrder(group));
}

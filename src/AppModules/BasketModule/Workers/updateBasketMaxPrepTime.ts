import { checkIsItemPrepTimeEnabled } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateMaxPrepTime } from '../BasketLineActions';
import { selectBasketViewItems, selectCartItems } from '../BasketSelectors';
import { getMaxPrepTime } from '../Utils/cartEntries';
import { rebuildPreorderSlots } from './rebuildPreorderSlots';

/** The line that takes longest decides how soon the order can be ready. */
export function* updateBasketMaxPrepTime() {
  if (!(yield* select(checkIsItemPrepTimeEnabled))) return;
  const lines = (yield* select(selectBasketViewItems)) ?? (yield* select(selectCartItems));
  yield* put(updateMaxPrepTime(getMaxPrepTime(lines)));
  yield* rebuildPreorderSlots();
}

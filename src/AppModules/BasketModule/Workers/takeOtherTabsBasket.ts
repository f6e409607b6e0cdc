import { call } from 'typed-redux-saga';
import { getStore } from '#/K3VBaseModule/Store/getStore';

/** All tabs of a site have one basket. Tells whether another one has begun it meanwhile. */
export function* takeOtherTabsBasket() {
  const isTaken = yield* call(async () => getStore().persistor?.takeOtherTabsBasket());
  return isTaken === true;
}

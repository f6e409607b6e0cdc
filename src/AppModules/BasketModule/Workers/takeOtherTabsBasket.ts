import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { FAILED_PRESS_MS, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { followOtherTab } from '../Utils/followOtherTab';

/** All tabs of a site have one basket. Tells whether another one has begun it meanwhile. */
export function* takeOtherTabsBasket() {
  const isTaken = yield* call(async () => getStore().persistor?.takeOtherTabsBasket());
  return isTaken === true;
}

/** Says how the basket that was taken over is ordered, where that is new here. */
export function* tellOfOtherTab(before: RootState) {
  const news = yield* call(followOtherTab, getStore(), before);
  showInfoMessage(news, null, true, undefined, FAILED_PRESS_MS);
}

import { eventChannel } from 'redux-saga';
import { call, take } from 'typed-redux-saga';
import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { put } from '#/K3VBaseModule/Store/effects';
import { links } from '#/platform/device/links';

const createLinkingEventChannel = () => eventChannel<string>(links.follow);

/** Follows the links that other apps open this one with, for as long as it runs. */
export function* watchLinkingSaga() {
  const addresses = yield* call(createLinkingEventChannel);
  while (true) yield* put(deepLinkToPage(yield* take(addresses)));
}

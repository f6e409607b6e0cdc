import { eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { links } from '#/platform/links';
import { deepLinkToPage } from '../StartupActions';

const createLinkingEventChannel = () => eventChannel<string>(links.follow);

/** Follows the links that other apps open this one with, for as long as it runs. */
export default function* watchLinkingSaga() {
  const addresses = yield* call(createLinkingEventChannel);
  while (true) yield* put(deepLinkToPage(yield* take(addresses)));
}

import { browserPage } from '#/platform/page/browserPage';
import { holdsKey } from './onceWithoutKey';

/** Links of mails name their reader, and the phone apps' chat page is handed his whole record. */
const NAMES_SOMEBODY = /[?&](?:data|email|phone)=/i;

const isPrivate = (address: string) => holdsKey(address) || NAMES_SOMEBODY.test(address);

/**
 * Whether this load of the page has shown a key or who the visitor is. Scripts that count visitors stay
 * away from it: once they run, nothing ends them, and a step back shows the address again.
 */
export const isPrivateLoad = (): boolean =>
  [browserPage.addressAtLoad(), browserPage.address()].some(isPrivate);

let isKept = false;

/** Before such scripts run: the history may lead back to what an earlier load has shown. */
export function keepPrivateFromNowOn(): void {
  if (!isKept) browserPage.loadAnewAt(isPrivate);
  isKept = true;
}

import { urlWithoutSecrets } from '#/K3VBaseModule/Network/redact';
import { browserPage } from '#/platform/page/browserPage';
import { watchPages } from '../pageChanges';

export const holdsKey = (address = browserPage.address()): boolean =>
  urlWithoutSecrets(address) !== address;

/**
 * Runs what brings other firms' scripts, which tell them the page's address. While that holds a key, as
 * the links to a guest's order and to a new password do, it waits for another page.
 */
export function onceWithoutKey(run: () => void) {
  if (!holdsKey()) {
    run();
    return;
  }
  const stop = watchPages(() => {
    if (holdsKey()) return;
    stop();
    run();
  });
}

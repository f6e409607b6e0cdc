import { buildKeys } from '../../build/buildKeys';
import type { Links } from './types';

const isPhoneApp = buildKeys.PLATFORM_WORD !== 'web';

// Read at once: the address soon follows what the app shows.
const { href, pathname, search } = location;

export const links: Links = {
  async first() {
    if (!isPhoneApp) return href;
    // A phone app's page has a host of its own, which no link names. At its root the app was opened
    // by its icon.
    const path = pathname + search;
    return path === '/' ? null : path;
  },
  // A browser loads the page again for another address.
  follow: () => () => {},
};

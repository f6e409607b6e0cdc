import { buildKeys, isLocalRun } from '../../build/buildKeys';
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
  follow(listener) {
    // A browser loads the page again for another address. But the local start page, which may hold
    // the phone app in a frame, hands it whole links, as other apps do on a phone.
    if (!isLocalRun || !isPhoneApp) return () => {};
    function take({ source, data }: MessageEvent) {
      if (source === parent && typeof data?.link === 'string') listener(data.link);
    }
    window.addEventListener('message', take);
    return () => window.removeEventListener('message', take);
  },
};

import { buildKeys } from '../buildKeys';
import type { Links } from './types';

const isPhoneApp = buildKeys.PLATFORM_WORD !== 'web';

export const links: Links = {
  async first() {
    // A phone app at its page's root was opened by its icon, not by a link.
    const isRoot = location.pathname === '/' && location.search === '';
    return isPhoneApp && isRoot ? null : location.href;
  },
  // A browser loads the page again for another address.
  follow: () => () => {},
};

import { reachable } from '../../network/reachable';
import type { BrowserPage } from './types';

export const browserPage: BrowserPage = {
  path: () => location.pathname,
  address: () => location.href,
  host: () => location.host,
  baseHost: () => new URL(document.baseURI).hostname,
  query: () => location.search,
  fragment: () => location.hash,
  title: () => document.title,
  setTitle(title) {
    document.title = title;
  },
  userAgent: () => navigator.userAgent,
  replace: (address) => location.replace(reachable(address)),
  load: (address) => location.assign(reachable(address)),
  goBack: () => history.back(),
  openTab(address) {
    // Without "noopener" the other page could send this one elsewhere.
    window.open(reachable(address), '_blank', 'noopener');
  },
  scrollToTop: () => window.scrollTo({ top: 0, behavior: 'instant' }),
  setBeforeUnload(handler) {
    window.onbeforeunload = handler;
  },
  removeElements(id) {
    for (const element of document.querySelectorAll(`[id="${id}"]`)) element.remove();
  },
  // A browser may refuse local storage altogether; then nothing is remembered.
  readLocal(key) {
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  writeLocal(key, text) {
    try {
      localStorage.setItem(key, text);
    } catch {
      // See above.
    }
  },
};

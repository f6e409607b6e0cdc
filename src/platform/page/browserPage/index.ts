import type { BrowserPage } from './types';

const nothing = () => {};
const noText = () => '';

export const browserPage: BrowserPage = {
  path: noText,
  address: noText,
  addressAtLoad: noText,
  host: noText,
  baseHost: noText,
  query: noText,
  fragment: noText,
  setFragment: nothing,
  onHistoryMove: () => nothing,
  loadAnewAt: nothing,
  onShownAgain: () => nothing,
  title: noText,
  setTitle: nothing,
  userAgent: noText,
  language: noText,
  colorDepth: () => 0,
  isBeingUsed: () => false,
  replace: nothing,
  load: nothing,
  hasHistory: () => false,
  goBack: nothing,
  openTab: nothing,
  scrollToTop: nothing,
  scrollToElement: nothing,
  keepFocus: nothing,
  setBeforeUnload: nothing,
  leaveRoomAboveTabs: nothing,
  removeElements: nothing,
  readLocal: () => null,
  writeLocal: nothing,
};

import { isLocalRun } from '../../build/buildKeys';
import type { OpenMailApp } from './types';

/** The start page, whose host is the app's without its first label. */
function startPage() {
  const { protocol, host } = location;
  return `${protocol}//${host.slice(host.indexOf('.') + 1)}/#panel=inbox`;
}

/** A browser can't open a mail app; in a local run the start page shows the mails. */
export const openMailApp: OpenMailApp = async () => {
  if (!isLocalRun) return false;
  if (parent === window) open(startPage());
  else parent.postMessage('open-inbox', '*');
  return true;
};

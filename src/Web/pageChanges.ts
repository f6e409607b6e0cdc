import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';

/** The browser's address follows a change of page a moment later. */
const ADDRESS_MS = 200;

/** Tells of each change of page, and again once the address is the new page's. */
export function watchPages(listener: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = navigationRef.addListener('state', () => {
    listener();
    clearTimeout(timer);
    timer = setTimeout(listener, ADDRESS_MS);
  });
  return () => {
    clearTimeout(timer);
    stop();
  };
}

import type { PassDeadEntries } from './types';

export const passDeadEntries: PassDeadEntries = (navigator) => {
  // Not every browser tells where in its history it is; there "back" has to be pressed again.
  const { navigation } = window as Partial<Window>;
  function check({ from }: NavigationCurrentEntryChangeEvent) {
    const entry = navigation?.currentEntry;
    if (entry?.url !== from.url || entry.index >= from.index) return;
    const before = navigator.getState();
    const page = navigator.getCurrentRoute()?.name;
    function pass() {
      const now = navigator.getState();
      // The navigator has followed by then, unless it has gone back itself.
      const hasFollowed = now !== before;
      const isAsLong = now?.routes.length === before?.routes.length;
      if (hasFollowed && isAsLong && navigator.getCurrentRoute()?.name === page) history.back();
    }
    addEventListener('popstate', pass, { once: true });
  }
  navigation?.addEventListener('currententrychange', check);
  return () => navigation?.removeEventListener('currententrychange', check);
};

import type { PassDeadEntries } from './types';

export const passDeadEntries: PassDeadEntries = (open, pageInFront) => {
  // Not every browser tells where in its history it is; there "back" has to be pressed again.
  const { navigation } = window as Partial<Window>;
  function check({ from }: NavigationCurrentEntryChangeEvent) {
    const entry = navigation?.currentEntry;
    if (entry?.url !== from.url || entry.index >= from.index) return;
    const before = open();
    const page = pageInFront();
    function pass() {
      const now = open();
      // The navigator has followed by then, unless it has gone back itself.
      const hasFollowed = now !== before;
      if (hasFollowed && now.length === before.length && pageInFront() === page) history.back();
    }
    addEventListener('popstate', pass, { once: true });
  }
  navigation?.addEventListener('currententrychange', check);
  return () => navigation?.removeEventListener('currententrychange', check);
};

const KEY = 'leftAt';

function takeLeftAt() {
  const address = sessionStorage.getItem(KEY);
  sessionStorage.removeItem(KEY);
  return address;
}

/**
 * A reload brings back the address at which it was pressed. What the app has opened while the reload
 * was on its way, as the order that was being paid, would be gone: its page opens again instead.
 */
export function followLateReload() {
  // A page inside this one shares the storage.
  if (window.parent !== window) return;
  try {
    const leftAt = takeLeftAt();
    const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    const isElsewhere = leftAt && leftAt !== location.href;
    if (isElsewhere && load?.type === 'reload') history.replaceState(null, '', leftAt);
    addEventListener('pagehide', () => sessionStorage.setItem(KEY, location.href));
  } catch {
    // A browser may refuse the storage; then the reload has its way.
  }
}

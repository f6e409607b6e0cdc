/** Waits until no other tab holds the lock, and answers how to give it back. A phone has no tabs. */
export const lockAmongTabs = (name: string) =>
  new Promise<() => void>((resolve) => {
    const goWithout = () => resolve(() => {});
    const locks = globalThis.navigator?.locks;
    if (!locks) return goWithout();
    locks.request(name, () => new Promise<void>((unlock) => resolve(unlock))).catch(goWithout);
  });

import type { Page } from 'playwright-core';
import type { AppStore } from '#/App/createAppStore';

interface Fiber {
  readonly child: Fiber | null;
  readonly memoizedProps?: { readonly store?: AppStore };
}

/** The store of the app in a page, for what no screen can do. The app has no code for this. */
export const storeOf = (page: Page) =>
  page.evaluateHandle(() => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$')) ?? '';
    let fiber: Fiber | null | undefined = root[key];
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
    const store = fiber?.memoizedProps?.store;
    if (!store) throw new Error('The page has no store');
    return store;
  });

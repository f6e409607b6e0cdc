import type { App } from './startApp';

/** For when an order from the takeaway in view is; null is as soon as possible. */
export function timeOf({ store }: App): string | null {
  const selectors: typeof import('#/AppModules/PreorderModule/PreorderSelectors') = require('#/AppModules/PreorderModule/PreorderSelectors');
  return selectors.selectUserSelectedPreorderSlot(store.getState());
}

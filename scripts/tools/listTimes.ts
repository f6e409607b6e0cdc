/*
 * Both ends of the time are taken inside the page: the watch on the store is set up before `act`
 * runs and read out after it, so the trip between test and browser doesn't count.
 */
import type { Page } from 'playwright-core';
import { storeOf } from '../../e2e/storeOf.ts';

/** Milliseconds from the end of a press, or from a key, to the first frame with the new list. */
export async function timeToNewList(
  page: Page,
  act: () => Promise<void>,
  list: 'filteredTakeaways' | 'filteredStores' = 'filteredTakeaways',
) {
  await page.waitForTimeout(1500);
  const clock = await (await storeOf(page)).evaluateHandle((store, name) => {
    const shown = () => store.getState().takeawayListReducer[name];
    const before = shown();
    let start = Number.NaN;
    for (const type of ['pointerup', 'keydown'])
      addEventListener(type, ({ timeStamp }) => (start = timeStamp), { capture: true, once: true });
    async function time() {
      while (shown() === before) await new Promise(requestAnimationFrame);
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      return performance.now() - start;
    }
    // Inside an object, because a bare promise would be awaited right here, before `act` has
    // changed the list.
    return { time: time() };
  }, list);
  await act();
  return clock.evaluate(({ time }) => time);
}

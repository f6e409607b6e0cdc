/*
 * Measures how the app's store copes with a big menu: the time from the answer to the filtered
 * tree, the longest pause until the add-ons are stored, and a second filtering. Actions are
 * dispatched to the store from inside the page, and its state is watched there, so no press is
 * part of the times. Each of the five runs opens an app of its own, and each figure is the median
 * of its runs.
 */
import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { storeOf } from '../../e2e/storeOf.ts';
import { BIG_MENU_STORE_ID } from '../../service/data/storesAllNight.ts';
import { type Measure, median } from '../tools/figures.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;

/** Milliseconds, in a page that has never loaded a menu. */
const loadMenu = async (page: Page) =>
  (await storeOf(page)).evaluate(async (store, storeId) => {
    // Gives the time of the first store change after which the condition holds. The state as it
    // stands isn't looked at, so this must be called before the dispatch that it waits for.
    const when = (holds: (state: ReturnType<typeof store.getState>) => unknown) =>
      new Promise<number>((resolve) => {
        store.subscribe(() => holds(store.getState()) && resolve(performance.now()));
      });

    const isShown = when(({ appState }) => appState.storeConfigResponse?.id === storeId);
    store.dispatch({ type: 'get_store_config_with_store_id', storeId });
    await isShown;

    // The browser tells only of tasks over 50 ms; the gaps in a pulse show the shorter ones too.
    const beats: number[] = [];
    const pulse = setInterval(() => beats.push(performance.now()));
    const tree = when(({ menuState }) => menuState.uiFilteredMenu);
    const addOns = when(({ menuState }) => menuState.menuAddOnGroupResponse);
    // The browser keeps 250 of them.
    performance.clearResourceTimings();
    store.dispatch({ type: 'get_menu_from_api_saga', storeConfigResponse: null });
    const [treeAt] = await Promise.all([tree, addOns]);
    // The pulse gets time for another beat, without which a long task at the very end would leave
    // no gap.
    await new Promise((resolve) => setTimeout(resolve, 50));
    clearInterval(pulse);

    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const answerAt = requests.find(({ name }) => name.includes('/menu/yumvia/'))?.responseEnd;
    const { menuItemsObject, uiFilteredMenu } = store.getState().menuState;
    if (!answerAt || Object.keys(menuItemsObject ?? {}).length < 1400)
      throw new Error('The big menu did not come');
    // An answer at 100 with beats at 104, 109 and 190 gives the gaps 0, 4, 5 and 81, so the
    // longest is 81. The answer has nothing before it and counts as 0.
    const sinceAnswer = [answerAt, ...beats.filter((beat) => beat > answerAt)];
    const gaps = sinceAnswer.map((beat, at) => beat - (sinceAnswer[at - 1] ?? beat));

    const start = performance.now();
    // Trees are compared by identity: a new object counts even if its content is equal.
    const newTree = when(({ menuState }) => menuState.uiFilteredMenu !== uiFilteredMenu);
    store.dispatch({ type: 'MENU_HAS_ZERO_PRICE_ITEM_ACTION' });
    const again = (await newTree) - start;
    return { toTree: treeAt - answerAt, longestTask: Math.max(...gaps), again };
  }, BIG_MENU_STORE_ID);

async function run() {
  await using app = await openApp();
  await app.page.getByRole('heading').first().waitFor();
  await app.page.waitForLoadState('networkidle');
  await slowDown(app.page);
  return await loadMenu(app.page);
}

const measure: Measure = async () => {
  const runs: Awaited<ReturnType<typeof run>>[] = [];
  while (runs.length < RUNS) runs.push(await run());
  const figure = (name: string, key: keyof (typeof runs)[number], limit: number) => ({
    name: `${name}, processor slowed ${SLOWER} times`,
    value: median(runs.map((one) => one[key])),
    unit: 'ms',
    limit,
  });
  return [
    figure('A menu of 1,500 items from answer to filtered tree', 'toTree', 400),
    figure('Longest task until its 3,000 add-ons are stored', 'longestTask', 100),
    figure('Filtering it again', 'again', 60),
  ];
};

export default measure;

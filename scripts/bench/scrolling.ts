import { openApp } from '../../e2e/openApp.ts';
import type { Figure, Measure } from '../tools/figures.ts';
import { readPage } from '../tools/frames.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const STEP = 100;
const STEP_MS = 30;
const STEPS = 150;

const LISTS = [
  {
    name: '2,000 takeaways',
    path: '/location/city/MX11AA',
    row: '[data-testid$="takeaway_detailed_press"]',
  },
  {
    name: 'the menu of 1,500 items',
    path: '/york/carriage-works-food-hall/ordernow',
    row: '[data-testid^="AK_menu_screen_category"], [data-testid^="AK_item_title_wrapper_"]',
  },
] as const;

async function longestTask({ path, row }: (typeof LISTS)[number], platformWord: 'android' | 'web') {
  await using app = await openApp({ platformWord, path });
  const { page } = app;
  await page.locator(row).first().waitFor();
  await readPage(page);
  await slowDown(page);
  // The browser tells of tasks over 50 ms.
  const tasks = await page.evaluateHandle(() => {
    const times: number[] = [];
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) times.push(duration);
    }).observe({ type: 'longtask' });
    return times;
  });
  await page.mouse.move(page.viewportSize()?.width === 390 ? 200 : 800, 500);
  for (let step = 0; step < STEPS; step++) {
    await page.mouse.wheel(0, STEP);
    await page.waitForTimeout(STEP_MS);
  }
  await page.waitForTimeout(500);
  return Math.max(0, ...(await tasks.jsonValue()));
}

const measure: Measure = async () => {
  const figures: Figure[] = [];
  for (const list of LISTS) {
    for (const [title, word] of [
      ['Phone', 'android'],
      ['Wide site', 'web'],
    ] as const) {
      figures.push({
        name: `${title}: longest task while scrolling ${list.name}, processor slowed ${SLOWER} times`,
        value: await longestTask(list, word),
        unit: 'ms',
        limit: 100,
      });
    }
  }
  return figures;
};

export default measure;

import { openApp } from '../../e2e/openApp.ts';
import type { Measure } from '../tools/figures.ts';
import { readPage, timeToShow } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 3;
const ANSWER_MS = 100;
const MENU = '/york/smash-yard/ordernow';
const DISH = '[data-testid^="AK_item_title_wrapper_"], [data-testid="AK_menu_screen_category"]';
const ABOUT = '[data-testid="AK_takeaway_information_about_heading"]';

async function timeToOpen(platformWord: 'android' | 'web') {
  await using app = await openApp({ platformWord, path: MENU, faults: [{ delayMs: ANSWER_MS }] });
  const { page } = app;
  await page.locator(DISH).first().waitFor();
  await readPage(page);
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const about = page.getByRole(platformWord === 'web' ? 'link' : 'button', { name: 'About' });
  return await timeToShow(page, () => about.first().click(), ABOUT);
}

const measure: Measure = async () => {
  const opening = async (name: string, word: 'android' | 'web') => ({
    name: `${name}: press in a menu to the takeaway's page, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, () => timeToOpen(word)),
    unit: 'ms' as const,
    limit: 300,
  });
  return [await opening('Phone', 'android'), await opening('Wide site', 'web')];
};

export default measure;

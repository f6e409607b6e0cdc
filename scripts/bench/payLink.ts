import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import type { Measure } from '../tools/figures.ts';
import { readPage } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;
const ANSWER_MS = 100;
const LINK = 'https://pay.yumvia.test/mine';
const PAY_BUTTON = '[data-testid="AK_universal_pbl_screen_bottom_button_view_id"] [role=button]';

/** Runs in the page: from the moment when another app hands over the link. */
const timeToButton = ([link, button]: readonly [string, string]) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    const look = () => {
      if (document.querySelector(button)?.checkVisibility())
        scheduler.postTask(() => resolve(performance.now() - start), { priority: 'user-blocking' });
      else requestAnimationFrame(look);
    };
    window.postMessage({ link });
    look();
  });

async function follow() {
  await using app = await openApp({ signedIn: DEMO_EMAIL });
  const { page, service } = app;
  await page.getByRole('heading').first().waitFor();
  await page.waitForLoadState('networkidle');
  await readPage(page);
  service.local.setFault({ delayMs: ANSWER_MS });
  await slowDown(page);
  return await page.evaluate(timeToButton, [LINK, PAY_BUTTON] as const);
}

const measure: Measure = async () => [
  {
    name: `A pay link to its pay button, each answer ${ANSWER_MS} ms, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, follow),
    unit: 'ms',
    limit: 1500,
  },
];

export default measure;

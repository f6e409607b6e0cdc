import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../service/data/people.ts';
import type { Measure } from '../tools/figures.ts';
import { timeToNext } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 3;
const ANSWER_MS = 100;

/** Somebody opens his saved cards, and has to sign in first. */
async function signIn() {
  await using app = await openApp({
    platformWord: 'ios',
    path: '/account',
    faults: [{ delayMs: ANSWER_MS }],
  });
  const { page } = app;
  await page.getByText('Saved cards').click();
  await page.getByRole('dialog').getByText('Sign in', { exact: true }).click();
  await page.getByText('Sign in with your password').click();
  await page.getByLabel('Email', { exact: true }).fill(DEMO_EMAIL);
  await page.getByLabel('Password', { exact: true }).fill(DEMO_PASSWORD);
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const button = page
    .getByRole('button', { name: /^sign in$/i })
    .filter({ visible: true })
    .last();
  return await timeToNext(button, 'Saved cards');
}

const measure: Measure = async () => [
  {
    name: `A press on sign-in to the screen that asked for it, answers taking ${ANSWER_MS} ms, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, signIn),
    unit: 'ms',
    limit: 1500,
  },
];

export default measure;

import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { storeOf } from '../../e2e/storeOf.ts';
import { DEMO_EMAIL, DEMO_ID } from '../../service/data/people.ts';
import { watchRows } from '../tools/drawnRows.ts';
import type { Measure } from '../tools/figures.ts';

const ROWS = 500;
const TURNS = 100;
const ROW = '[data-testid="AK_Wallet_wallet_list_item"]';
/** The newest row. */
const REFUND = { orderId: ROWS, amount: '5.00' };

async function loadAll(page: Page) {
  await page.locator(ROW).first().waitFor();
  const store = await storeOf(page);
  const isWhole = () => store.evaluate((app) => !app.getState().walletState.has_more);
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < TURNS && !(await isWhole()); turn++) {
    await page.mouse.wheel(0, 30_000);
    await page.waitForTimeout(300);
  }
  if (!(await isWhole())) throw new Error('The list has stopped growing');
  while ((await page.getByText(`order ${ROWS}`).count()) === 0) {
    await page.mouse.wheel(0, -30_000);
    await page.waitForTimeout(300);
  }
  await page.waitForTimeout(1000);
  return store;
}

const measure: Measure = async () => {
  await using app = await openApp({ path: '/notifications', signedIn: DEMO_EMAIL });
  const { page, service } = app;
  for (let orderId = 1; orderId <= ROWS; orderId++) {
    const refund = { type: 'wallet_refund', amount: orderId, name: 'Tavola' } as const;
    service.backEnd.wallets.add(DEMO_ID, { ...refund, orderId, withdrawal: '1' });
  }
  await page.goto(new URL('/wallet', page.url()).href);
  const store = await loadAll(page);

  const countScrolled = await watchRows(page, ROW, { onlyUnchanged: true });
  for (const distance of [200, 400, -600]) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(500);
  }
  const scrolled = await countScrolled();

  // So the list asks twice whether the money has moved: not yet, and then it has.
  service.local.setFault({ mode: 'normal', path: 'withdrawal', delayMs: 7000 });
  await store.evaluate(
    (running, transactionDetails) =>
      running.dispatch({ type: 'post_wallet_widthrawal', transactionDetails }),
    { ...REFUND, transactionType: 'wallet_refund' },
  );
  await page.getByText('Transferred').first().waitFor();
  const countPolled = await watchRows(page, ROW, { onlyUnchanged: true });
  await page.waitForTimeout(12_000);
  const polled = await countPolled();
  if (service.backEnd.ledger.transfers().length !== 1) throw new Error('No money has moved');

  const figure = (what: string, value: number) => ({
    name: `Unchanged rows of ${ROWS} in the wallet that ${what} draws again`,
    value,
    unit: '',
    limit: 0,
  });
  return [figure('scrolling', scrolled), figure('a poll', polled)];
};

export default measure;

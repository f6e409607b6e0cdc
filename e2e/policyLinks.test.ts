/*
 * Checks where links lead: within a policy's text, out of it, and from the support page to the
 * help centre. The first test puts a text of its own into the service's policies and follows its
 * links on two sites. The second presses the same help button twice, once with tabs and once with
 * a `window.open` that yields none. Wherever a new tab is expected, the wait for it starts before
 * the press, as the event could otherwise pass unheard.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { POLICIES } from '../service/data/policies.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

/**
 * The eighty paragraphs keep the two ends from fitting in one window, so that seeing the link at
 * the other end proves a jump. The link back names the page as well as the place, the first one
 * only the place.
 */
const TEXT = `<p><a href="#cookies">To the cookies</a> <a name="start"></a>
  <a href="https://outside.test/" target="_blank" rel="nofollow">An outside page</a>
  <a href="/support" target="_blank">Support, beside this</a></p>
  ${'<p>Our rules</p>'.repeat(80)}
  <h2 id="cookies">What a cookie is</h2> <a href="/privacy#start">To the start</a>`;

test('on every site a policy’s links lead to their places in it, and others to a tab of their own', async () => {
  // Changes the shared objects in place, before an app opens, and nothing puts the old texts back.
  // A test added below would read this text too.
  for (const policy of Object.values(POLICIES).flat()) Object.assign(policy, { description: TEXT });
  for (const flavour of ['market', 'customer'] as const) {
    await using app = await openApp({ flavour, platformWord: 'web', path: '/privacy' });
    const { page } = app;
    const link = (name: string) => page.getByRole('link', { name });
    const isSeen = (name: string) =>
      eventually(async () => {
        // The box is measured from the top of the window, so a link at y = 900 is in the page but
        // not seen. A link that isn't shown has no box at all.
        const box = await link(name).boundingBox();
        assert.ok(box && box.y >= 0 && box.y < 800, `${flavour}: ${name}`);
      });
    await isSeen('To the cookies');
    const length = await page.evaluate(() => history.length);
    await link('To the cookies').click();
    await isSeen('To the start');
    assert.equal(new URL(page.url()).hash, '#cookies');
    await link('To the start').click();
    await isSeen('To the cookies');
    // Both jumps must replace the entry in the history rather than add one, so that a single
    // "back" still leaves the policy.
    assert.equal(await page.evaluate(() => history.length), length);

    const outside = link('An outside page');
    assert.equal(await outside.getAttribute('target'), '_blank');
    // The text says only "nofollow"; `noopener` has to be added without losing what stood there.
    assert.equal(await outside.getAttribute('rel'), 'nofollow noopener');
    const opens = page.context().waitForEvent('page');
    await link('Support, beside this').click();
    await (await opens).waitForURL('**/support');
    // The page that held the link must stay where it was.
    assert.equal(new URL(page.url()).pathname, '/privacy');
  }
});

test('help opens in a tab that can’t reach back, or in place of the page where a browser has no tabs', async () => {
  await using app = await openApp({
    platformWord: 'web',
    width: 390,
    height: 844,
    path: '/support',
  });
  const { page } = app;
  const press = () => page.getByText('Help centre').filter({ visible: true }).last().click();
  const opens = page.context().waitForEvent('page');
  await press();
  const tab = await opens;
  await tab.waitForURL('**/help.yumvia.test/**');
  // Without an opener, the help page has no handle on the tab it came from.
  assert.equal(await tab.evaluate(() => window.opener), null);
  assert.equal(new URL(page.url()).pathname, '/support');

  // Right after the first press a second one would count as a slip.
  await page.reload();
  // Stands in for a browser without tabs, where `window.open` yields null. It has to follow the
  // reload, which would wipe it out.
  await page.evaluate(() => {
    window.open = () => null;
  });
  await press();
  await page.waitForURL('**/help.yumvia.test/**');
});

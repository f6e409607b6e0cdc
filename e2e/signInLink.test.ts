import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

test('a phone signs in by itself when its mailed link is opened on the site', async () => {
  await using app = await openApp({ platformWord: 'ios', path: '/signin-with-email' });
  const { page, service } = app;
  const sent = page.waitForResponse((answer) => answer.url().includes('/onelink/link'));
  await page.getByRole('textbox').fill(DEMO_EMAIL);
  await page.keyboard.press('Enter');
  await page.getByText(DEMO_EMAIL).waitFor();
  await sent;

  const [mail] = service.backEnd.inbox.all();
  assert(mail?.kind === 'mail');
  const profile = page.waitForResponse((answer) => answer.url().includes('/consumer/profile'));
  const browser = page.context().browser();
  const site = await browser?.newPage();
  const { port } = new URL(page.url());
  await site?.goto(`http://market-site.app.localhost:${port}${mail.path}`);
  assert((await profile).ok());
  await page.getByText(DEMO_EMAIL).waitFor({ state: 'detached' });
  await site?.close();
});

/** As when another tab lies over it, which a browser without windows doesn’t tell. */
const show = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('a tab that waits for its mailed link has no second code texted', async () => {
  await using app = await openApp({
    platformWord: 'web',
    path: '/signin-with-email',
    settings: { 'gates.magic_link.magic_link_configs.magic_link_polling_gap': 0.1 },
  });
  const { page, service } = app;
  const messages = () => service.backEnd.inbox.all();
  await page.getByRole('textbox').fill('mobile@yumvia.test');
  await page.keyboard.press('Enter');
  const asked = page.waitForRequest(/onelink\/info/);
  await page.getByText('mobile@yumvia.test').waitFor();
  await asked;
  await show(page, 'hidden');

  const [mail] = messages();
  assert(mail?.kind === 'mail');
  const tab = await page.context().newPage();
  await tab.goto(new URL(mail.path ?? '', page.url()).href);
  await tab.getByText('We’ve texted you a code').waitFor();
  const [text] = messages();
  assert(text?.kind === 'sms');
  const proved = tab.waitForResponse(/otp\/verify/);
  await tab.getByRole('dialog').getByRole('textbox').fill(text.code);
  assert((await proved).ok());

  await show(page, 'visible');
  const store = await storeOf(page);
  await eventually(async () =>
    assert(await store.evaluate((held) => held.getState().authState.isAuthenticated)),
  );
  assert.deepEqual(messages(), [text, mail]);
});

test('a call that follows another at once gets a check of its own', async () => {
  await using app = await openApp({ platformWord: 'ios', path: '/signin-with-email' });
  const { page, service } = app;
  await page.getByRole('textbox').waitFor();
  const store = await storeOf(page);
  await store.evaluate(({ dispatch, getState, subscribe }, email_id) => {
    const ask = () =>
      dispatch({
        type: 'initiate_recaptcha_token',
        reCaptchaTypeOfApi: 'EMAIL',
        reCaptchaParams: { email_id },
      });
    ask();
    const stop = subscribe(() => {
      if (getState().reCaptchaState.reCaptchaTypeOfApi) return;
      stop();
      queueMicrotask(ask);
    });
  }, DEMO_EMAIL);
  await eventually(async () => assert.equal(service.local.requests('v2/lookup/email').length, 2));
});

import assert from 'node:assert/strict';
import { after, test } from 'node:test';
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

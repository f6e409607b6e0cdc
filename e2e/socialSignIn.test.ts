import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

const provider = (page: Page, name: string) =>
  page.getByRole('button', { name: `Continue with ${name}` });

/** Begin to wait before the press that signs in. */
const profileOf = (page: Page) =>
  page.waitForResponse((answer) => answer.url().includes('/consumer/profile') && answer.ok());

test('a phone signs in by a provider’s sheet, after one that was cancelled', async () => {
  await using app = await openApp({ platformWord: 'ios', path: '/social-login' });
  const { page } = app;
  const sheet = page.frameLocator('dialog iframe');
  await provider(page, 'Apple').click();
  await sheet.getByText('Cancel').click();
  await provider(page, 'Facebook').click();
  const profile = profileOf(page);
  await sheet.getByText('facebook@yumvia.test').click();
  await profile;
  await provider(page, 'Facebook').waitFor({ state: 'detached' });
});

test('the site signs in on a provider’s page, and comes back from a refused token too', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/social-login' });
  const { page } = app;
  await provider(page, 'Google').click();
  await page.getByText('Fail').click();
  await provider(page, 'Apple').click();
  const profile = profileOf(page);
  await page.getByText('apple@yumvia.test').click();
  await profile;
});

test('whoever goes back from the terms can sign in again', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/social-login' });
  const { page } = app;
  await provider(page, 'Google').click();
  await page.getByText('has none yet').click();
  await page.waitForURL(/agreement/);
  await page.goBack();
  await provider(page, 'Google').click();
  await page.getByText('Cancel').waitFor();
});

test('Google’s prompt signs in on the site', async () => {
  const settings = { 'gates.google_one_tap.enable': true };
  await using app = await openApp({ platformWord: 'web', path: '/social-login', settings });
  const profile = profileOf(app.page);
  const prompt = app.page.frameLocator('iframe[title="Sign in with Google"]');
  await prompt.getByText('google@yumvia.test').click();
  await profile;
});

test('a call waits until a person has answered the challenge', async () => {
  await using app = await openApp({ platformWord: 'ios', path: '/social-login' });
  const { page, service } = app;
  service.backEnd.captcha.choose('challenge');
  await provider(page, 'Apple').waitFor();
  await (await storeOf(page)).evaluate((store) => {
    store.dispatch({
      type: 'initiate_recaptcha_token',
      reCaptchaTypeOfApi: 'EMAIL',
      reCaptchaParams: { email_id: 'demo@yumvia.test' },
    });
  });
  const answered = page.waitForResponse((response) => response.url().includes('/lookup/email'));
  const pass = page.frameLocator('iframe[src*=recaptcha]').getByText('Pass', { exact: true });
  await pass.waitFor();
  assert.deepEqual(service.local.requests('lookup/email'), []);
  await pass.click();
  assert.equal((await answered).status(), 200);
});

import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

const termsOf = (page: Page) => page.getByText('How may we contact you?');

async function askToSignIn(page: Page) {
  await page.getByRole('textbox', { name: 'Email' }).fill('no-consent@yumvia.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('Dinner4Two');
  await page.keyboard.press('Enter');
}

async function signIn(page: Page) {
  await askToSignIn(page);
  await termsOf(page).waitFor();
}

const holdsAccount = async (page: Page) =>
  (await storeOf(page)).evaluate((store) => {
    const { authState, userSessionState } = store.getState();
    return Boolean(authState.profileResponseWithoutConsent && userSessionState.refresh_token);
  });

const isForgotten = (page: Page) =>
  eventually(async () => assert.equal(await holdsAccount(page), false));

test('who turns away before the terms have loaded goes on as nobody', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/login' });
  const { page } = app;
  await page.route('**/Agreement-*', () => {});
  await askToSignIn(page);
  await page.waitForURL('**/agreement');
  assert.ok(await holdsAccount(page));
  await page.goBack();
  await page.getByRole('textbox', { name: 'Email' }).waitFor();
  await isForgotten(page);
});

test('who turns away from the terms goes on as nobody, and who agrees is signed in', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/login' });
  const { page, service } = app;
  await signIn(page);
  await page.getByRole('link', { name: 'Terms of use' }).click();
  await termsOf(page).waitFor({ state: 'hidden' });
  await page.goBack();
  await termsOf(page).waitFor();
  assert.ok(await holdsAccount(page), 'who only reads the terms may still agree');
  await page.goBack();
  await termsOf(page).waitFor({ state: 'detached' });
  await isForgotten(page);

  // The next visit begins elsewhere.
  await signIn(page);
  await page.goto(new URL('/login', page.url()).href);
  await page.getByRole('textbox', { name: 'Email' }).waitFor();
  await isForgotten(page);

  await signIn(page);
  const profile = page.waitForResponse((answer) => answer.url().includes('/consumer/profile'));
  await page.getByRole('button', { name: 'Agree' }).click();
  assert.equal((await profile).status(), 200);
  assert.equal(service.backEnd.people.byEmail('no-consent@yumvia.test')?.consent, true);
});

import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import type { AppAction } from '#/App/allActions';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

const SITE = { platformWord: 'web', signedIn: DEMO_EMAIL } as const;
const CART: AppAction = { type: 'update_basket_id', basketID: 'B7' };

async function tabOf(page: Page) {
  await page.getByRole('heading').first().waitFor();
  const store = await storeOf(page);
  // In its first second a start writes older records anew, and another tab's basket would win over that.
  await store.evaluate((held) => held.persistor?.flush());
  return {
    page,
    state: () => store.evaluate((held) => JSON.parse(JSON.stringify(held.getState()))),
    dispatch: (action: AppAction) =>
      store.evaluate((held, given) => void held.dispatch(given as never), action as object),
    written: () => store.evaluate((held) => held.persistor?.flush()),
    /** Until the page is left: the browser then drops the writes that wait, as a busy one does by chance. */
    keepDatabaseBusy: () =>
      page.evaluate(async () => {
        const opening = indexedDB.open('app');
        await new Promise((resolve) => opening.addEventListener('success', resolve));
        const texts = opening.result.transaction('texts', 'readwrite').objectStore('texts');
        const readOn = () => texts.get('none').addEventListener('success', readOn);
        readOn();
      }),
  };
}

async function tabBeside(first: Page) {
  const page = await first.context().newPage();
  await page.goto(first.url());
  return tabOf(page);
}

test('a tab keeps what another has stored, also with the change that it makes as it is left', async () => {
  await using app = await openApp(SITE);
  const one = await tabOf(app.page);
  const other = await tabBeside(one.page);
  await one.dispatch(CART);
  await one.written();
  await other.dispatch({ type: 'set_legal_age_consent', value: true });
  await other.written();
  await other.keepDatabaseBusy();
  await other.dispatch({ type: 'update_referral_code', referralCode: 'FRIEND' });
  await other.page.reload();

  const { basketState, profileState } = await (await tabOf(other.page)).state();
  assert.equal(basketState.createBasketResponse?.resource_id, 'B7');
  assert.equal(basketState.legalAgeConsent, true);
  assert.equal(profileState.referralCode, 'FRIEND');
  assert.deepEqual(app.complaints, []);
});

test('tabs that renew their session at the same time both stay signed in', async () => {
  await using app = await openApp(SITE);
  const one = await tabOf(app.page);
  const tabs = [one, await tabBeside(one.page)];
  const { refresh_token } = (await one.state()).userSessionState;
  app.service.local.setFault({ path: 'oauth/token/refresh', delayMs: 300 });
  app.service.backEnd.sessions.expireAccess();

  const renew = async ({ page, dispatch }: typeof one) => {
    const renewal = page.waitForResponse(/oauth\/token\/refresh/);
    await dispatch({ type: 'get_policy_lookup' });
    return (await renewal).status();
  };
  assert.deepEqual(await Promise.all(tabs.map(renew)), [200, 200]);
  const { userSessionState } = await (await tabBeside(one.page)).state();
  assert.equal(userSessionState.isUserLoginSuccess, true);
  assert.notEqual(userSessionState.refresh_token, refresh_token);
});

test('a sign-out in one tab outlasts what the other writes next', async () => {
  await using app = await openApp(SITE);
  const one = await tabOf(app.page);
  const other = await tabBeside(one.page);
  await one.dispatch({ type: 'initiate_logout_action' });
  await one.written();
  const payload = { access_token: 'renewed-meanwhile', access_expires_in: 3600 };
  await other.dispatch({ type: 'session_reset_refresh_token_success', payload });
  await other.dispatch(CART);
  await other.written();

  const { userSessionState, profileState, basketState } = await (await tabBeside(one.page)).state();
  assert.equal(userSessionState.isUserLoginSuccess, false);
  assert.equal(profileState.profileResponse, null);
  assert.equal(basketState.createBasketResponse, null);
});

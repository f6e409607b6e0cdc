/*
 * Runs the loyalty points screen in a started app against its local service, once for each scheme
 * or account whose page differs. Signing in comes before the first drawing, and the drawing
 * function that is handed back can be used again on the same app, so a later page starts from the
 * store that an earlier one filled. Faults are set on the local service between the steps, and the
 * checks read the texts of the page, the requests that were made or the store.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';

async function openPage(launch: Launch, email?: string) {
  const app = await startApp(launch);
  await app.signIn(email);
  // Loaded only after the app has started and the customer has signed in, so the screen's modules
  // first run in that app.
  const { default: Screen } = await import('./Screens/LoyaltyPointDecideScreen');
  const route = { key: 'points', name: 'loyalty_points', params: undefined } as const;
  const draw = async () => {
    const page = await drawInApp(app, <Screen navigation={inFront} route={route} />);
    // Time passes inside act, so the state changes that answers cause are drawn before the texts
    // are read.
    const wait = () => page.act(() => app.pass(5000));
    await wait();
    return { ...page, wait, says: () => textsOf(page.toJSON()) };
  };
  return { app, draw };
}

it('shows the newer scheme after the points have moved to it, and keeps it when a load fails', async () => {
  const { app, draw } = await openPage({
    flavour: 'customer',
    settings: { 'takeaways.tavola.ADVANCED_LOYALTY_SCHEME': 'ENABLED' },
  });
  await showTakeaway(app, CUSTOMER_STORE_ID);
  const { says } = await draw();
  expect(app.service.local.requests('/transfer')).toHaveLength(1);
  const shown = ['350', 'GOLD level', '700 points earned'];
  expect(says()).toEqual(expect.arrayContaining(shown));
  const { tiers } = app.store.getState().basketState.loyaltyPointsAdditionalData;
  expect(tiers?.map(({ tierBonuses }) => tierBonuses?.length)).toEqual([1, 2, 3, 2]);

  // From here on answers are lost. The second page must show the same figures from what the first
  // one left behind.
  app.service.local.setFault({ mode: 'lost' });
  expect((await draw()).says()).toEqual(expect.arrayContaining(shown));
});

it('shows the older scheme’s points, and why they can’t be used', async () => {
  const reason = 'No points this week';
  const { app, draw } = await openPage({
    flavour: 'customer',
    settings: { 'takeaways.tavola.loyalty_status_message': reason },
  });
  const page = await draw();
  expect(page.says()).not.toContain(reason);
  // A page that was opened by its address is there before its takeaway.
  await page.act(() => showTakeaway(app, CUSTOMER_STORE_ID));
  expect(page.says()).toEqual(expect.arrayContaining([reason, '350', '£25.82']));
  expect(app.service.local.requests('/configurations')).toEqual([]);
});

it('has only figures for whom the scheme is off, on every tab', async () => {
  const { draw } = await openPage({ flavour: 'market' }, 'no-points@yumvia.test');
  const page = await draw();
  for (const name of [enGb.REWARDS, enGb.HISTORY]) {
    page.fireEvent.press(page.getByRole('tab', { name }));
    expect(page.says()).toContain(enGb.LIFETIME_ACTIVITY);
    expect(page.says()).not.toContain(enGb.RECENT_TRANSACTION);
  }
});

it('asks for another try, and shows no zeros, when nothing came', async () => {
  const { app, draw } = await openPage({ flavour: 'market' }, 'points@yumvia.test');
  // The error takes 6000 and drawing passes only 5000, so it is the further wait, up to 10000,
  // that reaches it.
  app.service.local.setFault({ path: 'loyalty', mode: 'error', delayMs: 6000 });
  const page = await draw();
  await page.wait();
  expect(page.says()).toContain(enGb.TRY_AGAIN);
  // The texts are a list, so this refuses a text that is exactly "0", not one such as "10".
  expect(page.says()).not.toContain('0');
  app.service.local.setFault({ mode: 'normal' });
  page.fireEvent.press(page.getByRole('button', { name: enGb.TRY_AGAIN }));
  await page.wait();
  expect(page.says()).toContain('749');
});

/*
 * Runs the whole app against a local service to test who may see a menu, how access is requested,
 * how a web address finds its takeaway and whose offers are kept. Faults set on the service make
 * single calls fail, come late or answer differently. Several tests depend on how often a fault
 * applies, so the order of the calls matters.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { loadMenu, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../service/data/people';
import { APPROVAL_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import {
  checkMenuRestriction,
  getSubCatFormMenuAction,
  makePostMenuRestrictionCall,
  resetMenuResponseAction,
} from './MenuActions';

const CANTEEN = { store_id: APPROVAL_STORE_ID };
const menuOf = (app: App) => app.store.getState().menuState;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

async function launch() {
  const app = await startApp();
  app.store.dispatch(appInitialSetupAction());
  // `maySeeMenu` lets unlisted takeaways through, so a menu opened before this list has come would
  // not be held back.
  await app.until((state) => state.appConfiguratorState.show_approval_list_for_stores?.length);
  await app.pass(5000);
  return app;
}

it('a menu for approved customers stays closed until the takeaway says so', async () => {
  const app = await launch();
  const closed = { isMenuRestriction: true, menuResponse: null };
  expect(await openMenu(app, APPROVAL_STORE_ID)).toMatchObject(closed);
  expect(app.opened()).toContain('social_login_modal');
  // A closed menu is no failed load, and must not look like one.
  expect(app.store.getState().uiState.menuUIState).not.toBe(UI_STATE_TYPES.FAILURE);

  await app.signIn();
  app.service.backEnd.menuAccess.approve(DEMO_EMAIL, APPROVAL_STORE_ID);
  // The customer is approved by now, but the first check is lost. The menu has to stay closed, and
  // may not even be asked for.
  app.service.local.setFault({ mode: 'away', path: 'customer-approval', times: 1 });
  expect(await loadMenu(app)).toMatchObject(closed);
  expect(app.service.local.requests('/menu')).toEqual([]);

  // The fault was for one call, so this check gets through and the menu opens.
  expect(await loadMenu(app)).toMatchObject({
    isMenuRestriction: false,
    menuResponse: expect.any(Array),
  });
  app.service.local.setFault({
    mode: 'error',
    status: 400,
    message: 'Not now.',
    path: 'customer-approval',
  });
  app.store.dispatch(checkMenuRestriction(CANTEEN));
  // The restriction was false a moment ago; the refused check has to set it again and show the
  // service's message.
  await app.until(({ menuState }) => menuState.isMenuRestriction);
  expect(app.banners).toEqual(['Not now.']);
});

it('a request for access tells when it fails or was made before; leaving forgets that', async () => {
  const app = await launch();
  await app.signIn();
  await openMenu(app, APPROVAL_STORE_ID);
  const onFailure = jest.fn();
  // Gives running totals, not what one request caused: a second [1, 1, false] means no new failure
  // and no new banner.
  async function ask() {
    app.store.dispatch(makePostMenuRestrictionCall(CANTEEN, onFailure));
    await app.pass(1000);
    return [onFailure.mock.calls.length, app.banners.length, menuOf(app).isAlreadyRequested];
  }

  app.service.local.setFault({ mode: 'garbled', path: 'customer-approval', times: 1 });
  // An unreadable answer counts as failed. The next request is accepted, and the third is told
  // that one was made before.
  expect(await ask()).toEqual([1, 1, false]);
  expect(await ask()).toEqual([1, 1, false]);
  expect(await ask()).toEqual([1, 1, true]);
  app.store.dispatch(resetMenuResponseAction());
  expect(menuOf(app)).toMatchObject({ isMenuRestriction: null, isAlreadyRequested: false });
});

it('a web address leads to its takeaway’s menu', async () => {
  const app = await launch();
  await openMenu(app, V3_STORE_ID);
  const { town, slug_name } = app.store.getState().appState.storeConfigResponse ?? {};
  // Another takeaway is opened in between, so that only the address can lead back to the first.
  await openMenu(app, APPROVAL_STORE_ID);
  app.store.dispatch(getSubCatFormMenuAction({ town, slug_name }));
  await app.until(({ menuState }) => menuState.uiFilteredMenu);
  expect(app.store.getState().appState.storeConfigResponse?.id).toBe(V3_STORE_ID);
});

it('the offers are those of the takeaway that was opened last, and none after a failure', async () => {
  const app = await startApp();
  const { getAdvanceDiscount } = await import('./Workers/getAdvanceDiscount');
  const answer = (storeId: number, delayMs: number) =>
    app.service.local.setFault({
      mode: 'replaced',
      path: `${storeId}/advanced`,
      delayMs,
      body: { advanced_discounts: [{ value: storeId }] },
    });
  // The first takeaway answers after 500 ms, the second after 100. The late answer of the first
  // must not replace the newer offers.
  answer(1, 500);
  answer(2, 100);
  for (const storeId of [1, 2]) app.begin(getAdvanceDiscount, { storeId });
  await app.pass(2000);
  expect(menuOf(app).advanced_discounts).toEqual([{ value: 2 }]);
  // The offers of takeaway 2 must go, though nothing new has come to replace them.
  await app.run(getAdvanceDiscount, { storeId: 3 });
  expect(menuOf(app).advanced_discounts).toEqual([]);
});

/*
 * Checks that makeStoreConfigCall returns the takeaway it fetched but doesn't keep it once another
 * is being opened or shown. Each row acts while the request is under way and names the id that
 * state should hold afterwards.
 */
import { storeConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import { finish } from '#/testing/clock';
import { type App, startApp } from '#/testing/startApp';

const TAVOLA = 817431;
const OTHER = 5;

async function name(app: App, storeID: number) {
  const { updateStoreID } = await import('#/YumviaApp/TakeawayListModule/Workers/updateStoreID');
  await app.run(updateStoreID, { storeID });
}

it.each<[string, (app: App) => unknown, number | undefined]>([
  ['nothing happens', () => {}, TAVOLA],
  ['another is being opened', (app) => name(app, OTHER), undefined],
  [
    'another is shown',
    (app) => app.store.dispatch(storeConfigResponseAction({ id: OTHER })),
    OTHER,
  ],
])('a late refresh replaces no other takeaway: %s meanwhile', async (_, act, kept) => {
  const app = await startApp();
  const { makeStoreConfigCall } = await import('./makeStoreConfigCall');
  await name(app, TAVOLA);
  app.service.local.setFault({ path: '/consumer/store', delayMs: 500 });
  const refresh = app.begin(makeStoreConfigCall);
  // Only 100 of the 500 ms go by, so act falls between the two reads of the takeaway ids in
  // makeStoreConfigCall.
  await app.pass(100);
  await act(app);
  expect(await finish(refresh.toPromise())).toMatchObject({ id: TAVOLA });
  expect(app.store.getState().appState.storeConfigResponse?.id).toBe(kept);
});

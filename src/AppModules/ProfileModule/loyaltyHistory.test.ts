/*
 * Checks how the history of loyalty transactions grows page by page and when it starts over. The
 * collector's points come from the test service, and every ask returns the number of entries then
 * held.
 */
import { type App, startApp } from '#/testing/startApp';
import { fetchLoyaltyPointsAction, getLoyaltyTransactions } from './ProfileActions';

const history = ({ store }: App) => store.getState().profileState;
const asked = (app: App) => app.service.local.requests('/transactions').length;

async function collector() {
  const app = await startApp({ flavour: 'market' });
  await app.signIn('points@yumvia.test');
  const ask = async (refresh: boolean) => {
    app.store.dispatch(getLoyaltyTransactions(refresh));
    await app.pass(1000);
    return history(app).loyaltyTransactionData.length;
  };
  return { app, ask };
}

// Refreshing twice gives the first 30 entries both times. Going on then adds 30 and the last 15,
// which makes 60 and 75.
it('continues the history at its end only, and begins it anew for all others', async () => {
  const { app, ask } = await collector();
  expect([await ask(true), await ask(true), await ask(false), await ask(false)]).toEqual([
    30, 30, 60, 75,
  ]);
  await ask(true);
  app.store.dispatch(fetchLoyaltyPointsAction());
  await app.pass(2000);
  expect(history(app).loyaltyTransactionData).toHaveLength(30);
  expect(app.store.getState().basketState.loyaltyMigrationLoaderObj).toBe(false);
});

it('keeps what it has, and isn’t loading for ever, when a page can’t be had', async () => {
  const { app, ask } = await collector();
  await ask(true);
  app.service.local.setFault({ path: '/transactions', mode: 'lost' });
  // The lost page must neither empty the list nor leave its loader on.
  expect(await ask(false)).toBe(30);
  expect(history(app).loyaltyTransactionLoader).toBe(false);
  app.service.local.setFault({ path: '/transactions', delayMs: 500 });
  const before = asked(app);
  app.store.dispatch(getLoyaltyTransactions());
  app.store.dispatch(fetchLoyaltyPointsAction());
  await app.pass(3000);
  // Both actions send their own request while the other is still open. The 30 entries show that
  // the two answers aren't added up to 60.
  expect(asked(app) - before).toBe(2);
  expect(history(app).loyaltyTransactionData).toHaveLength(30);
});

/*
 * Looks up a signed-in customer's loyalty points at one takeaway, and checks both what lands in
 * basketState and how many '/transfer' requests went out. The settings given at the start choose
 * between the two schemes. The lookup is reached in two ways: app.run calls the worker directly,
 * while a dispatched action goes through whatever listens in the store and needs time to pass.
 */
import { showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { lookupLoyaltyPointsAction } from './BasketCheckoutActions';

const state = (app: App) => app.store.getState().basketState;
const transfers = (app: App) => app.service.local.requests('/transfer').length;

async function atTakeaway(settings = {}) {
  const app = await startApp({ flavour: 'customer', settings });
  await app.signIn();
  await showTakeaway(app, CUSTOMER_STORE_ID);
  const { makeLookupLoyaltyPointsCall: lookUp } = await import(
    './Workers/makeLookupLoyaltyPointsCall'
  );
  return { app, lookUp };
}

it('reads the points of the older scheme', async () => {
  const { app, lookUp } = await atTakeaway();
  await app.run(lookUp);
  expect(state(app).lookupLoyaltyPointsResponse?.loyalty_point_available).toBe(350);
  expect(transfers(app)).toBe(0);
});

it('moves them to the newer scheme once a run, even if the service never says that it is done', async () => {
  const { app, lookUp } = await atTakeaway({
    'takeaways.tavola.ADVANCED_LOYALTY_SCHEME': 'ENABLED',
    'takeaways.tavola.ADVANCED_LOYALTY_SCHEME_FORCE_MIGRATION': 'ENABLED',
  });
  const runs = async (action?: ReturnType<typeof lookupLoyaltyPointsAction>) => {
    // Counting from the total beforehand leaves out the transfers of earlier runs in the same
    // test.
    const before = transfers(app);
    if (action) {
      app.store.dispatch(action);
      await app.pass(1000);
    } else await app.run(lookUp);
    return transfers(app) - before;
  };
  expect(await runs(lookupLoyaltyPointsAction())).toBe(1);
  expect(state(app)).toMatchObject({
    loyaltyPointDetails: { loyalty_point_available: 350, status: 'ENABLED' },
    loyaltyPointsAdditionalData: { points: { redeemAt: 100 } },
  });
  // They have moved; only a direct call moves them again.
  expect([await runs(lookupLoyaltyPointsAction()), await runs()]).toEqual([0, 1]);

  // The replaced answer says that the migration is not complete and gives 5 points. The dispatched
  // lookup therefore transfers again, where the one before it sent nothing, and the balance goes
  // from 350 to 5.
  const customerData = { customerId: 1, availablePoints: 5, isProfileMigrationCompleted: 0 };
  const body = { data: { customerData } };
  app.service.local.setFault({ path: '/configurations', mode: 'replaced', body });
  expect(await runs(lookupLoyaltyPointsAction())).toBe(1);
  expect(state(app).loyaltyPointDetails.loyalty_point_available).toBe(5);
});

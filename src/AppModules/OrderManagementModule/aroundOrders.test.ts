/*
 * Runs the order page's workers against the local service to check two things beside an order: a
 * guessed match score and the takeaways recommended in the order history. Each test signs in
 * afresh, dispatches actions, lets app time pass, and then reads the store, the banners and the
 * requests that were made.
 */
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { inTheUK } from '#/testing/links';
import { DINNER } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import {
  getTakeawayListByPostcodeAction,
  searchTakeawaysAction,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { POSTCODE } from '../../../service/data/samplePlaces';
import {
  makeOrderHistoryStoreRecomendationAction,
  updateMatchScoreAction,
} from './AroundOrderActions';

async function signedIn() {
  const app = inTheUK(await startApp());
  await app.load((await import('./OrderManagementSaga')).orderPageWorkers);
  await app.signIn();
  return app;
}

it('takes a guessed score once, and says when one is refused', async () => {
  const app = await signedIn();
  const guess = updateMatchScoreAction({
    match_id: 1,
    order_id: DINNER,
    team_a_score: 2,
    team_b_score: 1,
  });
  const { orderManagementState: before } = app.store.getState();
  // The fault answers one request with a body that reports a failure, so the guess after it gets
  // the ordinary answer.
  app.service.local.setFault({
    path: 'match/participant',
    mode: 'replaced',
    body: { outcome: 'failed' },
    times: 1,
  });
  app.store.dispatch(guess);
  await app.pass(2000);
  expect(app.banners).toHaveLength(1);
  expect(app.store.getState().orderManagementState.isMatchScoreUpdateSuccess).toBe(
    before.isMatchScoreUpdateSuccess,
  );

  // Two guesses in the same tick must end in one request. With the refused one before them that
  // makes two in all, and the banner count stays at one.
  app.store.dispatch(guess);
  app.store.dispatch(guess);
  await app.pass(2000);
  expect(app.store.getState().orderManagementState.isMatchScoreUpdateSuccess).toBe(true);
  expect(app.service.local.requests('match/participant')).toHaveLength(2);
  expect(app.banners).toHaveLength(1);
});

it('recommends the nearest takeaways, once it is known where the customer is', async () => {
  const app = await signedIn();
  const gate = { enable: true, storeCount: 3 };
  app.store.dispatch(
    countryBaseFeatureGateSuccessAction({ store_recommendation_order_history: gate }),
  );
  const recommend = async () => {
    app.store.dispatch(makeOrderHistoryStoreRecomendationAction());
    await app.pass(3000);
    return app.store.getState().takeawayListReducer.orderHistoryStoreRecommendationList;
  };
  // No postcode has been searched yet, so the list stays null and nothing is requested.
  expect(await recommend()).toBeNull();
  expect(app.service.local.requests('list/reorder')).toEqual([]);

  app.store.dispatch(getTakeawayListByPostcodeAction({ postCode: POSTCODE.york }));
  await app.pass(5000);
  const found = await recommend();
  // The gate's storeCount of 3 is why three towns come back.
  expect(found?.map(({ town }) => town)).toEqual(['York', 'York', 'York']);

  // A link to a list names a postcode, and no address.
  app.store.dispatch(searchTakeawaysAction({ postCode: POSTCODE.leeds }));
  await app.pass(5000);
  expect((await recommend())?.[0]?.town).toBe('Leeds');
});

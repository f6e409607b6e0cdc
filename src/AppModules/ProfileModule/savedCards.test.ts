/*
 * Checks the list of saved cards: when it is fetched, how odd answers are read and what a deletion
 * does. A deleted card leaves the store at once, before the service has answered. The answer then
 * decides whether it stays away or comes back, which is why the tests compare the ids right after
 * the dispatch and again later.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { updateUserSelectedCardId } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { type App, startApp } from '#/testing/startApp';
import { deleteCardDetailsAction, getCardDetailsAction } from './ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from './ProfileConstants';

/**
 * With its final slash this begins the path of a single card, while the list is asked for without
 * it.
 */
const CARD = 'consumer/payment/';
const ids = (app: App) =>
  app.store
    .getState()
    .profileState.savedCardDetails.map(({ id }) => Number(id))
    .sort();

async function withCards() {
  const app = await startApp();
  await app.signIn();
  app.store.dispatch(getCardDetailsAction('STRIPE'));
  await app.until(({ profileState }) => profileState.savedCardDetails.length > 0);
  // The provider in the request isn't the one given to the action, and a call without a screen
  // asks for the profile page.
  expect(app.service.local.requests('consumer/payment')[0]?.query).toMatchObject({
    provider: 'OPTOMANY',
    page: 'profile',
  });
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('looks for a new card among those that the checkout shows by then', async () => {
  const app = await withCards();
  app.store.dispatch(getCardDetailsAction('STRIPE', SAVED_CARD_FROM_SCREEN.PROFILE, true));
  app.store.dispatch(getCardDetailsAction('STRIPE', SAVED_CARD_FROM_SCREEN.CART));
  await app.pass(6000);
  const pages = app.service.local.requests('consumer/payment').map(({ query }) => query.page);
  // The first request comes from withCards. The look for a new card was started for the profile,
  // but it waits, and by then the cart is the latest screen, so it asks for that page too.
  expect(pages).toEqual(['profile', 'cart', 'cart']);
});

it('deletes several cards at once, and the basket forgets the one it had chosen', async () => {
  const app = await withCards();
  const [first = 0, second = 0, ...others] = ids(app);
  app.store.dispatch(updateUserSelectedCardId(first));
  // Only the first deletion is slow. After half a second both cards are gone from the list, but
  // just one banner has come; the other follows with the late answer.
  app.service.local.setFault({ delayMs: 1000, path: `${CARD}${first}` });
  app.store.dispatch(deleteCardDetailsAction(first));
  app.store.dispatch(deleteCardDetailsAction(second));
  await app.pass(500);
  expect([ids(app), app.banners]).toEqual([others, ['Card removed']]);
  await app.pass(2000);
  expect([ids(app), app.banners]).toEqual([others, ['Card removed', 'Card removed']]);
  expect(app.store.getState().basketState.user_selected_card_id).not.toBe(first);
});

// Without any list there are no cards, and a null entry is skipped while its neighbour stays. Both
// count as loaded.
it.each([
  ['null', null, []],
  ['a list with a gap', [null, { id: 7001 }], [7001]],
])('reads %s as the cards that there are', async (_, data, held) => {
  const app = await startApp();
  await app.signIn();
  app.service.local.setFault({ path: 'consumer/payment', mode: 'replaced', body: { data } });
  app.store.dispatch(getCardDetailsAction('STRIPE'));
  await app.pass(1000);
  expect([ids(app), app.store.getState().profileState.savedCardsLoad]).toEqual([held, 'DONE']);
});

// A refused or unsent deletion brings the card back. If only the answer is lost, the service may
// have deleted it, so its list decides, and here the card is gone.
it.each([
  ['refused', { mode: 'replaced', body: { outcome: 'failure' } }, true],
  ['not sent', { mode: 'away' }, true],
  ['not answered', { mode: 'lost' }, false],
] as const)('asks the service when a deletion is %s', async (_, fault, isKept) => {
  const app = await withCards();
  const before = ids(app);
  app.service.local.setFault({ ...fault, path: CARD });
  app.store.dispatch(deleteCardDetailsAction(before[0] ?? 0));
  expect(ids(app)).toEqual(before.slice(1));
  await app.pass(2000);
  expect(ids(app)).toEqual(isKept ? before : before.slice(1));
  expect(app.banners).toEqual([expect.stringMatching(isKept ? /connect/ : /removed/)]);
});

it('gives a card back to nobody who has signed out while it was deleted', async () => {
  const app = await withCards();
  app.service.local.setFault({ delayMs: 3000, path: CARD });
  app.store.dispatch(deleteCardDetailsAction(ids(app)[0] ?? 0));
  await app.pass(1000);
  // The sign-out falls between the request and its answer, which comes after 3 seconds. That
  // answer may neither restore a card nor show a banner.
  app.store.dispatch(onLogoutAction());
  await app.pass(5000);
  expect([ids(app), app.banners]).toEqual([[], []]);
});

/*
 * Walks between the home of a takeaway's own app and its page of all reviews, while the review
 * service is cut off and restored. Both screens share one list in the store, so the tests check
 * that a failed or filtered load on the page doesn't spoil the home. openHome starts the app and
 * hands back helpers over its screen, store and local service.
 */
import { dashboardSync } from '#/AppModules/HomeModule/HomeActions';
import { startApp } from '#/testing/startApp';
import { lookAround } from '#/testing/walks/lookAround';
import { giveItAPhone } from '#/testing/walks/phone';
import { visitOf } from '#/testing/walks/visits';
import { World } from '#/testing/walks/world';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';

const REVIEWS = 'consumer/reviews';

/** The first words of the home's reviews: their heading, its link, and the newest reviewer. */
const NEWEST = ['Customer reviews', 'View all', 'Grace'];

beforeEach(() => {
  for (const level of ['log', 'info', 'warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation();
});

/** The home of a takeaway's own app, from where somebody opens all reviews. */
async function openHome() {
  giveItAPhone();
  const app = await startApp({ flavour: 'customer' });
  const world = await World.enter(app, visitOf(5));
  await lookAround(world);
  // Takes three texts from the heading on. Without the check, an absent heading would give -1,
  // which slice counts from the end.
  const shown = () => {
    const texts = world.screen.texts();
    const from = texts.indexOf('Customer reviews');
    return from < 0 ? [] : texts.slice(from, from + 3);
  };
  expect(shown()).toEqual(NEWEST);
  return {
    world,
    shown,
    listed: () => app.store.getState().reviewState.reviewsList.map(({ name }) => name),
    setLine: (isThere: boolean) =>
      app.service.local.setFault({ path: REVIEWS, mode: isThere ? 'normal' : 'away' }),
    // Counts the requests so far, so a test compares it with an earlier count.
    asked: () => app.service.local.requests(REVIEWS).length,
    async openAll() {
      await world.tap(/^View all/);
      await world.wait(3000);
      expect(world.place()).toBe('order_review_all');
    },
    async goBack() {
      await world.back();
      await world.wait(3000);
      expect(world.place()).toBe('home');
    },
    // Dispatches the sync itself; no gesture is played.
    pull: () => app.store.dispatch(dashboardSync(CUSTOMER_STORE_ID)),
  };
}

it('the home keeps its reviews when the page of all can’t load, and asks anew', async () => {
  const { world, shown, setLine, asked, openAll, goBack } = await openHome();
  setLine(false);
  await openAll();
  await goBack();
  expect(shown()).toEqual(NEWEST);

  setLine(true);
  // Counted after the failed visit. The first return to the home must add one request; the second
  // adds none, since the list has been served by then.
  const before = asked();
  await world.tap(/^More$/);
  await world.tap(/^Home$/);
  await world.wait(3000);
  expect([shown(), asked()]).toEqual([NEWEST, before + 1]);
  await world.tap(/^More$/);
  await world.tap(/^Home$/);
  await world.wait(3000);
  expect(asked()).toBe(before + 1);
  world.screen.leave();
});

it('the home never shows the poor reviews alone, and a pull brings back the newest', async () => {
  const { world, shown, listed, setLine, openAll, goBack, pull } = await openHome();
  await openAll();
  await world.tap(/^Filter$/);
  await world.tap(/^2 stars/);
  await world.wait(3000);
  // The first name under the 2-star filter, which the home must not show later.
  const [poor] = listed();
  expect(world.screen.texts()).toContain(poor);
  // Cut off before going back, so the home can't hide the filtered list simply by loading a new
  // one in time.
  setLine(false);
  await goBack();
  expect(world.screen.texts()).not.toContain(poor);

  setLine(true);
  pull();
  await world.wait(3000);
  expect(shown()).toEqual(NEWEST);
  world.screen.leave();
});

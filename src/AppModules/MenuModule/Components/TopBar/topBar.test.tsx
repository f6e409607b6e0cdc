/*
 * Draws the top bar in a started app with one takeaway open, and presses its buttons as a user
 * would. Each test draws a bar of its own, then reads the outcome from the heart, the store, the
 * opened modal or the banners. Time is moved on by hand, which separates what a press shows at
 * once from what is left after the answer.
 */
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { getFavouriteTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

async function drawBar({ isSignedIn = false, settings = {}, props = {} }) {
  const app = await startApp({ settings });
  if (isSignedIn) await app.signIn();
  await showTakeaway(app, V3_STORE_ID);
  const { TopBarComponent } = await import('./TopBarComponent');
  const page = await drawInApp(app, <TopBarComponent isFromCategory {...props} />);
  const heart = () => page.getByRole('button', { name: 'Favourite' });
  return {
    ...page,
    app,
    // The heart is looked up anew for each reading, so the latest drawing counts. `??` turns to
    // the native state only where `aria-pressed` is missing; a plain `false` is already an answer.
    isLiked: () => heart().props['aria-pressed'] ?? heart().props.accessibilityState?.selected,
    press: (name: string) =>
      page.act(async () => page.fireEvent.press(page.getByRole('button', { name }))),
    wait: (ms: number) => page.act(() => app.pass(ms)),
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test('the heart goes ahead of the answer, and back when it couldn’t be saved', async () => {
  const bar = await drawBar({ isSignedIn: true });
  bar.app.store.dispatch(getFavouriteTakeawayAction());
  await bar.wait(1000);
  await bar.press('Favourite');
  expect(bar.isLiked()).toBe(true);
  await bar.wait(5000);
  expect(bar.isLiked()).toBe(true);

  // The takeaway is liked by now, so this press takes the like away: off at once, then on again
  // with one banner when saving has failed.
  bar.app.service.local.setFault({ mode: 'away', delayMs: 1000 });
  await bar.press('Favourite');
  expect(bar.isLiked()).toBe(false);
  await bar.wait(30_000);
  expect(bar.isLiked()).toBe(true);
  expect(bar.app.banners).toHaveLength(1);
});

test('who isn’t signed in does that first, and the takeaway is remembered', async () => {
  const bar = await drawBar({});
  await bar.press('Favourite');
  expect(bar.isLiked()).toBe(false);
  expect(bar.app.opened()).toBe('social_login_modal');
  expect(bar.app.store.getState().appState).toMatchObject({
    redirectRoute: 'menu_screen',
    redirectParams: { storeId: V3_STORE_ID, isFromFavourite: true, isFavorite: false },
  });
});

const STORE = 'takeaways.ouse-bridge-pizza-grill';
const CLOSED = { delivery: 'closed', collection: 'closed' };

// Being closed alone still leads to the modal; only with preorders disabled as well does a banner
// come instead.
test.each([
  ['Order type: Delivery', {}, 'order_type_selection_modal', 0],
  ['Order type: Delivery', { [`${STORE}.store_status`]: CLOSED }, 'order_type_selection_modal', 0],
  [
    'Order type: Delivery',
    { [`${STORE}.store_status`]: CLOSED, [`${STORE}.preorder`]: 'DISABLED' },
    '',
    1,
  ],
  // The only one there is
  ['Collection only', { [`${STORE}.show_delivery`]: 0 }, '', 0],
])('the order type "%s" with %j opens "%s"', async (name, settings, opened, banners) => {
  const bar = await drawBar({ settings, props: { showName: true } });
  await bar.press(name);
  expect(bar.app.opened()).toBe(opened);
  expect(bar.app.banners).toHaveLength(banners);
});

/*
 * Runs the basket icon in the whole app for a signed-in and a signed-out user, while another
 * takeaway than the basket's is open.
 */
import { drawInApp } from '#/testing/drawInApp';
import { fillBasket, openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';

it.each([
  [true, 'basket'],
  [false, 'social_login_modal'],
])(
  'makes the basket’s takeaway the current one; signed in: %s, it opens %s',
  async (isSignedIn, page) => {
    const app = await startApp();
    if (isSignedIn) await app.signIn();
    const { BasketIcon } = await import('./BasketIcon');
    await openMenu(app, V3_STORE_ID);
    // Two Coleslaw and one Chilli Oil count as 3, so the label tells units and not distinct
    // dishes.
    await fillBasket(app, ['Coleslaw', 'Coleslaw', 'Chilli Oil']);
    await openMenu(app, V2_STORE_ID);
    const icon = await drawInApp(app, <BasketIcon />);
    const button = icon.getByRole('button', { name: 'Basket, 3' });
    icon.fireEvent.press(button);
    // A second press right after the first must not disturb where the first one leads.
    icon.fireEvent.press(button);
    await icon.act(() => app.pass(3000));
    expect(app.opened()).toBe(page);
    const { appState, menuState } = app.store.getState();
    expect(appState.storeConfigResponse?.id).toBe(V3_STORE_ID);
    // The menu has to follow the takeaway; otherwise the basket would open over the dishes of the
    // other one.
    expect(menuState.menuResponse?.[0]?.host).toBe(appState.storeConfigResponse?.host);
    expect(appState.redirectRoute).toBe(isSignedIn ? 'home' : 'basket');
  },
);

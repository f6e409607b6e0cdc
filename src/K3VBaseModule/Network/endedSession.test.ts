import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { fr } from '#/K3VBaseModule/Localization/Tables/fr';
import { zh } from '#/K3VBaseModule/Localization/Tables/zh';
import { act, atCheckout, cartOf } from '#/testing/checkout';
import type { App } from '#/testing/startApp';

const HOUR = 3_600_000;
const RENEWAL = 'oauth/token/refresh';

const look = (app: App) => act(app, updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
const isSignedIn = ({ store }: App) => store.getState().userSessionState.isUserLoginSuccess;
const dishesIn = ({ store }: App) => store.getState().basketState.cartItems.length;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('a customer whose session has ended is told so, once,', () => {
  it.each([
    ['en-gb', enGb],
    ['fr', fr],
    ['zh', zh],
  ])('after the answer with the new one was lost, in "%s"', async (code, texts) => {
    const app = await atCheckout();
    const { LOCALIZATION_STRINGS } = await import('../Localization/LocalizationStrings');
    LOCALIZATION_STRINGS.setLanguage(code);
    await app.pass(2 * HOUR);
    app.service.local.setFault({ mode: 'lost', path: RENEWAL, times: 1 });
    await look(app);
    expect([app.banners, dishesIn(app)]).toEqual([[], 2]);
    await look(app);
    await look(app);
    expect([app.banners, app.opened()]).toEqual([[texts.INVALID_SESSION_MSG], 'home']);
    expect(isSignedIn(app)).toBe(false);
  });

  it.each([4011, 4013, 4014])('when a call is refused with %s', async (code) => {
    const app = await atCheckout();
    app.service.local.setFault({ mode: 'error', status: 401, code, path: 'cart', times: 2 });
    app.store.dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    await look(app);
    expect([app.banners, isSignedIn(app)]).toEqual([[enGb.INVALID_SESSION_MSG], false]);
  });

  it('when the app finds it as it starts', async () => {
    const first = await atCheckout();
    first.service.backEnd.sessions.end(first.store.getState().userSessionState.access_token ?? '');
    await first.pass(HOUR);
    const app = await first.restart();
    app.store.dispatch(appInitialSetupAction());
    await app.pass(8000);
    expect([app.banners, isSignedIn(app)]).toEqual([[enGb.INVALID_SESSION_MSG], false]);
  });

  it('when he has signed out in another tab', async () => {
    const app = await atCheckout({}, { kind: 'site' });
    const tab = await app.openTab();
    await act(tab, onLogoutAction());
    await look(app);
    expect([app.banners, tab.banners]).toEqual([[enGb.INVALID_SESSION_MSG], []]);
  });
});

it.each([
  ['his call is refused with 4011', 'consumer/cart', 4011],
  ['his call is refused with 4014', 'consumer/cart', 4014],
  ['he gets no new session', 'oauth/client', 4011],
])('keeps the basket of a guest, who is not asked to sign in, when %s', async (_, path, code) => {
  const app = await atCheckout({ email: null });
  const cart = cartOf(app);
  await app.pass(2 * HOUR);
  app.service.local.setFault({ mode: 'error', status: 401, code, path, times: 1 });
  await look(app);
  app.service.local.forgetRequests();
  await look(app);
  expect([app.banners, app.opened()]).toEqual([[], '']);
  expect([cartOf(app), dishesIn(app)]).toEqual([cart, 2]);
  expect(app.service.local.requests('consumer/cart')).toMatchObject([{ status: 200 }]);
});

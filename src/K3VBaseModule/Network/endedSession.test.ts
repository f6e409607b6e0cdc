import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { getPaybyLinkOrderDetails } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { getBrandDetailsAction } from '#/AppModules/BrandModule/BrandActions';
import { getReviewsAction } from '#/AppModules/ReviewModule/ReviewActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { appInitialSetupAction, deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { fr } from '#/K3VBaseModule/Localization/Tables/fr';
import { zh } from '#/K3VBaseModule/Localization/Tables/zh';
import { act, atCheckout, attempts, cartOf, payPress } from '#/testing/checkout';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { getAllCuisinesList } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { LINK_SAMPLES } from '../../../service/data/linkedOrders';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';

const HOUR = 3_600_000;
const [FOR_ANYONE] = LINK_SAMPLES;
const MONTHS = 60 * 24 * HOUR;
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

  it('in his own language, though that is still on its way', async () => {
    const app = await atCheckout();
    const { LOCALIZATION_STRINGS } = await import('../Localization/LocalizationStrings');
    const { loadLanguage } = LOCALIZATION_STRINGS;
    jest.spyOn(LOCALIZATION_STRINGS, 'loadLanguage').mockImplementation(async (code) => {
      await new Promise((goOn) => setTimeout(goOn, 1000));
      return loadLanguage(code);
    });
    LOCALIZATION_STRINGS.setLanguage('fr');
    app.service.backEnd.sessions.end(app.store.getState().userSessionState.access_token ?? '');
    await look(app);
    expect(app.banners).toEqual([fr.INVALID_SESSION_MSG]);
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

it('a customer can pay when his token ends early, which only words tell', async () => {
  const settings = { 'habits.ends_tokens_after': 60, 'habits.refuses_tokens_by_code': false };
  const app = await atCheckout({}, { settings });
  await app.pass(HOUR / 2);
  await act(app, payPress());
  expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], []]);
});

describe('somebody who comes back when his session has long ended', () => {
  async function comeBack(launch: Launch) {
    const first = await startApp(launch);
    await first.signIn();
    first.store.dispatch(appInitialSetupAction());
    await first.pass(8000);
    const app = await first.restart();
    await app.pass(MONTHS);
    app.service.local.forgetRequests();
    app.store.dispatch(appInitialSetupAction());
    return app;
  }

  it('finds the menu that he has followed a link to', async () => {
    const app = await comeBack({ kind: 'site' });
    const params = { storeID: V3_STORE_ID };
    app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
    await app.pass(8000);
    expect(app.store.getState().menuState.menuItemsObject).toBeTruthy();
    expect(app.banners).toEqual([enGb.INVALID_SESSION_MSG]);
  });

  it.each([
    ['/cuisine/pizza/york', 'cuisine_based_ta_list_screen'],
    ['/brand/york-cookies', 'brand_home_page'],
    ['/giftcards', 'gift_cards'],
    ['/profile', 'home'],
  ])('has followed the link %s to "%s"', async (link, page) => {
    const app = await comeBack({});
    const { getCurrentPageFromNavigation } = await import('../Navigation/NavigationService');
    app.store.dispatch(deepLinkToPage(link, false));
    await app.pass(8000);
    expect(app.banners).toEqual([enGb.INVALID_SESSION_MSG]);
    expect(getCurrentPageFromNavigation()).toBe(page);
  });

  it('finds what the pages for anybody show', async () => {
    const app = await comeBack({ kind: 'site' });
    const { handleNavigation } = await import('../Navigation/NavigationService');
    handleNavigation('not_found_404');
    app.store.dispatch(getBrandDetailsAction('munchara'));
    app.store.dispatch(getAllCuisinesList());
    app.store.dispatch(getReviewsAction(1, V3_STORE_ID));
    await app.pass(8000);
    const { brandHomeState, takeawayListReducer, reviewState } = app.store.getState();
    expect(brandHomeState.selectedBrandDetails).toBeTruthy();
    expect(takeawayListReducer.allCuisinesList).not.toHaveLength(0);
    expect(reviewState.reviewResponse).toBeTruthy();
    expect(app.banners).toEqual([enGb.INVALID_SESSION_MSG]);
    expect(app.opened()).toBe('not_found_404');
  });

  it('can pay the order of a link that a takeaway has sent him', async () => {
    const app = await comeBack({ kind: 'site' });
    const { handleNavigation } = await import('../Navigation/NavigationService');
    const { orders } = app.service.backEnd;
    if (FOR_ANYONE) orders.addLink(FOR_ANYONE);
    handleNavigation('universal_pbl_page_payment', { url: '', deeplinkPaths: [] });
    app.store.dispatch(getPaybyLinkOrderDetails({ short_code: orders.links().at(-1)?.shortCode }));
    await app.pass(8000);
    expect(app.store.getState().appState.storeConfigResponse?.id).toBe(FOR_ANYONE?.storeId);
    expect(app.opened()).toBe('universal_pbl_page_payment');
  });

  it('finds a takeaway’s own app up to date', async () => {
    const app = await comeBack({ flavour: 'customer' });
    const ofLastVisit = app.store.getState().appState.storeConfigResponse;
    await app.pass(8000);
    const { appState, uiState } = app.store.getState();
    expect(app.banners).toEqual([enGb.INVALID_SESSION_MSG]);
    expect(appState.storeConfigResponse).not.toBe(ofLastVisit);
    expect(uiState.policyUIState).toBe(UI_STATE_TYPES.SUCCESS);
  });
});

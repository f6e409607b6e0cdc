/*
 * Checks the selectors in two builds, a customer app and the marketplace, by handing them small
 * hand-made states and comparing what comes back. The load function sets up a flavour and then
 * requires the selector modules, while stateOf fills in the slices that a case leaves out. Most
 * cases wrap several selectors in a local read function, so that one line of expected values shows
 * how they answer the same record.
 */
import type { RootState } from '#/App/rootReducer';
import { type Flavour, loadBuild } from '#/testing/loadBuild';

/** The selectors as a build of this flavour loads them. */
function load(flavour: Flavour) {
  // The requires below must run after this call, so that the modules are evaluated in the build it
  // sets up. Ordinary imports would be hoisted above it.
  loadBuild({ flavour, keys: { STORE_ID: '817431' } });
  return {
    ...(require('./CountrySelectors') as typeof import('./CountrySelectors')),
    ...(require('./FeatureGateSelectors') as typeof import('./FeatureGateSelectors')),
    ...(require('./GiftCardSelectors') as typeof import('./GiftCardSelectors')),
    ...(require('./SliceSelectors') as typeof import('./SliceSelectors')),
    ...(require('./StoreAvailabilitySelectors') as typeof import('./StoreAvailabilitySelectors')),
    ...(require('./StoreConfigSelectors') as typeof import('./StoreConfigSelectors')),
    ...(require('./UserSelectors') as typeof import('./UserSelectors')),
  };
}

/** Just the part of the state that a selector is to read. */
function stateOf(slices: Record<string, object>): RootState {
  // Selectors read straight through these slices, as in state.basketState.storeID, so a slice that
  // is absent would throw instead of giving undefined.
  const empty = {
    appConfiguratorState: {},
    appState: {},
    basketState: {},
    envConfigState: {},
    userSessionState: {},
  };
  // A slice that is passed in replaces its empty one whole; nothing is merged inside it.
  return { ...empty, ...slices } as unknown as RootState;
}

const customer = load('customer');
const marketplace = load('market');

describe('currency', () => {
  // The code may come as a number or as a string, and '0' is a real code, not a missing one. Only
  // the absent code falls back to the pound sign here.
  it.each([
    [3, '$'],
    ['3', '$'],
    ['0', '€'],
    [undefined, '£'],
  ])('of a customer app whose takeaway has the code %p is %s', (currency, symbol) => {
    const state = stateOf({ appState: { storeConfigResponse: { currency } } });
    expect(customer.selectCurrencySymbol(state)).toBe(symbol);
  });

  it('never prints a takeaway’s currency code beside the price', () => {
    // The takeaway has the code 1 but the basket has no symbol yet, so the fallback is expected,
    // not the bare 1.
    const appState = { storeConfigResponse: { currency: 1 } };
    expect(marketplace.selectCurrencyFromBasket(stateOf({ appState }))).toBe('£');
    const basketState = { viewBasketResponse: { currency_symbol: 'A$' } };
    expect(marketplace.selectCurrencyFromBasket(stateOf({ appState, basketState }))).toBe('A$');
  });

  it.each([
    ['the takeaway’s, not the country’s or the basket’s', { currency: 0 }, '€'],
    ['as the country writes it where both have the same', { currency: '6' }, 'R$'],
    ['the country’s where the takeaway names none', {}, 'R$'],
    ['the country’s where the code is unknown', { currency: 999 }, 'R$'],
  ])('beside what a menu offers is %s', (_case, storeConfigResponse, symbol) => {
    // The country's code is the number 6 and one case names it as the string '6', so the two must
    // match across types. Code 0 must win over the country's symbol although it is falsy.
    const currency = { value: 6, symbol: 'R$' };
    const appState = { storeConfigResponse, s3ConfigResponse: { currency } };
    const basketState = { viewBasketResponse: { currency_symbol: '£' } };
    const state = stateOf({ appState, basketState });
    expect(marketplace.selectCurrencyFromStore(state)).toBe(symbol);
  });
});

it('gives each missing feature gate its own default, and tells "off" from "not there"', () => {
  const read = (gates: object | null) => {
    const state = stateOf({ appState: { countryBaseFeatureGateResponse: gates } });
    return [
      marketplace.featureGateCSSEnabled(state),
      marketplace.selectIsAppleSiginEnableWeb(state),
      marketplace.selectReviewManagement(state),
      marketplace.selectCartItemValidatorFrequency(state),
      marketplace.selectReviewEditDay(state),
      marketplace.SELECT_MAGIC_LINK_POLLING_GAP(state),
    ];
  };
  // With no response at all, each of the six reads gives its own default.
  expect(read(null)).toEqual([true, true, false, 30_000, 14, 7]);
  const gates = {
    css_toggle: { enable: false },
    apple_siginin_web: { enable: 'false' },
    review_management: { enable: true, noOfDays: 0 },
    cart_item_validator: { frequency: 0 },
    magic_link: { magic_link_configs: { magic_link_polling_gap: 3 } },
  };
  // A zero for the days or the frequency counts as not given, so 14 and 30_000 come back, while
  // the polling gap of 3 replaces the default of 7.
  expect(read(gates)).toEqual([false, true, true, 30_000, 14, 3]);
});

it('reads a menu’s version from wherever the service put it', () => {
  const read = (menu_version: object) => {
    const appState = { storeConfigResponse: { menu_version } };
    // The feature switch is on throughout, so the third value read depends on the menu record
    // alone.
    const state = stateOf({ appState, appConfiguratorState: { isV3_5FeatureEnabled: true } });
    return [
      marketplace.selectStoreV3Status(state),
      marketplace.selectStoreMenuVersion(state),
      marketplace.selectStoreV3_5Status(state),
    ];
  };
  const status = 'ENABLED';
  expect(read({ status, value: { version: 3.1 } })).toEqual([status, '3.1', false]);
  // A version that isn't V3 gives an empty status, yet the version itself is still told.
  expect(read({ status, value: { version: '2' } })).toEqual(['', '2', false]);
  // The new version 3.5 sets the third flag, while the menu version stays '3'.
  expect(read({ status, data: { version: 3, new_version: 3.5 } })).toEqual([status, '3', true]);
  // Without a status the version isn't looked at.
  expect(read({ value: { version: 3 } })).toEqual([undefined, undefined, false]);
});

it('calls a basket’s takeaway open by its own record, or by none', () => {
  const open = { show_delivery: '1', store_status: { delivery: 'Open' } };
  const read = (storeID: unknown, prevStoreConfigResponse: object | null) =>
    marketplace.isBasketTakeAwayOpenSelector(
      stateOf({
        basketState: { storeID },
        appState: { storeConfigResponse: { ...open, id: 5 }, prevStoreConfigResponse },
      }),
    );
  // The ids match as number or as string, so the takeaway on show answers and no earlier record is
  // needed.
  expect(read(5, null)).toBe(true);
  expect(read('5', null)).toBe(true);
  expect(read(6, null)).toBeUndefined();
  // The takeaway on show is open, but the basket belongs to number 6, whose own record offers no
  // delivery.
  expect(read(6, { ...open, show_delivery: 0 })).toBe(false);
});

it('leads to the gift-card page of the takeaway', () => {
  const storeConfigResponse = { id: 42, slug_name: 'Pizza Place' };
  const appConfiguratorState = { gift_card: true };
  const state = stateOf({ appState: { storeConfigResponse }, appConfiguratorState });
  expect(customer.giftCardUrlBuilder(state)).toMatch(/\/store\/pizza-place\/42$/);
  // The marketplace also needs cards that count at single takeaways.
  expect(marketplace.giftCardUrlBuilder(state)).toBeNull();
});

it('says when a session is about to end, and who is signed in', () => {
  // Expiry times are in unix seconds, while Date.now() counts milliseconds.
  const now = Date.now() / 1000;
  const read = (access_token: string, access_token_expires_in: number) =>
    marketplace.isAccessTokenExpired(
      stateOf({ userSessionState: { access_token, access_token_expires_in } }),
    );
  // A token with 30 seconds left counts as expired and one with 90 doesn't, so the margin lies
  // between. No token at all is not an expired one.
  expect([read('token', now + 30), read('token', now + 90), read('', 0)]).toEqual([
    true,
    false,
    false,
  ]);
  const profileState = { profileResponse: { id: 1 } };
  const signedIn = { profileState, userSessionState: { refresh_token: 'token' } };
  expect(marketplace.selectHasUserLoggedIn(stateOf(signedIn))).toBe(true);
  // A profile alone isn't enough: the refresh token is missing here.
  expect(marketplace.selectHasUserLoggedIn(stateOf({ profileState }))).toBe(false);
});

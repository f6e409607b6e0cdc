import type * as Entries from './menuEntries';

function routesOf(
  flavour: 'YUMVIA' | 'CUSTOMER',
  { word = 'web', ...given }: Partial<Entries.MenuInputs> & { word?: string },
) {
  jest.resetModules();
  jest.doMock('#/platform/build/buildKeys', () => {
    const { buildKeys } = jest.requireActual('#/platform/build/buildKeys');
    return { buildKeys: { ...buildKeys, APP_TYPE: flavour, PLATFORM_WORD: word } };
  });
  const { menuEntries }: typeof Entries = require('./menuEntries');
  const { getTexts } = require('#/K3VBaseModule/Localization/LocalizationStrings');
  const inputs: Entries.MenuInputs = {
    currentRoute: 'takeaway_list_screen',
    isSignedIn: false,
    hasGuestProfile: false,
    isGroupParticipant: false,
    skipLocation: false,
    showsGrocery: true,
    showsTop10: true,
    showsOffers: true,
    showsGiftCard: true,
    isNewDineInFlow: false,
    event: 'none',
    hasTableBooking: true,
    hasReviews: true,
    extraPage: undefined,
    ...given,
  };
  return menuEntries(inputs, getTexts()).map(({ routeName }) => routeName);
}

const market =
  'takeaway_list_screen gift_cards grocery top_10_list offers order_history social_login_modal';

it.each([
  ['YUMVIA', {}, market],
  ['YUMVIA', { currentRoute: 'order_history' }, market.replace('offers ', '')],
  ['YUMVIA', { isGroupParticipant: true }, 'top_10_list gift_cards social_login_modal'],
  ['YUMVIA', { isGroupParticipant: true, showsTop10: false }, 'social_login_modal gift_cards'],
  [
    'CUSTOMER',
    { isSignedIn: true, showsGiftCard: false },
    'menu_screen home_screen order_history table_booking order_review_all account',
  ],
  [
    'CUSTOMER',
    { word: 'android', hasTableBooking: false, hasReviews: false },
    'menu_screen gift_cards takeaway_details order_history social_login_modal',
  ],
  ['CUSTOMER', { isNewDineInFlow: true, hasGuestProfile: true }, 'account'],
  [
    'CUSTOMER',
    { event: 'noTable', showsGiftCard: false, hasReviews: false },
    'table_selection eventorder order_history social_login_modal',
  ],
] as const)('%s with %o shows %s', (flavour, given, routes) => {
  expect(routesOf(flavour, given).join(' ')).toBe(routes);
});

/*
 * Checks which routes menuEntries yields, and in what order, for several flavours and user states.
 * Each case overrides a few of the default inputs, and the resulting route names are compared as
 * one space-separated string, so a wrong order fails just as a missing section does.
 */
import { type Flavour, type Kind, loadBuild } from '#/testing/loadBuild';
import type * as Entries from './menuEntries';

function routesOf(
  flavour: Flavour,
  { kind = 'site', ...given }: Partial<Entries.MenuInputs> & { kind?: Kind },
) {
  // The build must be set before the require below, so that the menu's modules load under that
  // flavour and kind. The import at the top is for types only and loads nothing.
  loadBuild({ flavour, kind });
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

/**
 * The full marketplace row for a signed-out user. Gift cards stand second although the function
 * adds them last, and the offers vanish in the case that starts from order_history, which isn't a
 * list screen.
 */
const market =
  'takeaway_list_screen gift_cards grocery top_10_list offers order_history social_login_modal';

it.each([
  ['market', {}, market],
  ['market', { currentRoute: 'order_history' }, market.replace('offers ', '')],
  ['market', { isGroupParticipant: true }, 'top_10_list gift_cards social_login_modal'],
  ['market', { isGroupParticipant: true, showsTop10: false }, 'social_login_modal gift_cards'],
  [
    'customer',
    { isSignedIn: true, showsGiftCard: false },
    'menu_screen home_screen order_history table_booking order_review_all account',
  ],
  [
    'customer',
    { kind: 'phone', hasTableBooking: false, hasReviews: false },
    'menu_screen gift_cards takeaway_details order_history social_login_modal',
  ],
  ['customer', { isNewDineInFlow: true, hasGuestProfile: true }, 'account'],
  [
    'customer',
    { event: 'noTable', showsGiftCard: false, hasReviews: false },
    'table_selection eventorder order_history social_login_modal',
  ],
] as const)('%s with %o shows %s', (flavour, given, routes) => {
  expect(routesOf(flavour, given).join(' ')).toBe(routes);
});

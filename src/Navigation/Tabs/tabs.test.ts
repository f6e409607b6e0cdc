import { buildOf } from '../testing/buildOf';

const noOffers = { hasOffers: false };
const top10 = { showsTop10: true };

it.each([
  ['YUMVIA', 'android', {}, 'home offers orders account'],
  ['YUMVIA', 'web', { hasGrocery: true, ...noOffers }, 'home grocery orders account'],
  ['YUMVIA', 'ios', noOffers, 'home favourites orders account'],
  ['YUMVIA', 'ios', top10, 'home offers favourites orders account'],
  ['YUMVIA', 'ios', { ...top10, hasTop10List: true }, 'home offers top10_list orders account'],
  ['YUMVIA', 'ios', { ...top10, isUK: false }, 'home offers orders account'],
  // Favourites are wanted twice, and a navigator takes no name twice.
  ['YUMVIA', 'ios', { ...top10, ...noOffers }, 'home favourites orders account'],
  ['FRANCHISE', 'android', { ...top10, hasTop10List: true }, 'home offers orders account'],
  ['CUSTOMER', 'android', top10, 'home menu orders account'],
  ['CUSTOMER', 'web', { hasExtraPage: true }, 'menu home extra account'],
] as const)('%s on %s with %j has the tabs %s', (flavour, word, inputs, tabs) => {
  expect(buildOf(flavour, word).tabsFor(inputs)).toBe(tabs);
});

it.each([
  ['YUMVIA', 'android', 'order_history', false, 'none', 'social_login_modal'],
  ['YUMVIA', 'android', 'order_history', true, 'none', 'order_history'],
  ['YUMVIA', 'android', 'favourite_takeaway_screen', false, 'none', 'social_login_modal'],
  ['CUSTOMER', 'android', 'home', false, 'noTable', 'home'],
  ['CUSTOMER', 'web', 'home', false, 'none', 'home_screen'],
  ['CUSTOMER', 'web', 'home', false, 'tableChosen', 'eventorder'],
  ['CUSTOMER', 'web', 'menu_screen', false, 'tableChosen', 'menu_screen'],
  ['CUSTOMER', 'web', 'menu_screen', false, 'noTable', 'table_selection'],
  ['CUSTOMER', 'web', 'menu_screen', false, 'over', 'eventorder'],
] as const)(
  '%s on %s: a press on %s (signed in: %s, event: %s) opens %s',
  (flavour, word, name, isSignedIn, event, opened) => {
    const { tabTarget } = buildOf(flavour, word);
    expect(tabTarget({ name }, { isSignedIn, event }).name).toBe(opened);
  },
);

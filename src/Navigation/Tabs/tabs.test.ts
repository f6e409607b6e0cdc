/*
 * Checks, for builds of different flavours and platforms, which tabs there are and in what order,
 * and which screen a press on a tab opens.
 */
import { buildOf } from '../testing/buildOf';

const noOffers = { hasOffers: false };
/**
 * This alone brings a third tab in the market app, so the inputs that `buildOf` fills in must
 * count as UK; the row with `isUK: false` loses that tab again.
 */
const top10 = { showsTop10: true };

it.each([
  ['market', 'phone', {}, 'home offers orders account'],
  ['market', 'site', { hasGrocery: true, ...noOffers }, 'home grocery orders account'],
  ['market', 'iphone', noOffers, 'home favourites orders account'],
  ['market', 'iphone', top10, 'home offers favourites orders account'],
  ['market', 'iphone', { ...top10, hasTop10List: true }, 'home offers top10_list orders account'],
  ['market', 'iphone', { ...top10, isUK: false }, 'home offers orders account'],
  // Favourites are wanted twice, and a navigator takes no name twice.
  ['market', 'iphone', { ...top10, ...noOffers }, 'home favourites orders account'],
  ['franchise', 'phone', { ...top10, hasTop10List: true }, 'home offers orders account'],
  ['customer', 'phone', top10, 'home menu orders account'],
  ['customer', 'site', { hasExtraPage: true }, 'menu home extra account'],
] as const)('%s on %s with %j has the tabs %s', (flavour, kind, inputs, tabs) => {
  // The kinds are compared as one string, so a wrong order fails as a missing tab does.
  expect(buildOf(flavour, kind).tabsFor(inputs)).toBe(tabs);
});

// The login is decided before the event is looked at. A chosen table leaves the menu open, but
// turns the home tab into the event's page.
it.each([
  ['market', 'phone', 'order_history', false, 'none', 'social_login_modal'],
  ['market', 'phone', 'order_history', true, 'none', 'order_history'],
  ['market', 'phone', 'favourite_takeaway_screen', false, 'none', 'social_login_modal'],
  ['customer', 'phone', 'home', false, 'noTable', 'home'],
  ['customer', 'site', 'home', false, 'none', 'home_screen'],
  ['customer', 'site', 'home', false, 'tableChosen', 'eventorder'],
  ['customer', 'site', 'menu_screen', false, 'tableChosen', 'menu_screen'],
  ['customer', 'site', 'menu_screen', false, 'noTable', 'table_selection'],
  ['customer', 'site', 'menu_screen', false, 'over', 'eventorder'],
] as const)(
  '%s on %s: a press on %s (signed in: %s, event: %s) opens %s',
  (flavour, kind, name, isSignedIn, event, opened) => {
    const { tabTarget } = buildOf(flavour, kind);
    expect(tabTarget({ name }, { isSignedIn, event }).name).toBe(opened);
  },
);

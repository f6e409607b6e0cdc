/*
 * Checks the finished page titles for both the marketplace and a takeaway's own site. Each case
 * names a build, a route, the inputs that differ from the defaults and the exact title expected.
 * titleOf loads that build, fetches documentTitle from it and merges the case's inputs over the
 * defaults.
 */
import { type Flavour, loadBuild } from '#/testing/loadBuild';
import type * as Titles from './documentTitle';

function titleOf(flavour: Flavour, routeName: string, rest: object = {}) {
  loadBuild({ flavour, kind: 'site' });
  // The import above is of types only and leaves no code behind. The module is required here,
  // after loadBuild, so that it is evaluated under the flavour just chosen.
  const { documentTitle }: typeof Titles = require('./documentTitle');
  // The rest is spread last and not merged deeply: a case that gives its own takeaway replaces the
  // whole object, town included.
  return documentTitle({
    routeName,
    params: {},
    screenTitle: '',
    ownTitle: '',
    appName: flavour === 'customer' ? 'Pizza Palace' : 'Acme',
    isWide: false,
    takeaway: { name: 'Pizza Palace', town: 'Leeds' },
    storeType: 'TAKEAWAY',
    brandName: '',
    ...rest,
  });
}

/**
 * Raw route values: the titles below show the town with a capital and the postcode without its
 * space.
 */
const leeds = { town: 'leeds', postcode: 'LS1 4AP' };

// The offers cases cover what may be known of the place: nothing, a postcode alone (the town "-"
// counts as unknown), or both, joined by a comma and a space. The last two expect empty text, one
// for want of a site name, the other because a dialog leaves the title to the page below it.
it.each([
  ['customer', 'account', {}, 'Your User Profile In Pizza Palace Online Ordering Portal'],
  ['market', 'home', { params: leeds }, 'Order Takeaways & Restaurants in Leeds LS14AP - Acme'],
  [
    'market',
    'home',
    { params: leeds, storeType: 'TAKEOUT' },
    'Order Restaurants in Leeds LS14AP - Acme',
  ],
  [
    'market',
    'region_based_ta',
    { params: leeds },
    'Order Takeaway Delivery Nearby in Leeds from Best Restaurants',
  ],
  [
    'market',
    'cuisines_location_list',
    {},
    'Browse Your Favourite Takeaways and Restaurants by Cuisines | Acme',
  ],
  [
    'market',
    'takeaway_details',
    { params: { town: 'leeds', slug_name: 'spice-hut' } },
    'About Spice Hut Takeaway in Leeds | Order from Acme',
  ],
  ['market', 'offers', {}, 'Exclusive Food Deals | Special Offers at Acme'],
  [
    'market',
    'offers',
    { params: { town: '-', postcode: 'LS1 4AP' } },
    'Exclusive Food Deals in LS14AP | Special Offers at Acme',
  ],
  [
    'market',
    'offers',
    { params: { ...leeds, town: "king's-lynn" } },
    "Exclusive Food Deals in King's Lynn, LS14AP | Special Offers at Acme",
  ],
  ['market', 'takeaway_list_screen', {}, 'Order Takeaways & Restaurants - Acme'],
  ['market', 'brand_home_page', {}, 'Food Delivery & Takeaway Near Me | Restaurant Food Menu'],
  ['market', 'notifications', { screenTitle: 'Notifications' }, 'Notifications | Acme'],
  [
    'customer',
    'menu_screen',
    { takeaway: { name: 'Pizza Palace', seo_details: { ordernow: { title: 'Our menu' } } } },
    'Our menu',
  ],
  ['customer', 'menu_screen', { ownTitle: 'Pizzas of Leeds' }, 'Pizzas of Leeds'],
  ['customer', 'basket', { ownTitle: 'Pizzas of Leeds' }, 'Basket | Pizza Palace'],
  ['market', 'takeaway_list_screen', { storeType: 'null' }, 'Order Takeaways & Restaurants - Acme'],
  ['market', 'basket', { appName: '' }, ''],
  ['market', 'confirm_modal_modal', {}, ''],
] as const)('names the page: %s, %s, %o', (flavour, routeName, rest, title) => {
  expect(titleOf(flavour, routeName, rest)).toBe(title);
});

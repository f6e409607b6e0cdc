import type * as Titles from './documentTitle';

function titleOf(flavour: 'YUMVIA' | 'CUSTOMER', routeName: string, rest: object = {}) {
  jest.resetModules();
  jest.doMock('#/platform/build/buildKeys', () => {
    const { buildKeys } = jest.requireActual('#/platform/build/buildKeys');
    return { buildKeys: { ...buildKeys, APP_TYPE: flavour, PLATFORM_WORD: 'web' } };
  });
  const { documentTitle }: typeof Titles = require('./documentTitle');
  return documentTitle({
    routeName,
    params: {},
    screenTitle: '',
    ownTitle: '',
    appName: flavour === 'CUSTOMER' ? 'Pizza Palace' : 'Acme',
    isWide: false,
    takeaway: { name: 'Pizza Palace', town: 'Leeds' },
    storeType: 'TAKEAWAY',
    brandName: '',
    ...rest,
  });
}

const leeds = { town: 'leeds', postcode: 'LS1 4AP' };

it.each([
  ['CUSTOMER', 'account', {}, 'Your User Profile In Pizza Palace Online Ordering Portal'],
  ['YUMVIA', 'home', { params: leeds }, 'Order Takeaways & Restaurants in Leeds LS14AP - Acme'],
  [
    'YUMVIA',
    'home',
    { params: leeds, storeType: 'TAKEOUT' },
    'Order Restaurants in Leeds LS14AP - Acme',
  ],
  [
    'YUMVIA',
    'region_based_ta',
    { params: leeds },
    'Order Takeaway Delivery Nearby in Leeds from Best Restaurants',
  ],
  [
    'YUMVIA',
    'cuisines_location_list',
    {},
    'Browse Your Favourite Takeaways and Restaurants by Cuisines | Acme',
  ],
  [
    'YUMVIA',
    'takeaway_details',
    { params: { town: 'leeds', slug_name: 'spice-hut' } },
    'About Spice Hut Takeaway in Leeds | Order from Acme',
  ],
  ['YUMVIA', 'offers', {}, 'Exclusive Food Deals | Special Offers at Acme'],
  [
    'YUMVIA',
    'offers',
    { params: { town: '-', postcode: 'LS1 4AP' } },
    'Exclusive Food Deals in LS14AP | Special Offers at Acme',
  ],
  [
    'YUMVIA',
    'offers',
    { params: { ...leeds, town: "king's-lynn" } },
    "Exclusive Food Deals in King's Lynn, LS14AP | Special Offers at Acme",
  ],
  ['YUMVIA', 'takeaway_list_screen', {}, 'Order Takeaways & Restaurants - Acme'],
  ['YUMVIA', 'brand_home_page', {}, 'Food Delivery & Takeaway Near Me | Restaurant Food Menu'],
  ['YUMVIA', 'notifications', { screenTitle: 'Notifications' }, 'Notifications | Acme'],
  [
    'CUSTOMER',
    'menu_screen',
    { takeaway: { name: 'Pizza Palace', seo_details: { ordernow: { title: 'Our menu' } } } },
    'Our menu',
  ],
  ['CUSTOMER', 'menu_screen', { ownTitle: 'Pizzas of Leeds' }, 'Pizzas of Leeds'],
  ['CUSTOMER', 'basket', { ownTitle: 'Pizzas of Leeds' }, 'Basket | Pizza Palace'],
  ['YUMVIA', 'takeaway_list_screen', { storeType: 'null' }, 'Order Takeaways & Restaurants - Acme'],
  ['YUMVIA', 'basket', { appName: '' }, ''],
] as const)('names the page: %s, %s, %o', (flavour, routeName, rest, title) => {
  expect(titleOf(flavour, routeName, rest)).toBe(title);
});

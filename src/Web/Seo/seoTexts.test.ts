/*
 * Checks how a page's texts are chosen and how templates are filled, with tables of input and
 * expected text. Each case calls loadBuild first and requires the module under test only after
 * that, so the module is loaded under the build the case asks for. The imports of those modules at
 * the top are types alone and load nothing.
 */
import { type Build, loadBuild } from '#/testing/loadBuild';
import type * as Filling from './getMetaTagsWithDetails';
import type * as OrderNow from './getOrderNowSeoContent';
import type * as Entries from './getSeoJson';

/**
 * Lowercase, so that the expected "Leeds" also proves the capital letter.
 */
const TOWN = 'leeds';

describe('fills a page’s texts', () => {
  const list =
    'Order Takeaways & Restaurants in <location name> - <postcode> | <app name> <cuisine>';
  // The template has a place for each detail that can be missing, so the cases show what goes
  // along with it: the dash before the postcode, the space before the cuisine. A postcode of
  // 'null' counts as none.
  it.each([
    [{}, 'Order Takeaways & Restaurants in Leeds | Yumvia'],
    [{ postcode: 'LS1 4AB' }, 'Order Takeaways & Restaurants in Leeds - LS14AB | Yumvia'],
    [{ postcode: 'null', cuisine: 'thai' }, 'Order Takeaways & Restaurants in Leeds | Yumvia Thai'],
    [{ trade: 'TAKEOUT' }, 'Order Restaurants in Leeds | Yumvia'],
    // A text that a replacement would read as a pattern.
    [{ location: "$& $'" }, "Order Takeaways & Restaurants in $& $' | Yumvia"],
  ] as const)('%o', (given, title) => {
    loadBuild();
    const { getMetaTagsWithDetails }: typeof Filling = require('./getMetaTagsWithDetails');
    const { postcode, cuisine, trade, location = TOWN }: Record<string, string | undefined> = given;
    const tags = getMetaTagsWithDetails(
      { title: list, keywords: 'food <cuisine>' },
      location,
      postcode,
      '',
      '',
      '',
      '',
      '',
      'YUMVIA',
      '',
      '',
      cuisine,
      '',
      trade as 'TAKEOUT' | undefined,
    );
    // The keywords lose their placeholder even where a cuisine is given, and the description,
    // which has no template, comes out empty.
    expect(tags).toEqual({ title, keywords: 'food', description: '' });
  });
});

/**
 * Serves as the menu's texts and as the site's gift card texts; the last case shows that the
 * latter don't win in a client's app.
 */
const own = { title: 'Our own' };
/**
 * Pizzas have texts of their own; soups are not listed and fall back to the default.
 */
const categories = { default: { title: 'Any dish' }, pizzas: { title: 'Pizza' } };

it.each([
  ['the takeaway’s own', {}, 'menu_screen', '/order-now', 'Our own'],
  ['but not for its categories', {}, 'menu_screen', '/order-now/pizzas', /^<takeaway name> /],
  ['a category’s', {}, 'item', '/order-now/pizzas', 'Pizza'],
  ['those of all categories', {}, 'item', '/order-now/soups', 'Any dish'],
  ['a dish’s', {}, 'new_menu_item_detail_screen_modal', '/order-now/a/b/c', 'A dish'],
  ['a site’s own', { flavour: 'market' }, 'home_screen', '/', 'Welcome'],
  ['the built-in ones', { flavour: 'market' }, 'wallet', '/wallet', 'Wallet | <app name>'],
  ['a grocery’s', { flavour: 'market' }, 'menu_screen', '/a/b/ordernow', /Grocery Shopping/],
  ['a link that is no text', { flavour: 'market' }, 'login', '/login', 'Login | <app name>'],
  ['none', { flavour: 'market' }, 'CUISINE', '/cuisine/thai/leeds', undefined],
  ['gift cards of clients', { flavour: 'franchise' }, 'gift_cards', '/giftcards', /Gift Cards$/],
] as const)('chooses a page’s texts: %s', (_what, build, page, path, title) => {
  // A case's own build fields are spread last, so they win over the customer flavour.
  loadBuild({ flavour: 'customer', kind: 'site', page: { path }, ...(build as Build) });
  const { getSeoJson }: typeof Entries = require('./getSeoJson');
  // login holds a link in place of an entry, which must count as no texts and lead to the built-in
  // title.
  const site = { pages: { home: { title: 'Welcome' }, login: 'https://a.test', giftcards: own } };
  const store = {
    businessType: 'Grocery',
    seo_details: { ordernow: own, item: { title: 'A dish' } },
  };
  // isItem is true throughout, yet only the dish's route reacts to it.
  const entry = getSeoJson(site, store, page, categories, path, true);
  if (title instanceof RegExp) expect(entry?.title).toMatch(title);
  else expect(entry?.title).toBe(title);
});

/**
 * Has a sentence about cuisines and a comma before the postcode, so the first case shows both
 * leaving with their punctuation.
 */
const text =
  'Hungry? <takeaway name> cooks <cuisines>. Order <order types> <offer> in <takeaway town>, <postcode>.';
const store = { name: 'Bella', town: 'Leeds', businessType: 'Restaurant' };

// The discounts come as text and as a number to show that they are compared by value. A business
// type without texts, such as 'gifts', gives an empty description.
it.each([
  [{ show_collection: 1 }, 'Hungry? Order pickup anytime in Leeds.'],
  [
    {
      cuisines: ['Thai', { name: 'Pizza' }],
      show_delivery: 1,
      show_collection: 1,
      advanced_discounts: [{ value: '10.00' }, { value: 25 }],
      postcode: 'LS1 4AB',
    },
    'Hungry? Bella cooks Thai, Pizza. Order delivery and pickup at 25% off in Leeds, LS1 4AB.',
  ],
  [{ businessType: 'gifts' }, ''],
] as const)('says of ordering at a takeaway what is true of it: %o', (fields, description) => {
  loadBuild();
  const { getOrderNowSeoContent }: typeof OrderNow = require('./getOrderNowSeoContent');
  const contents = { restaurant: { title: '<takeaway name>', description: text } };
  expect(getOrderNowSeoContent({ ...store, ...fields }, contents).description).toBe(description);
});

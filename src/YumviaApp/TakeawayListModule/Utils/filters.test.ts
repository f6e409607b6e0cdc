import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { startApp } from '#/testing/startApp';
import type { TakeawayListItem } from '../TakeawayListModels';
import { getCuisinesFromTakeawayList, getFilterCuisinesList } from './cuisineLists';
import { searchMethod, sortBasedOnCuisineAndFilter } from './filters';
import { filterTakeawayByOfferNearBy, filterTakeawayListByOffers, getTopCusines } from './sections';
import { showGroceryInCuisine } from './showGroceryInCuisine';

const ids = (takeaways: readonly TakeawayListItem[]) => takeaways.map(({ id }) => id);

const LIST: readonly TakeawayListItem[] = [
  {
    id: 1,
    cuisines: ['Fish-and-Chips'],
    rating: '4.0',
    rating_value: '4',
    delivery: { charge: '0.00' },
  },
  {
    id: 2,
    cuisines: ['Pizza', 'Fish and Chips'],
    rating: 5,
    rating_value: '-1',
    delivery: { charge: 2 },
  },
  {
    id: 3,
    cuisines: ['Pizza'],
    rating: 3.9,
    rating_value: 5,
    delivery: { charge: 2.01 },
    discount: 5,
  },
  { id: 4, rating_value: 3 },
];

it.each([
  [['fish and chips'], [], [1, 2]],
  [['Pizza', 'Fish and Chips'], [], [1, 2, 3]],
  [['Sushi'], [], [1, 2, 3, 4]],
  [[], ['4StarAbove', 'HygieneRating'], [1]],
  [[], ['FreeDelivery'], [1]],
  [[], ['LowDeliveryFee'], [1, 2]],
  [[], ['Offer'], [3]],
  [['Pizza'], ['FreeDelivery'], []],
])('cuisines %j and filters %j leave %j', (cuisines, keys, left) => {
  expect(ids(sortBasedOnCuisineAndFilter(cuisines, LIST, keys))).toEqual(left);
});

it('narrows by a page’s cuisine first, and groceries by no cuisine', () => {
  expect(ids(sortBasedOnCuisineAndFilter(['fish and chips'], LIST, [], true, 'pizza'))).toEqual([
    2,
  ]);
  expect(sortBasedOnCuisineAndFilter(['Pizza'], LIST, [], false, null, false, true)).toBe(LIST);
});

it.each([
  ['luigi’s ', ["Luigi's"]],
  ['cafe', ['Café Roma']],
  ['', ["Luigi's", 'Café Roma', 'Golden Wok']],
  ['xyzzy', []],
])('searching for "%s" finds %j', (text, found) => {
  const list = ["Luigi's", 'Café Roma', 'Golden Wok'].map((name) => ({ name }));
  expect(searchMethod(list, text).map(({ name }) => name)).toEqual(found);
});

it('says that nobody serves a cuisine only when asked to', async () => {
  const app = await startApp();
  const { sortBasedOnCuisines } = await import('./filters');
  sortBasedOnCuisines(['Sushi'], LIST);
  expect(app.banners).toEqual([]);
  sortBasedOnCuisines(['Sushi'], LIST, false, null, true);
  expect(app.banners).toEqual([enGb.SELECTED_CUISINES_NOT_AVAILABLE]);
});

it('counts the catalogue’s cuisines, and all that are served beside a chosen one', () => {
  const catalogue = [{ name: 'Pizza', image_url: 'pizza.png' }];
  const pizza = { ...catalogue[0], count: 2 };
  expect(getCuisinesFromTakeawayList(LIST, catalogue)).toEqual([pizza]);
  const fish = { name: 'Fish and Chips', count: 1 };
  expect(getFilterCuisinesList(LIST, 'Pizza', catalogue)).toEqual([fish]);
  expect(getFilterCuisinesList(LIST, 'pizza', catalogue)).toEqual([pizza, fish]);
  expect(getFilterCuisinesList(LIST, 'Pizza')).toEqual([]);
});

it.each([
  ['delivery', '', ['Pizza'], ['Groceries', 'Pizza']],
  ['delivery', '', ['Pizza', 'Groceries'], ['Pizza', 'Groceries']],
  ['delivery', 'pi', ['Pizza'], ['Pizza']],
  ['collection', '', ['Groceries', 'Pizza'], ['Pizza']],
])('under %s, searching %j, the cuisines %j become %j', (orderType, text, given, shown) => {
  const cuisines = Object.freeze(given.map((name) => ({ name })));
  const names = showGroceryInCuisine(orderType, [{}], true, cuisines, text).map(({ name }) => name);
  expect(names).toEqual(shown);
});

const LIKED = { rating: 4, total_reviews: 11 };

it('puts well-rated takeaways into the band of their best discount', () => {
  const offers = [10, 11, 20, 30.5, 31, 0].map((discount) => ({
    ...LIKED,
    id: discount,
    discount,
  }));
  const bands = filterTakeawayListByOffers([
    ...offers,
    { ...LIKED, total_reviews: 10, discount: 25 },
  ]);
  expect(bands.map(({ id, data }) => [id, ids(data)])).toEqual([
    [1, [31]],
    [3, [20, 11]],
    [4, [10]],
  ]);
});

it('fills a town’s page with its offers, its best, its new and its top cuisines', () => {
  const town = [
    { ...LIKED, id: 1, cuisines: ['Italian', 'Pizza'], discount: 10 },
    { ...LIKED, id: 2, cuisines: ['Pizza'], discount: 11, rating: 4.5 },
    { id: 3, cuisines: ['Indian'], priority: 'New' },
  ];
  expect(getTopCusines(town)).toEqual([
    ['Pizza', 2],
    ['Italian', 1],
  ]);
  const sections = filterTakeawayByOfferNearBy(town, 'York') ?? [];
  expect(sections.map(({ data }) => ids(data))).toEqual([[2], [2, 1], [3], [2, 1], [1]]);
  expect(sections[3]).toMatchObject({
    title: 'Top-rated Pizza takeaways in',
    subTitle: expect.stringContaining('York'),
  });
});

import { getShareOptionContent } from '#/AppModules/MenuModule/Utils/getShareOptionContent';
import type { TakeawayListItem } from '../TakeawayListModels';
import {
  getModifiedTakeawayList,
  isMarkerRow,
  type ListAssemblyRequest,
} from './getModifiedTakeawayList';
import { getRegion } from './getRegion';
import { getStoreAvailabilityForGrocery, getToggleTypeForGrocery } from './groceries';
import { groupAllLocation, groupBasedOnFirstLetter } from './letterGroups';
import { getLocationBasedHeaderConfig } from './listHeader';
import { isNewTakeaway } from './takeawayFields';

const banner = (position: number) => ({
  animatedCuisineBanner: { status: 'ENABLED', takeaway_list_cuisines_position: position },
  showAnimatedCuisinesList: true,
  cuisines: Array(6),
});
const GROCERIES = {
  showNearByGrocery: true,
  groceriesPosition: { status: 'ENABLED', position: 2 },
};
const BRANDS = {
  showBrandedtakeaways: true,
  brandsNameList: ['Tavola'],
  brandsFilteredTakeawaylist: { national: [{}] },
};
const WIDE = { context: { isSmallScreenMode: false } };

// A dot is a takeaway; A the banner, g the groceries, n the national brands.
it.each<[Partial<ListAssemblyRequest>, string]>([
  [banner(3), '...A....'],
  [banner(7), '.......'],
  [{ ...banner(3), cuisines: Array(5) }, '.......'],
  [{ ...banner(3), showSearch: true }, '.......'],
  [{ ...banner(3), ...GROCERIES, ...WIDE }, '.......'],
  [{ ...banner(1), ...GROCERIES, ...BRANDS, brandedTakeawaysListPosition: 4 }, '.Ag.n.....'],
  [{ ...BRANDS, ...WIDE, brandedTakeawaysListPositionWeb: 2, numColumns: 3 }, '......n.'],
  [{ ...BRANDS, ...GROCERIES, filteredTakeaways: null }, 'n'],
])('lays out %j as %s', (request, layout) => {
  const rows = getModifiedTakeawayList({
    filteredTakeaways: Array(7).fill({}),
    context: { isSmallScreenMode: true },
    ...request,
  });
  expect(rows.map((row) => (isMarkerRow(row) ? row.key[0] : '.')).join('')).toBe(layout);
});

it.each<[TakeawayListItem[], string | undefined]>([
  [[{ show_delivery: '1' }, { show_collection: 1 }], 'SMOOTH_TOGGLE'],
  [[{ show_delivery: 1, show_collection: '0' }], 'delivery'],
  [[], undefined],
])('the switch of the grocery stores %j is %s', (stores, toggle) => {
  expect(getToggleTypeForGrocery(getStoreAvailabilityForGrocery(stores))).toBe(toggle);
});

it('groups by first letter as they come, digits first', () => {
  expect(groupBasedOnFirstLetter(['thai', 'Asian', '', '7 Seas', 'Tapas'])).toEqual([
    { title: '7', data: ['7 Seas'] },
    { title: 'T', data: ['thai', 'Tapas'] },
    { title: 'A', data: ['Asian'] },
  ]);
  expect(groupAllLocation({ y: ['York'], Y: ['Yeovil'] })).toEqual([
    { title: 'Y', data: ['York', 'Yeovil'] },
  ]);
});

it.each([
  [{ postcode: 'yo1 9ta' }, 1],
  [{ postCode: 'YO31 7EX' }, 2],
  [{ postcode: 'LS1 4AP' }, 0],
  [null, 0],
])('the header of %j is number %d', (address, position) => {
  const configs = [{}, { customPostCodes: ['YO 1'] }, { customPostCodes: ['YO'] }];
  expect(getLocationBasedHeaderConfig(configs, address)).toBe(configs[position]);
});

const newUntil = (priority_end_date: string) => ({
  setting: { priority: 'NEW', priority_start_date: '2000-01-01', priority_end_date },
});

it.each<[TakeawayListItem, boolean]>([
  [{ priority: 'New' }, true],
  [{ priority: 'high', new_takeaway: true }, false],
  [{ priority: '', new_takeaway: true }, true],
  [newUntil('2999-01-01'), true],
  [newUntil('2001-01-01'), false],
])('%j is new: %p', (takeaway, isNew) => expect(isNewTakeaway(takeaway)).toBe(isNew));

it.each([
  [[{ value: '9' }, { value: '15', service_type: 2 }], 'Tavola has 15% off collection orders!'],
  [[{ value: 10, service_type: 3 }], 'Tavola has 10% off delivery orders!'],
  [[{ value: 0 }], 'I think you’d like Tavola!'],
])('shares a takeaway with the discounts %j', (discounts, text) => {
  expect(getShareOptionContent('Tavola', Object.freeze(discounts))).toBe(`${text}\n\nTake a look:`);
});

it('fits a region around the known points, no narrower than asked', () => {
  const points = [
    { lat: '53', lng: -1 },
    { lat: 55, lng: -1.2 },
    { lat: null, lng: 9 },
  ];
  expect(getRegion(points, null, 1, { landscape: 0.5, portrait: 0.5 })).toEqual({
    latitude: 54,
    longitude: -1.1,
    latitudeDelta: 2.8,
    longitudeDelta: 0.5,
  });
  expect(getRegion([{}])).toBeUndefined();
});

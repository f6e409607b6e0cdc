/*
 * Pins down when a category, a subcategory or an item is sold, and what follows for the pictures
 * and the layout. Most cases share one Friday evening in London; the schedule tests choose their
 * own moments, at the very edges of a window. A small builder makes whole categories, so that each
 * case states only the flag that matters to it.
 */
import { toTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { MenuCategory, MenuEntry, MenuSchedule } from '../MenuModels';
import {
  filterArray,
  filterScheduleByDate,
  filterScheduleByTime,
  isItemAvailableForSelectedOrderType,
} from './availability';
import { filterCurrentMenu, getMenuAvailability, shouldShowMenuItemAsGrid } from './menuFilter';

const at = (time: string, zone = 'Europe/London') => toTime(time, zone);
/**
 * The weekday flag matters for categories and subcategories: they need it to be on, while an item
 * may go without.
 */
const ON = { delivery: 1, collection: 1, friday: 1 };
const FRIDAY = { currentBusinessDay: 'friday', currentBusinessMoment: at('2026-06-05 18:30') };

/**
 * One category with one subcategory and one item, each open to overrides of its own. The item
 * takes the category's name as its id, by which the free item is recognised below.
 */
const category = (
  name: string,
  own?: MenuEntry,
  sub?: MenuEntry,
  item?: MenuEntry,
): MenuCategory => ({
  ...ON,
  name,
  ...own,
  subcat: [{ ...ON, ...sub, item: [{ id: name, delivery: 1, collection: 1, ...item }] }],
});

// Both ends belong to the window, to the second. An end before the start runs past midnight: 22:00
// to 02:00 holds at 00:00:00 but not at 21:59:59. A start of null holds, an empty one does not.
it.each<[MenuSchedule['start_time'], string, string, boolean]>([
  ['11:30:00', '15:00:00', '11:30:00', true],
  ['11:30:00', '15:00:00', '15:00:00', true],
  ['11:30:00', '15:00:00', '15:00:01', false],
  ['22:00:00', '02:00:00', '22:00:00', true],
  ['22:00:00', '02:00:00', '00:00:00', true],
  ['22:00:00', '02:00:00', '02:00:00', true],
  ['22:00:00', '02:00:00', '02:00:01', false],
  ['22:00:00', '02:00:00', '21:59:59', false],
  [null, '02:00:00', '12:00:00', true],
  ['', '02:00:00', '01:00:00', false],
])('from %s to %s holds at %s: %s', (start_time, end_time, clock, expected) => {
  // The second entry covers the whole day, yet the rows that expect false show that it can't make
  // up for the first.
  const schedule = [
    { start_time, end_time },
    { start_time: '00:00:00', end_time: '23:59:59' },
  ];
  expect(filterScheduleByTime({ schedule }, at(`2026-06-05 ${clock}`))).toBe(expected);
});

// Dates are read in the moment's own zone: 23:59 on 31 May in Los Angeles is already June in UTC
// and still too early, while midnight in Auckland is still May in UTC and already counts. The last
// day is included whole. A start of zeros holds even after the end date; one that is no date
// fails.
it.each([
  ['2026-06-01', '2026-06-01 00:00', 'Pacific/Auckland', true],
  ['2026-06-01', '2026-05-31 23:59', 'America/Los_Angeles', false],
  ['2026-06-01', '2026-08-31 23:59', 'America/Los_Angeles', true],
  ['2026-06-01', '2026-09-01 00:00', 'Pacific/Auckland', false],
  ['0000-00-00', '2027-01-01 12:00', 'Europe/London', true],
  ['soon', '2026-07-01 12:00', 'Europe/London', false],
])('from %s to the end of August holds at %s in %s: %s', (start_date, time, zone, expected) => {
  const schedule = [{ start_date, end_date: '2026-08-31' }];
  expect(filterScheduleByDate({ schedule }, at(time, zone))).toBe(expected);
});

it('keeps what is on by the number 1, and a category that has lost all its items', () => {
  const menuData = [
    category('Both'),
    category('Delivered', { collection: 0 }),
    category('As text', { collection: '1' }),
    category('Not today', { friday: 0 }),
    category('Hollow', {}, { friday: undefined }),
    { ...ON, name: 'Bare', subcat: [] },
    category('FREE'),
  ];
  // The order type may be written with a capital. "As text" falls out because a category's flag
  // must be the number, and "Bare" because it has no subcategories to begin with.
  const { data, freeItems } = filterCurrentMenu({ ...FRIDAY, menuData, orderType: 'Collection' });
  expect(data.map(({ name, subcat }) => [name, subcat?.length])).toEqual([
    ['Both', 1],
    ['Hollow', 0],
  ]);
  expect(freeItems).toMatchObject([{ id: 'FREE' }]);
  expect(filterCurrentMenu({ ...FRIDAY, menuData, orderType: null })).toEqual({ data: [] });
});

it('tests an item’s weekday and schedule only where it has them', () => {
  const items = [
    { id: 1, delivery: 1 },
    { id: 2, delivery: 1, friday: 0 },
    { id: 3, delivery: 1, schedule: [{ start_time: '08:00:00', end_time: '11:00:00' }] },
    { id: 4, collection: 1 },
    { id: 5, delivery: '1', friday: '1' },
    { id: 6, delivery: '1', friday: '0' },
  ];
  // Item 3 falls out because its window closed at 11:00 and the moment is 18:30. For items, unlike
  // categories, the text "1" is as good as the number, and "0" is a refusal.
  const sold = filterArray(items, 'delivery', 'friday', FRIDAY.currentBusinessMoment);
  expect(sold.map(({ id }) => id)).toEqual([1, 5]);
  expect(isItemAvailableForSelectedOrderType('restaurant', '1', 0)).toBe(true);
  expect(isItemAvailableForSelectedOrderType('delivery', '1', 0)).toBe(false);
});

it('lends pictures upwards, also that of an item which is not sold', () => {
  const item = [{ delivery: 0, image: 'hidden.png' }, { delivery: 1 }];
  // The text "null" counts as no picture, so the category takes the one its subcategory borrowed
  // from the unsold item.
  const menuData = [{ ...ON, image: 'null', subcat: [{ ...ON, item }] }];
  expect(filterCurrentMenu({ ...FRIDAY, menuData, orderType: 'delivery' }).data).toMatchObject([
    { image: 'hidden.png', subcat: [{ default_image: 'hidden.png', item: [item[1]] }] },
  ]);
});

it('counts the text "1" for the order types, but not for the layout', () => {
  const menuResponse = [
    category('As text', { delivery: '1', collection: 0 }),
    category('Pictured', { delivery: 0 }, {}, { image: 'dish.png' }),
  ];
  // Only "Pictured" enters the share, which makes 1 of 1 and meets the 100 percent. Were "As text"
  // counted too, it would be 1 of 2.
  const given = { ...FRIDAY, orderType: 'collection', twoColumnImageThreshold: 100 };
  expect(getMenuAvailability({ ...given, menuResponse })).toEqual({
    menuAvailable: { delivery: true, collection: true },
    showTwoColumnLayout: true,
  });
  expect(getMenuAvailability({ ...given, menuResponse: null }).showTwoColumnLayout).toBe(false);
});

// A single section never makes a grid, even with all its pictures. Two of three are 66.7 percent:
// enough for 60, not for 100.
it.each([
  [[{ image: 'a' }], 60, false],
  [[{ image: 'a' }, { default_image: 'b' }], '100', true],
  [[{ image: 'a' }, { image: 'b' }, {}], 60, true],
  [[{ image: 'a' }, { image: 'b' }, {}], 100, false],
])('%j make a grid at %s percent: %s', (sections, threshold, expected) => {
  expect(shouldShowMenuItemAsGrid(sections, threshold)).toBe(expected);
});

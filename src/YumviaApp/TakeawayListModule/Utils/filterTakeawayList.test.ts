import { type Flavour, loadBuild } from '#/testing/loadBuild';
import type { TakeawayListItem } from '../TakeawayListModels';
import type { PartitionRequest } from './filterTakeawayList';
import { getOpenStatusBasedOnBusinessHours } from './takeawayStatus';

const BOTH = { show_delivery: 1, show_collection: 1 };
const OPEN = { ...BOTH, store_status: { delivery: 'open', collection: 'open' } };
const LIST: readonly TakeawayListItem[] = [
  { name: 'shut', ...BOTH, distanceInMiles: 1 },
  {
    name: 'later',
    ...BOTH,
    preorder: 'ENABLED',
    preorder_hours: { collection: { pre_order: 'Yes' } },
  },
  { name: 'far', ...OPEN, id: 7, distanceInMiles: 5, lat: 54.2, lng: -1 },
  { name: 'van', ...OPEN, show_delivery: '1', show_collection: 0, distanceInMiles: 4.99 },
  { name: 'near', ...OPEN, show_delivery: true, lat: 54.01, lng: -1 },
].map((takeaway) => Object.freeze(takeaway));

const DELIVERY = { checkByOrderType: true, orderType: 'delivery' };
const LIMITED = { ...DELIVERY, postcode: 'YO1 9TA', mileRestrictionConfig: { enable: true } };
const SIMPLE = { isSimpleTakeawayListing: true };

async function load(flavour: Flavour = 'market') {
  loadBuild({ flavour });
  const events = jest.spyOn(require('#/K3VBaseModule/Analytics/AnalyticsHub'), 'trackEvent');
  events.mockImplementation();
  const { filterTakeawayList } = await import('./filterTakeawayList');
  const split = (request: Partial<PartitionRequest>) =>
    filterTakeawayList({ takeAwayList: LIST, ...request });
  const names = (request: Partial<PartitionRequest>) =>
    Object.values(split(request))
      .map((group) => group.map(({ name }) => name).join(' '))
      .join(' | ');
  return { split, names, events };
}

it.each<[Partial<PartitionRequest>, string]>([
  [{}, 'far van near | later | shut'],
  [DELIVERY, 'far van near |  | shut later'],
  [{ checkByOrderType: true, orderType: 'collection' }, 'far near | later | shut'],
  [{ checkByOrderType: true }, 'far near | later | '],
  [LIMITED, 'van near |  | shut later'],
  [{ ...LIMITED, mileRestrictionConfig: { enable: true, miles: 0 } }, 'near |  | later'],
  [{ ...LIMITED, postcode: 'AA1 1AA' }, 'far van near |  | shut later'],
  [{ ...LIMITED, postcode: null }, 'far van near |  | shut later'],
  [{ ...LIMITED, orderType: 'collection' }, 'far near | later | shut'],
  [
    { ...SIMPLE, lastKnownUserLocation: { latitude: 54, longitude: -1 } },
    'near far van | later | shut',
  ],
  [
    { ...SIMPLE, lastKnownUserLocation: { latitude: 54, longitude: 0 } },
    'far van near | later | shut',
  ],
  [{ takeAwayList: null }, ' |  | '],
])('splits %j into %s', async (request, groups) => {
  expect((await load()).names(request)).toBe(groups);
});

it.each([
  [1, true, 1],
  ['1', '1', 1],
  ['true', 'TRUE', 1],
  [1, false, 0],
  [1, 'NO', 0],
  ['0', true, 0],
])('reads the show flag %j with the pre-order flag %j', async (show, flag, count) => {
  const takeaway = {
    show_delivery: show,
    preorder: 'ENABLED',
    preorder_hours: { delivery: { pre_order: flag, next_open: '2026-06-05 17:00:00' } },
  };
  const { split } = await load();
  expect(split({ ...DELIVERY, takeAwayList: [takeaway] }).preOrderTakeaways).toHaveLength(count);
});

it.each([
  [true, ' | later | '],
  ['1', ' | later | '],
  [false, ' |  | later'],
  ['NO', ' |  | later'],
])('reads the pre-order flag %j', async (pre_order, groups) => {
  const takeAwayList = [{ ...LIST[1], preorder_hours: { collection: { pre_order } } }];
  expect((await load()).names({ takeAwayList })).toBe(groups);
});

it.each([
  ['market', [7]],
  ['franchise', []],
] as const)('tells whom the limit left out in the %s app', async (flavour, excludedTAs) => {
  const { split, events } = await load(flavour);
  split(DELIVERY);
  split(LIMITED);
  const count = excludedTAs.length;
  expect(events.mock.calls).toEqual([
    [
      'takeaways_beyond_mile_restriction',
      { excludedCount: count, excludedTAs, postcode: 'YO1 9TA', value: count },
    ],
  ]);
});

it('hands on the records themselves, so that no card is drawn again', async () => {
  const groups = Object.values((await load()).split({}));
  expect(new Set(groups.flat())).toEqual(new Set(LIST));
  for (const takeaway of groups.flat()) expect(LIST).toContain(takeaway);
});

it.each([
  ['2026-06-05 17:00:00', 'closed'],
  ['2026-06-05 17:00:01', 'open'],
  ['2026-06-06 02:00:00', 'open'],
  ['2026-06-06 02:00:01', 'closed'],
])('by its hours alone, at %s a takeaway is %s', (time, status) => {
  const hours = [
    {
      business_date: '2026-06-05',
      service_type: 'Delivery',
      open_at: '2026-06-05 17:00:00',
      close_at: '2026-06-06 02:00:00',
    },
  ];
  expect(getOpenStatusBasedOnBusinessHours(hours, 'delivery', time)).toBe(status);
  expect(getOpenStatusBasedOnBusinessHours(hours, 'collection', time)).toBe('closed');
});

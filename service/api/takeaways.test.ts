/*
 * Searches the service as a device would and checks its sample takeaways as much as its code: that
 * places have the takeaways they promise, that opening states hold as the hours pass, and that
 * filters, sorts, picks and brands have enough variety. startSearching registers a device and adds
 * search, for the whole answer, and found, for the takeaways of a postcode. The tests about hours
 * move the clock with wait and register again at each step.
 */
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { BIG_CITY_SIZE } from '../data/bigCity.ts';
import { kilometres } from '../data/geography.ts';
import { DEMO_ID } from '../data/people.ts';
import { POSTCODE } from '../data/samplePlaces.ts';
import { md5 } from '../data/sites.ts';
import { CUSTOMER_STORE_ID, type StoreRecord } from '../data/stores.ts';
import { BLOCKING_STORE_ID } from '../data/storesAroundYork.ts';
import { SHUT_STORE_ID } from '../data/storesShutToday.ts';
import { addDays, localTime, momentText } from '../hours.ts';
import { HOUR, startService } from '../testDevice.ts';

const LIST = '/franchise/v2/takeaway/list?app_name=FRANCHISE';
const SITE = 'http://local/yumvia.test';
const FIVE_MILES = 8.05;

async function startSearching() {
  const device = startService();
  await device.register();
  const search = async (query: string) => (await device.call('GET', `${LIST}&${query}`)).body;
  const found = async (postcode: string): Promise<StoreRecord[]> =>
    (await search(`postcode=${postcode}`)).data;
  return { ...device, search, found };
}

test.each([
  ['postcode=yo19ta', 'York'],
  [`postcode=${POSTCODE.withoutSuggestion}`, 'York'],
  [`town=${POSTCODE.york}`, 'York'],
  ['town=antigua-guatemala', 'Antigua Guatemala'],
  ['town=caersws', 'Caersŵs'],
  ['lat=35.6&lng=-82.55', 'Asheville'],
  ['area=Grand Parade', 'Cork'],
])('%s finds the takeaways of %s', async (query, town) => {
  const { value, data } = await (await startSearching()).search(query);
  expect(value.town).toBe(town);
  // Equal sets mean that no takeaway of another town came along, and that at least one came.
  expect(new Set(data.map((store: StoreRecord) => store.town))).toEqual(new Set([town]));
});

test('the sample postcodes show what they promise', async () => {
  const { search, found } = await startSearching();
  expect(await found(POSTCODE.oneTakeaway)).toHaveLength(1);
  const collected = await found(POSTCODE.collectionOnly);
  // One value in the set means that not a single takeaway here delivers; an empty answer would
  // fail.
  expect(new Set(collected.map(({ show_delivery }) => show_delivery))).toEqual(new Set([0]));
  // A place without takeaways is still known by its town, unlike the unknown postcode below, which
  // is an error.
  expect(await search(`postcode=${POSTCODE.noTakeaway}`)).toMatchObject({
    data: [],
    value: { town: 'Hawes' },
  });
  expect((await search(`postcode=${POSTCODE.unknown}`)).error.message).toBe('Invalid postcode.');
});

test('a search goes by name and by brand too', async () => {
  const { search } = await startSearching();
  // toMatchObject also compares the length of a list, so smash has to find this one alone.
  expect((await search('name=smash')).data).toMatchObject([{ name: 'Smash Yard' }]);
  expect((await search('town=york&brand=wok-wagon')).list_types.brands).toEqual({ 'Wok Wagon': 5 });
});

test('in every half hour of a week York has open, pre-order and closed takeaways', async () => {
  const { found, register, wait } = await startSearching();
  // 7 * 48 gives 336 steps, so each half hour of the week comes up once, wherever the clock
  // starts.
  for (let halfHours = 0; halfHours < 7 * 48; halfHours++) {
    await register();
    const restaurants = (await found(POSTCODE.york)).filter(
      ({ businessType }) => businessType === 'restaurant',
    );
    for (const type of ['delivery', 'collection'] as const) {
      const states = restaurants
        .filter((store) => store[`show_${type}`])
        .map(({ store_status, preorder }) => `${store_status[type]} ${preorder}`);
      // Closed with pre-orders and closed without them are two states. Others, such as open
      // without pre-orders, may turn up too.
      expect(states).toEqual(
        expect.arrayContaining(['open ENABLED', 'closed ENABLED', 'closed DISABLED']),
      );
    }
    wait(HOUR / 2);
  }
});

test('a takeaway that is shut today opens tomorrow, whatever the hour', async () => {
  const { call, register, service, wait } = await startSearching();
  const slots = `http://local/static.yumvia.test/lookup/slots/store/${md5(String(SHUT_STORE_ID))}.json`;
  for (let hours = 0; hours < 24; hours += 3) {
    await register();
    const { body } = await call('GET', `/consumer/store?storeId=${SHUT_STORE_ID}`);
    // The first excluded date serves as today, so the test follows the clock past midnight without
    // working out the date itself.
    const [today = ''] = (await (await service.request(slots)).json()).excludedDates;
    const tomorrow = addDays(today, 1);
    expect(body.store_status).toMatchObject({ delivery: 'closed', collection: 'closed' });
    // The next opening and the first listed hours must name the same day, so neither still speaks
    // of today.
    expect([body.next_open, body.business_hours[0].business_date]).toEqual([
      `${tomorrow} 11:00:00`,
      tomorrow,
    ]);
    wait(3 * HOUR);
  }
});

test('an open takeaway lists the running hours first, under the business day', async () => {
  const { found, register, now, wait } = await startSearching();
  for (let hours = 0; hours < 24; hours++) {
    await register();
    const local = localTime(now(), 'Europe/London');
    const time = momentText(local);
    const open = (await found(POSTCODE.york)).filter(
      ({ store_status }) => store_status.delivery === 'open',
    );
    // Without this an hour with nothing open would pass, as the loop below would check nothing.
    expect(open.length).toBeGreaterThan(0);
    for (const { name, business_hours } of open) {
      // The defaults make a takeaway without hours fail, as no time sorts before an empty
      // close_at.
      const [{ open_at = '', close_at = '', business_date } = {}] = business_hours;
      // The name and the time are on both sides so that a failure shows them. Until 05:00 the
      // business day is still the one before: at 04:00 on 13 June it has to be 12 June.
      expect([name, time, open_at <= time && time < close_at, business_date]).toEqual([
        name,
        time,
        true,
        addDays(local.date, local.minutes < 5 * 60 ? -1 : 0),
      ]);
    }
    wait(HOUR);
  }
});

test('in York every filter keeps some and drops some, and every sort has an order of its own', async () => {
  const { search, found } = await startSearching();
  const { cuisines, value } = await search(`postcode=${POSTCODE.york}`);
  const distance = ({ lat, lng }: StoreRecord) =>
    kilometres([value.location.lat, value.location.long], [lat, lng]);
  // These are there at any hour, so the promise holds on the list's first cards too.
  const alwaysOpen = (await found(POSTCODE.york)).filter(
    ({ opening_hours }) => opening_hours.advanced.Delivery.MON?.[0] === '00:00 - 23:59',
  );
  const filters: ((store: StoreRecord) => boolean)[] = [
    ({ rating }) => rating >= 4,
    ({ delivery }) => delivery.charge === 0,
    ({ delivery }) => delivery.charge <= 2,
    ({ discount, advanced_discounts }) => discount > 0 || advanced_discounts.length > 0,
    ({ rating_value }) => Number(rating_value) > 3,
    (store) => distance(store) < FIVE_MILES,
  ];
  // Each gives a number to sort upwards by; the minus puts the highest match, rating or discount
  // first.
  const sorts: ((store: StoreRecord) => number)[] = [
    distance,
    ({ best_match }) => -best_match,
    ({ rating }) => -rating,
    ({ delivery_time }) => Number(delivery_time),
    ({ collection_time }) => Number(collection_time),
    ({ delivery }) => delivery.minimum_order,
    ({ delivery }) => delivery.charge,
    ({ discount }) => -discount,
  ];
  // toSorted leaves alwaysOpen as it is and keeps ties in their order, so each sort starts from
  // the same list. Two sorts that find only ties would come out alike and fail below.
  const orders = sorts.map((by) =>
    alwaysOpen.toSorted((a, b) => by(a) - by(b)).map(({ id }) => id),
  );

  // Each filter turns into a set of its answers: size 2 means that both true and false came up, so
  // it keeps some takeaways and drops others.
  expect(filters.map((keeps) => new Set(alwaysOpen.map(keeps)).size)).toEqual(filters.map(() => 2));
  // Joined into text, since a set compares lists by identity and would count equal orders as
  // different.
  expect(new Set(orders.map(String)).size).toBe(sorts.length);
  expect(cuisines.length).toBeGreaterThan(15);
});

test('York’s discounts fill every band of the offers page', async () => {
  const stores = await (await startSearching()).found(POSTCODE.york);
  // No discount gives -1, 10 gives 0, 11 gives 1, and 25 gives 2, as ceil(2.5) - 1. From 31 on it
  // stays 3.
  const bandOf = ({ discount }: StoreRecord) => Math.min(3, Math.ceil(discount / 10) - 1);
  expect(new Set(stores.map(bandOf))).toEqual(new Set([-1, 0, 1, 2, 3]));
});

test('an offer for Monday to Thursday is sent with Sunday as day 1', async () => {
  const stores = await (await startSearching()).found(POSTCODE.york);
  // Counted from Sunday as 1, Monday is 2 and Thursday 5.
  expect(stores.find(({ id }) => id === CUSTOMER_STORE_ID)?.advanced_discounts).toMatchObject([
    { days: '2,3,4,5', service_type: 3 },
  ]);
});

test('the big city has takeaways that differ and can be opened', async () => {
  const { call, found } = await startSearching();
  const stores = await found(POSTCODE.bigCity);
  // Counts slugs, not takeaways, so two with the same slug would fall short of the size.
  expect(new Set(stores.map(({ slug_name }) => slug_name)).size).toBe(BIG_CITY_SIZE);

  const { id, slug_name } = stores.at(-1) ?? {};
  expect((await call('GET', `/consumer/store?storeId=${id}`)).body.slug_name).toBe(slug_name);
  const details = await call('POST', '/franchise/takeaway/details', { slug_name });
  expect(details.body.data).toMatchObject([{ id }]);
});

test('the picks fill a top-10 list with takeaways of the search', async () => {
  const { call, found } = await startSearching();
  const ids = (await found(POSTCODE.york)).map(({ id }) => id);
  const { body } = await call('GET', `/franchise/top/picks/list?postcode=${POSTCODE.york}`);
  const popular = body.data.find((list: TakeawayListItem) => list.slug_name === 'popular-spots');
  expect(popular.store_list.length).toBeGreaterThanOrEqual(10);
  // The picks may not name a takeaway that the search for the same postcode leaves out.
  expect(ids).toEqual(expect.arrayContaining(popular.store_list));
});

test.each([
  'http://local/recommendations-qa.yumvia.test',
  'http://local/recommendations.yumvia.test/v2',
  `${SITE}/api/recommendations/takeaway`,
])('%s recommends a customer’s favourites first, and to nobody else', async (address) => {
  const { call, signIn } = startService();
  await signIn();
  await call('PUT', '/consumer/stores/favourites', { favourite: 'YES', store_id: [810106] });
  // The id is free to differ from the signed-in customer's, which is what earns the second call
  // its 422.
  const ask = (id: number) => call('GET', `${address}?postcode=YO19TA&customer_id=${id}`);
  expect((await ask(DEMO_ID)).body.Data[0].id).toBe(810106);
  expect((await ask(DEMO_ID + 1)).status).toBe(422);
});

test('only the demo customer is blocked, and favourites need a sign-in', async () => {
  const { call, signIn } = await startSearching();
  const blocks = async () => (await call('GET', '/consumer/stores/list')).body.customer.stores;
  // Before the sign-in the same device has no block, and its favourites are refused with a 401.
  expect(await blocks()).toEqual([]);
  expect((await call('GET', '/consumer/stores/favourites')).status).toBe(401);
  await signIn();
  expect(await blocks()).toMatchObject([{ id: BLOCKING_STORE_ID }]);
});

test('a brand’s page has its branches and its towns, and texts if it wrote some', async () => {
  const { call } = await startSearching();
  const brand = async (slug: string) => (await call('GET', `/brand/details?brand=${slug}`)).body;
  const { data } = await brand('copper-samosa');
  // A branch under any other name would raise the size above 1.
  expect(new Set(data.stores.map(({ name }: StoreRecord) => name)).size).toBe(1);
  expect(data.located_at).toHaveLength(7);
  // A brand that wrote no text still has an empty description, not a missing one.
  expect((await brand('wok-wagon')).data.brand).toMatchObject({
    name: 'Wok Wagon',
    description: '',
  });
  expect((await brand('nobody')).error).toBeDefined();
});

test('a site’s index lists the cuisines and towns of its own country', async () => {
  const { call } = await startSearching();
  const townsOf = (cuisine: string) =>
    call('POST', `${SITE}/api/yumvia/cuisine/filter`, { cuisine });
  for (const word of ['fish-chips', 'fish-and-chips'])
    expect((await townsOf(word)).body.data).toEqual(['Skipton', 'Whitby', 'York']);
  expect((await townsOf('moon cheese')).body.error.code).toBe(400);

  const irish = async (file: string) =>
    (await call('GET', `http://local/yumvia-ie.test/${file}`)).body;
  // The host alone makes this answer Irish. For plain letters btoa gives the same base64 as the
  // service.
  expect((await irish('location.json')).response.city_list).toEqual({ C: [btoa('Cork')] });
  expect((await irish('viewCuisines.json')).data).toHaveLength(4);
});

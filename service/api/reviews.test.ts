/*
 * Checks that reviews agree wherever they are shown: in the order lists, on the receipt, in a
 * takeaway's list and in its counts of stars. The tests share a helper that signs in and collects
 * these views in one go, so that states before and after a change can be compared. The demo order
 * serves as the one to review, and each test has a service of its own.
 */
import type { RatingCount, ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import { DEMO_ORDER_ID } from '../data/pastOrders.ts';
import { REGULAR_ID } from '../data/people.ts';
import { CUSTOMER_STORE_ID, STORES } from '../data/stores.ts';
import { ASK_POSTCODE_STORE_ID } from '../data/storesAroundYork.ts';
import { startService } from '../testDevice.ts';

const REVIEW = '/consumer/v2/review';

async function startReviewing() {
  const device = startService();
  await device.signIn();
  const { call } = device;
  // Extra parameters are appended to a query that has begun, so they must start with an ampersand.
  const at = (store: number, query = '') =>
    call('GET', `/consumer/reviews?app_name=FRANCHISE&storeId=${store}${query}`);
  const counts = async (): Promise<RatingCount[]> =>
    (await call('GET', `/consumer/review/ratings?storeId=${CUSTOMER_STORE_ID}`)).body.data;
  /** What each of the places says that a review shows in. */
  const seen = async () => {
    const order = ({ id }: { id: number }) => id === DEMO_ORDER_ID;
    const receipt = (await call('GET', `/consumer/orders/${DEMO_ORDER_ID}/receipt`)).body.data;
    // The takeaway's list starts with the latest review, so its first entry is the one just given.
    const newest: ReviewRecord = (await at(CUSTOMER_STORE_ID)).body.data[0];
    return {
      reviews: [
        (await call('GET', '/consumer/orders')).body.data.find(order).review,
        (await call('GET', '/consumer/menu/recent/order')).body.data.find(order).review,
        receipt.review,
      ] as ReviewRecord[],
      newest,
      receipt,
      five: (await counts()).find(({ rating }) => rating === 5)?.count ?? 0,
    };
  };
  return { ...device, at, counts, seen };
}

test('each takeaway has as many reviews as its card says, and their mean is its rating', () => {
  const { reviews } = startService().service.backEnd;
  for (const store of STORES) {
    const all = reviews.of(store);
    // A review counts as the mean of its three marks: 5, 4 and 3 make 4. The sum is divided by the
    // number of reviews and rounded to one decimal.
    const total = all.reduce(
      (sum, { value, delivery, food }) =>
        sum + (Number(value) + Number(delivery) + Number(food)) / 3,
      0,
    );
    // The divisor is at least 1, so a takeaway without reviews gets a mean of 0 and not NaN.
    const mean = Math.round((total / Math.max(1, all.length)) * 10) / 10;
    const [rating, count] = store.rating;
    expect([store.name, mean, all.length]).toEqual([store.name, Number(rating.toFixed(1)), count]);
  }
});

test('a list comes page by page, and of one number of stars', async () => {
  const { at, call, counts } = await startReviewing();
  // The first request names no page and must give the first one.
  const pages = [
    await at(ASK_POSTCODE_STORE_ID),
    await at(ASK_POSTCODE_STORE_ID, '&page=2'),
    await at(ASK_POSTCODE_STORE_ID, '&page=3'),
  ];
  expect(pages.map(({ body }) => body.data.length)).toEqual([20, 20, 18]);
  expect(pages.map(({ body }) => Boolean(body.next_page_url))).toEqual([true, true, false]);
  const ids = pages.flatMap(({ body }) => body.data.map(({ id }: ReviewRecord) => id));
  // The pages hold 20, 20 and 18 reviews; 58 different ids show that none is repeated from page to
  // page.
  expect(new Set(ids).size).toBe(58);

  // The count of two-star reviews is the measure for both lists, the public one and the
  // franchise's, with a limit high enough to hold them on one page.
  const twos = (await counts()).find(({ rating }) => rating === 2)?.count ?? 0;
  const ofFranchise = (rating: unknown) =>
    call('POST', `/franchise/reviews?limit=100`, { store_id: CUSTOMER_STORE_ID, rating });
  expect((await at(CUSTOMER_STORE_ID, '&rating=2&limit=100')).body.data).toHaveLength(twos);
  expect((await ofFranchise(2)).body.data).toHaveLength(twos);
  // The word All lifts the filter, and the list is then cut at the limit.
  expect((await ofFranchise('All')).body.data).toHaveLength(100);
});

test('a review is one record: it shows everywhere, changed and deleted too, and can be given anew', async () => {
  const { call, seen } = await startReviewing();
  const before = await seen();
  const [line] = before.receipt.item;
  // Dishes are rated by their line on the receipt; the id is sent as it stands there and comes
  // back as text.
  const item_review = [{ cart_id: line.id, item_id: line.item_id, rating: 5 }];
  const given = { order_info_id: DEMO_ORDER_ID, name: 'Robin Hale', host: false, device: '{}' };
  const post = (more: object) => call('POST', REVIEW, { ...given, ...more });

  expect((await post({ order_review: 5, message: 'Perfect', item_review })).status).toBe(200);
  const posted = await seen();
  // Only one mark is sent, and it has to fill the marks for delivery and food too.
  const whole = { value: 5, delivery: 5, food: 5, message: 'Perfect', is_ignored: 'NO' };
  for (const review of [...posted.reviews, posted.newest]) expect(review).toMatchObject(whole);
  expect(posted.five).toBe(before.five + 1);
  expect(posted.receipt.item_review).toMatchObject([{ cart_id: String(line.id), value: 5 }]);
  // An order has one review, so a second one is refused with an error on the order's field.
  expect((await post({ order_review: 1 })).body.errors).toEqual({
    order_info_id: ['The order info id has already been taken.'],
  });

  // The id is kept, since the same address is used again after the deletion.
  const path = `${REVIEW}/${posted.newest.id}`;
  // Only the mark for food is sent; the others and the message must stay.
  await call('PUT', path, { food: 2 });
  // Asking to ignore an order that already has a review must not hide that review: is_ignored is
  // still NO below.
  await call('POST', '/consumer/review', { ...given, is_ignored: 'YES' });
  const changed = await seen();
  for (const review of [...changed.reviews, changed.newest]) {
    expect(review).toMatchObject({ ...whole, food: 2 });
  }

  await call('DELETE', `/consumer/review/${posted.newest.id}`);
  const deleted = await seen();
  // After deletion the three views of the order show it as ignored and without a mark, while the
  // takeaway's list begins with the earlier review again.
  expect(deleted.reviews.map(({ is_ignored, value }) => [is_ignored, value])).toEqual(
    Array.from({ length: 3 }, () => ['YES', undefined]),
  );
  expect(deleted.newest).toEqual(before.newest);
  // Changing the deleted review gives it anew. The old message must not come back with it.
  expect((await call('PUT', path, { order_review: 4.67 })).status).toBe(200);
  expect((await seen()).newest).toMatchObject({ value: 4.67, message: '' });
});

test('nobody reviews another person’s order, or gives more than five stars', async () => {
  const { call, carry, service } = await startReviewing();
  const post = (order_review: number) =>
    call('POST', REVIEW, { order_info_id: DEMO_ORDER_ID, order_review });
  // Marks just outside the range are refused and store nothing, so the 3 that follow can still be
  // given.
  expect([(await post(0)).status, (await post(6)).status]).toEqual([422, 422]);
  await post(3);
  // Read straight from the stored order, because the next caller is a different customer.
  const id = service.backEnd.orders.placed(DEMO_ORDER_ID)?.review?.id;
  // From here on the calls carry the session of another customer.
  carry(service.backEnd.sessions.openFor(REGULAR_ID).access_token);
  // Each way to write is tried in turn. The first one has to fail with 403 although the order
  // already has a review, so whose order it is must be settled before that.
  const tries = [
    await post(1),
    await call('PUT', `${REVIEW}/${id}`, { order_review: 1 }),
    await call('DELETE', `/consumer/review/${id}`),
    await call('POST', '/consumer/review', { order_info_id: DEMO_ORDER_ID, is_ignored: 'YES' }),
  ];
  expect(tries.map(({ status }) => status)).toEqual([403, 403, 403, 403]);
});

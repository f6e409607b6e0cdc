/*
 * Asks the service, as a registered device, for a takeaway's photos, hygiene rating and page
 * record. The table covers completed ratings with and without a badge, an awaited one and a
 * missing one. The last test checks that the page and the slot file agree on a holiday.
 */
import { md5 } from '../data/sites.ts';
import { CUSTOMER_STORE_ID, storeBySlug } from '../data/stores.ts';
import { startService } from '../testDevice.ts';

const idOf = (slug: string) => storeBySlug(slug)?.id;
const FIGURES = { scheme_type: 'FHRS', status: 'Completed', rating_value: expect.any(String) };
/**
 * Matches by the folder only, so the badge's file name is free to differ.
 */
const badge = expect.stringContaining('/hygiene/');

test.each([
  [CUSTOMER_STORE_ID, 8, { ...FIGURES, image_url: badge }],
  [idOf('carriage-works-food-hall'), 9, { ...FIGURES, image_url: badge }],
  [idOf('olive-tree-souvlaki'), 5, { ...FIGURES, image_url: undefined }],
  [idOf('hickory-pit'), 5, { scheme_type: 'FHIS', image_url: badge }],
  [idOf('cluck-crumb'), 5, { status: 'AwaitingInspection', url: expect.any(String) }],
  [idOf('wheatsheaf-deli'), 0, { status: 'NOT_AVAILABLE' }],
])('takeaway %i has %i photos and a hygiene rating of its kind', async (id, photos, rating) => {
  const { call, register } = startService();
  await register();
  const { data } = (await call('GET', `/consumer/gallery?storeId=${id}`)).body;
  // Counts different pictures, so a repeated one can't fill the number.
  expect(new Set(data.map(({ image }: { image: string }) => image)).size).toBe(photos);
  const answer = (await call('GET', `/consumer/takeaway/rating?storeId=${id}`)).body;
  // JSON leaves out undefined fields, but toMatchObject wants the key to be there; the default
  // puts image_url back for the row that expects none.
  expect({ image_url: undefined, ...answer }).toMatchObject(rating);
});

test('a page has its cuisines as records, and no order is taken for a holiday', async () => {
  const { call, register, service } = startService();
  await register();
  const id = idOf('smash-yard');
  const { body } = await call('GET', `/consumer/store?storeId=${id}`);
  expect(body.cuisines[0]).toEqual({ name: 'Burgers', image_url: expect.any(String) });
  expect(body.holiday_opening_hours).toEqual([{ date: '2026-06-12', status: 'CLOSED' }]);
  const slots = `http://local/static.yumvia.test/lookup/slots/store/${md5(String(id))}.json`;
  const { excludedDates } = await (await service.request(slots)).json();
  expect(excludedDates).toEqual(['2026-06-12']);
});

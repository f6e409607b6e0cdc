/*
 * Tests the address book, the delivery lookups and the guest's token through calls to the service,
 * as a device would make them. Each test starts a service for itself, with or without a signed-in
 * customer. The book is read back through the api after a change, so the tests judge what a later
 * call would see and not only the answer to the change itself.
 */
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { DEMO_ADDRESSES, STRANGERS_ADDRESS } from '../data/addresses.ts';
import { POSTCODE } from '../data/samplePlaces.ts';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { startService } from '../testDevice.ts';

const BOOK = '/consumer/v2/address';
const { home, flat, highMinimum, outsideEveryArea, withoutPosition } = DEMO_ADDRESSES;
const NEW = {
  house_number: '12',
  address_line1: 'Marygate',
  address_line2: 'York',
  postcode: 'YO30 7BH',
};

async function signedIn() {
  const { call, signIn } = startService();
  await signIn();
  const book = async (): Promise<AddressRecord[]> => (await call('GET', BOOK)).body.data;
  return { call, book };
}

test('an address is added, changed and deleted, and only one is primary', async () => {
  const { call, book } = await signedIn();
  const before = await book();
  // Sends the id of an address that exists already. The new one must get an id of its own: had it
  // overwritten the flat, the flat would be missing from the list at the end.
  const { body } = await call('POST', BOOK, { ...NEW, id: flat.id, is_primary: 'YES' });
  const id = body.resource_id;
  // Sends two fields only; the expectation below shows that the others, and being primary, stay as
  // they were.
  await call('PUT', `${BOOK}/${id}`, { house_number: '14', entry_code: '77' });
  expect((await book()).filter(({ is_primary }) => is_primary === 'YES')).toMatchObject([
    { ...NEW, id, house_number: '14', entry_code: '77' },
  ]);

  await call('DELETE', `${BOOK}/${id}`);
  // Compares ids alone, since the address that was primary before may have lost that mark to the
  // new one.
  expect((await book()).map((address) => address.id)).toEqual(before.map((address) => address.id));
});

type Refused = [method: string, path: string, sent: object | undefined, status: number];

// The first line makes four rows, each with one required field of `NEW` taken out. A blank
// postcode counts as missing even in a change. Another customer's address answers 404 and not 403,
// as if it weren't there.
test.each<Refused>([
  ...Object.keys(NEW).map((field): Refused => ['POST', '', { ...NEW, [field]: undefined }, 422]),
  ['PUT', `/${home.id}`, { postcode: ' ' }, 422],
  ['PUT', `/${STRANGERS_ADDRESS.id}`, NEW, 404],
  ['DELETE', `/${STRANGERS_ADDRESS.id}`, undefined, 404],
])('%s %s %j is refused and changes nothing', async (method, path, sent, status) => {
  const { call, book } = await signedIn();
  const before = await book();
  expect((await call(method, BOOK + path, sent)).status).toBe(status);
  expect(await book()).toEqual(before);
});

test('the address book needs a sign-in', async () => {
  const { call, register } = startService();
  // Registers but doesn't sign in, so the 401s below are about the missing customer.
  await register();
  const answers = await Promise.all([
    call('GET', BOOK),
    call('POST', BOOK, NEW),
    call('PUT', `${BOOK}/${home.id}`, NEW),
    call('DELETE', `${BOOK}/${home.id}`),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([401, 401, 401, 401]);
});

const NEAR = { charge: '1.50', minimum_order: '12.00', free_delivery_above: '36.00' };

test.each([
  ['a near address', home, [{ ...NEAR, is_tpi_driver: '0' }]],
  ['one without position', withoutPosition, [NEAR]],
  ['a postcode alone', { postcode: POSTCODE.withoutSuggestion }, [NEAR]],
  ['a far address', highMinimum, [{ charge: '4.50', minimum_order: '30.00', is_tpi_driver: '1' }]],
  ['one outside', outsideEveryArea, []],
  ['an unknown postcode', { postcode: POSTCODE.unknown }, []],
  ['a takeaway that only collects', { ...home, host: 'riverside-pho-boat.test' }, []],
])('delivery for %s', async (_, address, data) => {
  const { call } = await signedIn();
  const lookUp = async (path: string) =>
    (await call('POST', `/consumer/lookup/${path}?storeId=${CUSTOMER_STORE_ID}`, address)).body;
  // `toMatchObject` ignores fields that a row doesn't name, but wants arrays of equal length: `[]`
  // passes only when no charge at all comes back.
  expect((await lookUp('delivery_charge')).data).toMatchObject(data);
  // Both lookups must agree: where the first gives an empty list, this one gives an error that
  // mentions the postcode.
  expect(await lookUp('delivery/ask')).toMatchObject(
    data.length > 0 ? { data } : { error: { message: expect.stringContaining('postcode') } },
  );
});

test('a guest gets a token, for delivery only with an address', async () => {
  const { call, register } = startService();
  await register();
  const guest = {
    storeId: CUSTOMER_STORE_ID,
    firstName: 'Sam',
    lastName: 'Reed',
    mobileNo: '07700900321',
    email: 'sam@example.test',
  };
  const send = (sending: string) => call('POST', '/guest/consumer/profile', { ...guest, sending });
  expect((await send('collection')).body.token).toEqual(expect.any(String));
  // The same guest without an address is fine for collection; for delivery the refusal names the
  // missing field.
  expect((await send('to')).body.errors).toHaveProperty('postcode');
});

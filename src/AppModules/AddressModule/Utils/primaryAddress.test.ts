/*
 * Deletes an address by way of deletePrimaryAddressHelper in a started app, and checks both the id
 * that it returns and the analytics event.
 */
import { noteEvents } from '#/testing/places';
import { startApp } from '#/testing/startApp';
import { getAddressSuccessAction } from '../AddressResultActions';

const at = (id: number, is_primary = 'NO') => ({
  id,
  is_primary,
  address_line1: `Street ${id}`,
  address_line2: 'York',
  postcode: 'YO1',
});

// In the last row no address is marked as primary: 2 is still named as the next one, but no event
// is expected, as there is no previous address to report.
test.each([
  [[at(1, 'YES'), at(2), at(3)], 1, 3, 'Street 3, York, YO1'],
  [[at(1), at(2), at(3, 'YES')], 3, 2, 'Street 2, York, YO1'],
  [[at(1, 'YES'), at(2)], 2, undefined, undefined],
  [[at(1, 'YES')], 1, undefined, undefined],
  [[at(1), at(2)], 1, 2, undefined],
])('which address becomes the primary one after a delete: %#', async (data, id, next, city) => {
  const app = await startApp();
  app.store.dispatch(getAddressSuccessAction({ data }));
  const events = await noteEvents();
  const { deletePrimaryAddressHelper } = await import('./primaryAddress');
  const primaries = data.filter(({ is_primary }) => is_primary === 'YES');
  expect(deletePrimaryAddressHelper(data, primaries, id)).toBe(next);
  expect(events.home_address_changed).toEqual(
    city && expect.objectContaining({ current_city: city }),
  );
});

/*
 * Checks the calendar entries built from a booking, on a phone build and on a site build. Each
 * test calls loadBuild first and imports buildUrl afterwards, so that the module is evaluated
 * under the chosen build.
 */
import { loadBuild } from '#/testing/loadBuild';

/**
 * A table for four from 19:30 to 21:00, London time; the date decides between winter and summer
 * time, and the name can carry awkward characters.
 */
async function entryOf(date: string, name = 'Tavola') {
  const { formEventData } = await import('#/K3VBaseModule/Utils/TableBookingEvent');
  return formEventData(
    {
      timeZone: 'Europe/London',
      countryId: 1,
      countryIso: 'GB',
      storeConfigResponse: { name, street: 'Fossgate', interval_table_booking: 90 },
    },
    { selectedTime: '19:30-21:00', formattedSelectedDate: date, noOfPersons: '4' },
  );
}

it('tells each calendar of a phone the moment, in winter and in summer', async () => {
  loadBuild({ flavour: 'customer' });
  const { buildUrl } = await import('./buildUrl');
  const google = new URL(buildUrl(await entryOf('2025-01-31'), 'google'));
  expect(google.pathname).toBe('/calendar/render');
  // In January London is at UTC, so 19:30 stays 193000Z and the end is 210000Z.
  expect(google.searchParams.get('dates')).toBe('20250131T193000Z/20250131T210000Z');
  const summer = await entryOf('2025-07-31', 'Salt & Pepper #1');
  const app = new URL(buildUrl(summer, 'outlook', true));
  const page = new URL(buildUrl(summer, 'outlook'));
  expect([app.protocol, page.pathname]).toEqual(['ms-outlook:', '/calendar/0/deeplink/compose']);
  for (const [address, title] of [
    [app, 'title'],
    [page, 'subject'],
  ] as const) {
    // In July London is an hour ahead of UTC, so 19:30 becomes 18:30Z.
    expect(address.searchParams.get('startdt')).toBe('2025-07-31T18:30:00.000Z');
    // Parsing the address proves the encoding: a raw "&" would cut the title short, and a raw "#"
    // would start the fragment.
    expect(address.searchParams.get(title)).toBe('Reservation at Salt & Pepper #1');
  }
  expect(buildUrl(summer, 'apple')).toBe('');
});

it('lets no name begin a field of its own in the calendar file of a site', async () => {
  loadBuild({ flavour: 'customer', kind: 'site' });
  const { buildUrl } = await import('./buildUrl');
  const file = buildUrl(await entryOf('2025-01-31', 'Salt; Pepper, #1\nATTENDEE:x\\y'), 'apple');
  const lines = file.split('\n');
  // A line break let through from the name would make a twelfth line, which a calendar would read
  // as an ATTENDEE field.
  expect(lines).toHaveLength(11);
  expect(lines[6]).toBe('SUMMARY:Reservation at Salt\\; Pepper\\, #1\\nATTENDEE:x\\\\y');
});

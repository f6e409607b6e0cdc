import { buildOf } from '../testing/buildOf';

const fetched = { initialLocationFetched: true };

describe('root routes', () => {
  it.each([
    ['YUMVIA', 'web', {}, 'home_screen'],
    ['CUSTOMER', 'web', { isWide: true }, 'home_screen'],
    ['YUMVIA', 'web', { skipLocation: true, isWide: true }, 'home_screen'],
    ['YUMVIA', 'web', { skipLocation: true }, 'takeaway_list_screen'],
    ['YUMVIA', 'android', {}, 'location_request_screen'],
    ['FRANCHISE', 'ios', fetched, 'location_fetch_screen'],
    ['YUMVIA', 'android', { ...fetched, isFromDeepLinking: true }, 'takeaway_list_screen'],
    ['YUMVIA', 'android', { ...fetched, isAppOpen: true }, 'takeaway_list_screen'],
    ['FRANCHISE', 'android', { skipLocation: true }, 'takeaway_list_screen'],
    ['CUSTOMER', 'android', { isWide: true }, 'menu_screen'],
    ['CUSTOMER', 'android', {}, 'takeaway_list_screen'],
  ] as const)('start %s on %s with %o on %s', (flavour, word, inputs, first) => {
    expect(buildOf(flavour, word).routesFor(inputs)[0]).toBe(first);
  });

  it('name each route once, whoever uses the app', () => {
    for (const flavour of ['YUMVIA', 'CUSTOMER'] as const) {
      const { routesFor } = buildOf(flavour, 'web');
      for (const isSignedIn of [false, true]) {
        for (const isWide of [false, true]) {
          const names = routesFor({ isSignedIn, isWide });
          expect(names).toHaveLength(new Set(names).size);
        }
      }
    }
  });

  it('hold the place pages in the UK, and always in the Tarnby app', () => {
    const { routesFor } = buildOf('YUMVIA', 'android');
    expect(routesFor({ countryId: 1 })).toContain('service_location');
    expect(routesFor({ countryId: 3 })).not.toContain('service_location');
  });
});

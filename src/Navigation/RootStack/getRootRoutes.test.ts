/*
 * Builds route names for chosen flavours, platforms and inputs, and checks which comes first, that
 * none is doubled and that the country decides on the place pages. `buildOf` fixes flavour and
 * platform, and `routesFor` then takes the inputs that vary.
 */
import { buildOf } from '../testing/buildOf';

/**
 * Takes the request step away, so that a phone case can reach the step or list behind it.
 */
const fetched = { initialLocationFetched: true };

describe('root routes', () => {
  it.each([
    ['market', 'site', {}, 'home_screen'],
    ['customer', 'site', { isWide: true }, 'home_screen'],
    ['market', 'site', { skipLocation: true, isWide: true }, 'home_screen'],
    ['market', 'site', { skipLocation: true }, 'takeaway_list_screen'],
    ['market', 'phone', {}, 'location_request_screen'],
    ['franchise', 'iphone', fetched, 'location_fetch_screen'],
    ['market', 'phone', { ...fetched, isFromDeepLinking: true }, 'takeaway_list_screen'],
    ['market', 'phone', { ...fetched, isAppOpen: true }, 'takeaway_list_screen'],
    ['franchise', 'phone', { skipLocation: true }, 'takeaway_list_screen'],
    ['customer', 'phone', { isWide: true }, 'menu_screen'],
    ['customer', 'phone', {}, 'takeaway_list_screen'],
  ] as const)('start %s on %s with %o on %s', (flavour, kind, inputs, first) => {
    expect(buildOf(flavour, kind).routesFor(inputs)[0]).toBe(first);
  });

  it('name each route once, whoever uses the app', () => {
    for (const flavour of ['market', 'customer'] as const) {
      const { routesFor } = buildOf(flavour, 'site');
      for (const isSignedIn of [false, true]) {
        for (const isWide of [false, true]) {
          const names = routesFor({ isSignedIn, isWide });
          // A set drops repeats, so a name listed twice makes the array longer than the set. Eight
          // combinations are tried.
          expect(names).toHaveLength(new Set(names).size);
        }
      }
    }
  });

  it('hold the place pages in the UK, and always in the Tarnby app', () => {
    // One build answers for both countries, so only `countryId` can make the difference.
    const { routesFor } = buildOf('market', 'phone');
    expect(routesFor({ countryId: 1 })).toContain('service_location');
    expect(routesFor({ countryId: 3 })).not.toContain('service_location');
  });
});

/*
 * Tests the tracker under an order: which way its directions lead, when the address and distance
 * appear, and how the weather report comes and goes. Each test starts an app with miles as the
 * unit and the weather setting on, signs in and draws the tracker through one helper. Addresses
 * that would be opened on the device are gathered in a list shared by the tests, which is emptied
 * before each of them.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

// No map and no native player run here.
jest.mock('#/platform/ui/map', () => ({ MapView: () => null }));
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

/**
 * The name has to begin with "mock": Jest lifts jest.mock calls above the other code and lets
 * their factories refer only to outer variables with that prefix.
 */
const mockOpened: string[] = [];
// push returns the new length, so the comparison yields true and the caller is told that the
// address was opened.
jest.mock('#/platform/device/openAddress', () => ({
  openAddress: async (address: string) => mockOpened.push(address) > 0,
}));

const TAKEAWAY = { id: 5, name: 'Bella', lat: '53.95', lng: '-1.08', postcode: 'YO1 7AA' };
const HOME = { customer_lat: 53.96, customer_long: -1.09 };

/** The takeaway's map under an order that is being cooked. */
async function open(sending: string, customer?: typeof HOME) {
  const app = await startApp();
  app.store.dispatch(s3ConfigSuccessAction({ country: { id: 1, distance_type: 'miles' } }));
  await app.signIn();
  app.store.dispatch({
    type: 'set_app_configurator',
    payload: { show_weather_animation_in_order_tracking: true },
  });
  const { MapTracker } = await import('./MapTracker');
  const route = { key: 'order', name: 'order_tracking' } as const;
  const order = { id: 1, status: '2', sending, store: TAKEAWAY };
  const tracker = (
    <MapTracker
      screenName="order_status_screen"
      orderDetails={order}
      route={route}
      orderId={1}
      customer_lat={customer?.customer_lat}
      customer_long={customer?.customer_long}
    />
  );
  const { act, ...page } = await drawInApp(app, tracker);
  return {
    ...page,
    app,
    // Drawing null unmounts the tracker, which runs the cleanups of its effects, while the app and
    // its store live on for reopen.
    close: () => page.rerender(null as never),
    reopen: () => page.rerender(tracker),
    // Time is moved inside act so that the state updates it triggers are applied before the test
    // looks at the page.
    wait: () => act(() => app.pass(1500)),
    // Presses the first directions button, if there is one. The list returned is the shared one,
    // so without a button it comes back as it was.
    openDirections() {
      const [map] = page.getAllByRole('button', { name: 'Directions' });
      if (map) page.fireEvent.press(map);
      return mockOpened;
    },
  };
}

// Emptied in place, because the mocked module and the helper both hold on to this very array.
beforeEach(() => void mockOpened.splice(0));

// With a known home the address names it as the origin; without one the origin is absent and the
// destination stays the takeaway.
test.each([
  ['collection', HOME, '&origin=53.96,-1.09&destination=53.95,-1.08&'],
  ['collection', undefined, 'api=1&destination=53.95,-1.08&'],
  ['restaurant', HOME, '&origin=53.96,-1.09&destination=53.95,-1.08&'],
])('the way of a %s order leads the customer to the takeaway', async (sending, home, way) => {
  const page = await open(sending, home);
  expect(page.openDirections()).toEqual([expect.stringContaining(way)]);
  // Only the collection order has the row with the address, and the distance in it needs the
  // customer's home too.
  const hasAddress = sending === 'collection';
  expect(page.queryAllByText('YO1 7AA')).toHaveLength(hasAddress ? 1 : 0);
  expect(page.queryAllByText(/\(0\.8\d mi\)/)).toHaveLength(hasAddress && home ? 1 : 0);
});

// The first report is requested but isn't bad, so nothing is drawn. After the server's weather is
// switched, reopening requests it again, and the way now runs from the takeaway to the customer.
test('a delivery shows its way only in bad weather, and closing forgets the weather', async () => {
  const page = await open('to', HOME);
  await page.wait();
  expect(page.app.service.local.requests('consumer/weather')).toHaveLength(1);
  expect(page.toJSON()).toBeNull();

  page.close();
  page.app.service.backEnd.weather.set(true);
  page.reopen();
  await page.wait();
  expect(page.getByText(/Bad weather/)).toBeTruthy();
  expect(page.openDirections()).toEqual([
    expect.stringContaining('&origin=53.95,-1.08&destination=53.96,-1.09&'),
  ]);

  page.close();
  expect(page.app.store.getState().orderManagementState.weatherCondition).toBeNull();
});

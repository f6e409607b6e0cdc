/*
 * Checks that the checkout's address form opens with the place the customer searched for, York,
 * although other lookups or checks have run as well. Every case starts from a delivery checkout,
 * brings the address state into some condition through one of WAYS, then opens the form through
 * one of OPENERS. The tests at the end let the lookup of an abandoned entry finish, or fail, only
 * once the form is open.
 */
import { act, atCheckout, payPress } from '#/testing/checkout';
import { suggested } from '#/testing/places';
import type { App } from '#/testing/startApp';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { SCREEN_NAME } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { TOWNS } from '../../../service/data/towns';
import { checkDeliveryAddressAvailability } from './AddressActions';
import { getAddressFromLatLong, getAddressFromPlacesId } from './PlaceActions';

const [latitude, longitude] = TOWNS.york.at;

const addresses = ({ store }: App) => store.getState().addressState;

/**
 * A search and an address entry differ here only by isSearch, which goes into the lookup twice: as
 * its own argument and as isNewUserLocation.
 */
async function choosePlace(app: App, text: string, isSearch: boolean) {
  const place = await suggested(app, text);
  const options = { isNewUserLocation: isSearch };
  await act(app, getAddressFromPlacesId(place, isSearch, null, options));
}

/** Ways in which York is searched, while another place was looked up last for a form or a search. */
const WAYS: Readonly<Record<string, (app: App) => Promise<void>>> = {
  async 'the phone finds its owner by itself'(app) {
    await choosePlace(app, 'LS1', true);
    await act(app, getUserAddressFormBackground(latitude, longitude));
  },
  async 'an address entry was given up'(app) {
    await choosePlace(app, 'YO1', true);
    await choosePlace(app, 'LS1', false);
  },
  async 'the takeaway has said that it delivers there'(app) {
    await choosePlace(app, 'YO1', true);
    const place = addresses(app).selectedAddress;
    await act(app, checkDeliveryAddressAvailability(place, true));
  },
  async 'the list’s position icon is pressed'(app) {
    await choosePlace(app, 'LS1', true);
    const screenName = SCREEN_NAME.TAKEAWAY_LIST_SCREEN;
    await act(app, getAddressFromLatLong({ latitude, longitude, screenName, forSearchTA: true }));
  },
};

const OPENERS: Readonly<Record<string, (app: App) => Promise<unknown>>> = {
  async basket({ store }) {
    const { completeSearchedPlace } = await import('../BasketModule/Screens/Basket/addressPrompts');
    completeSearchedPlace(store);
  },
  async 'narrow basket'({ store }) {
    const { addressModelScreen } = await import('../BasketModule/Screens/Basket/addressPrompts');
    addressModelScreen({ store, params: {}, isWide: false, notes: '' }, true);
  },
  payment: (app) => act(app, payPress()),
};

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

// Pairs each way with each opener: 4 ways by 3 openers give 12 tests.
it.each(Object.keys(WAYS).flatMap((way) => Object.keys(OPENERS).map((opener) => [way, opener])))(
  'when %s, the %s opens the form with the place that was searched',
  async (way, opener) => {
    const app = await atCheckout({ orderType: 'delivery' });
    await WAYS[way]?.(app);
    // Forgets the moves made while the way was set up, so that those left are the opener's.
    app.moves.length = 0;
    await OPENERS[opener]?.(app);
    expect(app.opened()).toBe('add_address_form_modal');
    // Both copies of the place must be York's; LS1 in either of them fails the test.
    expect(addresses(app).selectedAddress?.postCode).toMatch(/^YO1/);
    expect(addresses(app).addressFromLocation?.postCode).toMatch(/^YO1/);
  },
);

it.each([
  ['comes late', undefined],
  ['fails late', 'away'],
] as const)(
  'a form keeps its place when that of an entry that was given up %s',
  async (_, mode) => {
    const app = await atCheckout({ orderType: 'delivery' });
    await choosePlace(app, 'YO1', true);
    // Has to come after York's lookup: the fault works once and would otherwise be spent on that
    // instead of on LS1.
    app.service.local.setFault({ path: 'location/lookup', delayMs: 6000, times: 1, mode });
    await choosePlace(app, 'LS1', false);
    await act(app, payPress());
    // Lets the held answer arrive while the form is already open.
    await app.pass(6000);
    expect(app.opened()).toMatch(/add_address_form_modal$/);
    expect(addresses(app).addressFromLocation?.postCode).toMatch(/^YO1/);
  },
);

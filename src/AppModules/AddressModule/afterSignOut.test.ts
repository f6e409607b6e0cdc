/*
 * Checks what an address search leaves in the store once the session is over, whether by signing
 * out or because the back end has ended it. The first test fills the store with a saved address,
 * searches and then signs out; the other two end the session on the service first, so that the
 * search itself runs into it. What may stay is the place with its id set to null, while the
 * owner's own texts must be gone.
 */
import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { act, atCheckout } from '#/testing/checkout';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import {
  getTakeawayListAction,
  getTakeawayListByPostcodeAction,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { onLogoutAction } from '../AuthModule/AuthActions';
import { getSelectedAddressFromAFP } from '../MenuModule/MenuActions';
import { checkDeliveryAddressAvailability, getAddressAction } from './AddressActions';

const { flat } = DEMO_ADDRESSES;
const { address_line1, address_line2, postcode, latitude, longitude, place_id } = flat;
/** What the next user of the device may still be shown. */
const PLACE = { id: null, address_line1, address_line2, postcode, latitude, longitude, place_id };
/**
 * The inner quotes match 2580 only as a whole JSON string, so the same digits inside a longer
 * number don't count.
 */
const OWNERS = ['Town flat', '"2580"', 'Flat 7', 'Foss House'];

const search = getTakeawayListAction({
  postCode: postcode,
  selectedAddress: flat,
  isSavedAddress: true,
});

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it.each(['found', 'failed'])('keeps only the place, after a search that has %s', async (end) => {
  const app = await atCheckout({ orderType: 'delivery' });
  await act(app, getAddressAction(), getUserAddressFormBackground(latitude, longitude));
  await act(app, checkDeliveryAddressAvailability(flat, true));
  await act(app, getSelectedAddressFromAFP({ addressObj: flat, addressText: flat.instructions }));
  // Set after the steps above, so the fault can't disturb them and is there for the search.
  if (end === 'failed') app.service.local.setFault({ path: 'takeaway', mode: 'away' });
  await act(app, search);
  await act(app, onLogoutAction());

  const { addressState, takeawayListReducer: list } = app.store.getState();
  expect(addressState.deliveryAddress).toEqual(PLACE);
  expect(addressState.selectedAddress).toEqual(PLACE);
  // A search that found something keeps its address under searchedAddressData, a failed one in the
  // retry under search.
  const kept = end === 'found' ? list.searchedAddressData : list.search;
  const path = end === 'found' ? 'selectedAddress' : 'retry.selectedAddress';
  expect(kept).toHaveProperty(path, PLACE);
  // The whole store is searched as text, so a copy left in another slice fails too. The filter
  // leaves the texts that were found, which a failure then names.
  const everything = JSON.stringify(app.store.getState());
  expect(OWNERS.filter((text) => everything.includes(text))).toEqual([]);
});

it('goes on for nobody with a search that meets the end of the session', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  // The store still holds the token at this point, so the app takes itself for signed in when the
  // search starts.
  app.service.backEnd.sessions.end(app.store.getState().userSessionState.access_token ?? '');
  await act(app, search);
  const { takeawayListReducer: list, userSessionState } = app.store.getState();
  expect(userSessionState.isUserLoginSuccess).toBe(false);
  expect(list.filteredTakeaways?.length).toBeGreaterThan(0);
  // The search was asked with isSavedAddress true, which must not outlast the user.
  expect(list.searchedAddressData).toMatchObject({ selectedAddress: PLACE, isSavedAddress: false });
  expect(OWNERS.filter((text) => JSON.stringify(list).includes(text))).toEqual([]);
});

it.each([
  ['postcode', getTakeawayListByPostcodeAction({ postCode: POSTCODE.leeds })],
  ['link', deepLinkToPage('/location/leeds/LS63AB')],
])('finds the takeaways of a %s that meets the end of the session', async (_, asked) => {
  const app = await atCheckout({ orderType: 'delivery' });
  app.service.backEnd.sessions.end(app.store.getState().userSessionState.access_token ?? '');
  await act(app, asked);
  await app.pass(5000);
  const { takeawayListReducer: list, userSessionState } = app.store.getState();
  expect(userSessionState.isUserLoginSuccess).toBe(false);
  // Both rows must end at this one postcode, including the link, which writes it as LS63AB.
  expect(list.selectedPostcode).toBe(POSTCODE.leeds);
  expect(list.filteredTakeaways?.length).toBeGreaterThan(0);
});

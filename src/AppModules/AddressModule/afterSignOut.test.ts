import { act, atCheckout } from '#/testing/checkout';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { onLogoutAction } from '../AuthModule/AuthActions';
import { getSelectedAddressFromAFP } from '../MenuModule/MenuActions';
import { checkDeliveryAddressAvailability, getAddressAction } from './AddressActions';

const { flat } = DEMO_ADDRESSES;
const { address_line1, address_line2, postcode, latitude, longitude, place_id } = flat;
/** What the next user of the device may still be shown. */
const PLACE = { id: null, address_line1, address_line2, postcode, latitude, longitude, place_id };
const OWNERS = ['Town flat', '2580', 'Flat 7', 'Foss House'];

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
  if (end === 'failed') app.service.local.setFault({ path: 'takeaway', mode: 'away' });
  await act(app, search);
  await act(app, onLogoutAction());

  const { addressState, takeawayListReducer: list } = app.store.getState();
  expect(addressState.deliveryAddress).toEqual(PLACE);
  expect(addressState.selectedAddress).toEqual(PLACE);
  const kept = end === 'found' ? list.searchedAddressData : list.failedSearch;
  expect(kept).toHaveProperty('selectedAddress', PLACE);
  const everything = JSON.stringify(app.store.getState());
  expect(OWNERS.filter((text) => everything.includes(text))).toEqual([]);
});

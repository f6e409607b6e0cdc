/*
 * Pins the shape of two records built from an address: the request for a guest's order and the
 * metadata on how the address was found.
 */
import { createGuestUserRequest } from '#/AppModules/ProfileModule/Utils/createGuestUserRequest';
import { getExtraMetaData } from './getExtraMetaData';

const guest = {
  storeId: 1,
  orderId: 2,
  guestProfile: { phone: '+44 (7700) 900123', emailId: 'ann@example.com', first_name: 'Ann' },
  newAddressObj: { id: 3, house_number: '12', postcode: 'YO1', latitude: '54', longitude: '-1' },
};
/**
 * The phone number is expected as bare digits, without the plus, brackets and blanks.
 */
const who = {
  storeId: 1,
  orderId: 2,
  postcode: 'YO1',
  mobileNo: '447700900123',
  email: 'ann@example.com',
  firstName: 'Ann',
};

test('a guest tells his address only for a delivery, and without its id', () => {
  // A collection still tells the postcode, but neither the address nor the empty comment.
  expect(createGuestUserRequest({ ...guest, orderType: 'collection', comment: '' })).toEqual({
    ...who,
    sending: 'collection',
  });
  // The coordinates go in as texts and must come out as numbers, both at the top level and inside
  // `deliveryAddress`.
  const position = { latitude: 54, longitude: -1 };
  expect(createGuestUserRequest({ ...guest, orderType: 'delivery', comment: 'Ring' })).toEqual({
    ...who,
    ...position,
    sending: 'to',
    comments: 'Ring',
    houseNumber: '12',
    deliveryInstructions: '',
    deliveryAddress: { house_number: '12', postcode: 'YO1', ...position },
  });
});

test('how an address came about; one typed by hand began with no place', () => {
  const meta = {
    initialAddress: { latitude: 54, instructions: 'High St', isInitalAddressIsPartial: true },
    geoPinMoved: { latitude: 55, longitude: -1 },
    userChangedAddressFields: { 'uf-label': 'Home' },
    suggestedAddress: true,
  };
  // What both cases share; the moved pin gives the `pin_` values.
  const always = {
    'uf-label': 'Home',
    pin_latitude: 55,
    pin_longitude: -1,
    sugeestedAddress: true,
  };
  expect(getExtraMetaData(meta)).toEqual({
    ...always,
    ia_latitude: 54,
    ia_formatted_address: 'High St',
    ia_partial: true,
    is_manual_address: false,
  });
  // The initial address is still passed in, yet its `ia_` keys must be absent for a manual
  // address.
  expect(getExtraMetaData({ ...meta, isAddressmanual: true })).toEqual({
    ...always,
    is_manual_address: true,
  });
});

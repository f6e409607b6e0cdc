import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { findPlace } from './placeSearch.ts';

export type SavedAddress = AddressRecord & { readonly id: number };

/** A house of the sample streets, as the address form saves it. */
function saved(id: number, text: string, details: AddressRecord) {
  const place = findPlace(text);
  if (!place?.number) throw new Error(`The sample streets have no house "${text}"`);
  const { number, street, town, postcode, at } = place;
  const line = `${number} ${street}, ${town.name}, ${postcode}`;
  return {
    house_number: number,
    address_line1: street,
    address_line2: town.name,
    postcode,
    formatted_address: line,
    instructions: line,
    latitude: at[0],
    longitude: at[1],
    place_id: place.id,
    location_accuracy: 'APPROXIMATE',
    is_primary: 'NO',
    created_at: '2026-01-17 18:42:00',
    updated_at: '2026-01-17 18:42:00',
    ...details,
    id,
  } satisfies SavedAddress;
}

const { latitude, longitude, place_id, ...withoutPosition } = saved(5001, '31 Heworth Green', {
  building_type: 'House',
  label: 'Sam’s',
});

/** The demo customer's address book, by what each address is good for. */
export const DEMO_ADDRESSES = {
  home: saved(5006, '14 Southlands Road', {
    building_type: 'House',
    label: 'Home',
    delivery_instructions: 'Green door. Please knock, the bell is broken.',
    location_accuracy: 'PRECISE',
    is_primary: 'YES',
  }),
  flat: saved(5005, '22 Piccadilly', {
    building_type: 'Apartment',
    label: 'Town flat',
    suit_floor_door_no: 'Flat 7',
    building_name: 'Foss House',
    entry_code: '2580',
    flat: 'Flat 7, Foss House',
  }),
  /** No takeaway delivers there. */
  outsideEveryArea: saved(5004, '3 Gayle Lane', { building_type: 'House', label: 'Cottage' }),
  /** In the far area of the takeaways in York's centre. */
  highMinimum: saved(5003, '48 Usher Lane', { building_type: 'House', label: 'Mum and Dad' }),
  withoutBuildingType: saved(5002, '9 Lendal', { label: 'Office' }),
  withoutPosition,
};

/** It belongs to another customer. */
export const STRANGERS_ADDRESS = saved(5007, '5 Aldwark', {
  building_type: 'House',
  is_primary: 'YES',
});

import type { AddressConfig } from '#/AppModules/AddressModule/AddressConfigModels';

/** Australia has an address form of its own: one building type, a wider pin circle, no review. */
export const AUSTRALIAN_ADDRESSES = {
  dynamic_fields: {
    House: [
      { label: 'HOUSE_DOOR_NO', type: 'house_number', required: true, onEdit: false },
      { label: 'APT_UNIT_FLOOR', type: ['suit_floor_door_no'], required: false, onEdit: true },
      { label: 'STREET', type: 'address_line1', required: true, onEdit: false },
      { label: 'CITY', type: 'address_line2', required: true, onEdit: false },
      { label: 'POSTCODE', type: 'postcode', required: true, onEdit: false, onChangeCheck: true },
    ],
  },
  auto_search_type: 'address',
  map_radius: '350',
  address_validation_and_reverse_mapping: false,
} satisfies AddressConfig;

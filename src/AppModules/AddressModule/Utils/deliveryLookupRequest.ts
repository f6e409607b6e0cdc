/*
 * Builds the request that describes an address to the delivery lookups and the basket.
 * getAddressObj starts from the app name and host, then adds the address fields, accepting
 * alternative key names for several of them. The details that depend on the building type are
 * collected by formDeliveryAddressObjectForAPI and nested, with the position and place, under
 * meta_address by metaAddress.
 */
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { BASE_API_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { addressVisible } from '#/K3VBaseModule/Utils/CountryFields';
import { isValidNotEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { address_2_0 } from '../AddressConfigConstants';
import type { AddressConfig } from '../AddressConfigModels';
import type { AddressRecord, DeliveryLookupRequest } from '../AddressModels';
import { isLocalAddress } from './addressList';

/** The fields that the form of the address's building type has, where they hold a value. */
export function formDeliveryAddressObjectForAPI(
  configuration: AddressConfig | Missing,
  address: AddressRecord | Missing,
): ServerRecord | undefined {
  // An address without a building type, or with one that the configuration has no fields for, ends
  // in undefined rather than an empty record.
  const fields = address?.building_type && configuration?.dynamic_fields?.[address.building_type];
  if (!address || !fields) return undefined;
  const hasValue = (name: string) => isValidString(address[name]);
  return Object.fromEntries(
    fields.flatMap(({ type }) => {
      // The value is read under the name as configured but sent under it in small letters: 'Flat'
      // holding '4' gives flat: '4'.
      if (typeof type === 'string') {
        return hasValue(type) ? [[type.toLowerCase(), address[type]]] : [];
      }
      // Of several alternative names only the first that holds a value is sent, and this one keeps
      // its spelling.
      const name = type.find(hasValue);
      return name ? [[name, address[name]]] : [];
    }),
  );
}

function metaAddress(country: CountryRecord | Missing, address: AddressRecord) {
  // The built-in configuration serves only if the country has none of its own; the two are not
  // merged.
  const building = formDeliveryAddressObjectForAPI(country?.address_2_0 ?? address_2_0, address);
  const { extra_meta, formatted_address, place_id, delivery_instructions } = address;
  const { latitude, longitude, building_type, postcode } = address;
  // extra_meta travels only inside building_meta. If the building type gave no record, it is not
  // sent at all, whereas an empty record still takes it.
  return {
    building_meta: building && extra_meta ? { ...building, extra_meta } : building,
    formatted_address,
    place_id,
    delivery_instructions,
    latitude,
    longitude,
    building_type,
    postcode,
  };
}

/**
 * The order of the arguments is the order of preference; if none passes the check, the field is
 * undefined.
 */
const textOf = (...values: readonly unknown[]) => values.find(isValidString)?.toString();

/** An address as the delivery lookups and the basket take it. */
export function getAddressObj(
  country: CountryRecord | Missing,
  host: string | Missing,
  address: AddressRecord | Missing,
): DeliveryLookupRequest {
  const sender = { app_name: BASE_API_CONFIG.applicationName, host: host || undefined };
  if (!address) return sender;
  // The server doesn't know the ids of addresses that are kept on the device.
  const id = isLocalAddress(address) ? undefined : (address.id ?? undefined);
  // The id goes out under two keys. The outer postcode can fall back to postCode, while the one in
  // meta_address is taken from postcode alone.
  return {
    ...sender,
    house_number: textOf(address.house_number, address.houseno),
    address_line1: textOf(address.address_line1, address.address1),
    address_line2: textOf(address.address_line2, address.address2),
    postcode: textOf(address.postcode, address.postCode),
    instructions: textOf(address.instructions),
    customer_address_id: id,
    address_id: id,
    flat: isValidNotEmptyString(address.flat) ? address.flat : undefined,
    area: addressVisible(country, 'area') ? address.area : undefined,
    latitude: isValidString(address.latitude) ? address.latitude : undefined,
    longitude: isValidString(address.longitude) ? address.longitude : undefined,
    meta_address: metaAddress(country, address),
  };
}

import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** The first of these that holds something, without the blanks around it. */
const firstText = (...values: readonly unknown[]): string =>
  String(values.find((value) => isValidString(value)) ?? '').trim();

/** With the blank that parts it from the street. */
export function getHouseNO(houseNumber?: unknown, doorNo?: unknown, houseno?: unknown): string {
  const number = firstText(houseNumber, doorNo, houseno);
  return number && `${number} `;
}

export const getAddressLine1 = (addressLine1?: unknown, address1?: unknown): string =>
  firstText(addressLine1, address1);

/** Saved addresses, forms and orders each name the parts their own way. A missing part is empty. */
export const addressParts = (address: ServerRecord) => ({
  house: getHouseNO(address.house_number, address.doorNo, address.houseno),
  flat: firstText(address.flat),
  street: getAddressLine1(address.address_line1, address.address1),
  area: firstText(address.area),
  town: firstText(address.address_line2, address.address2),
  postcode: firstText(address.postcode, address.postCode),
  country: firstText(address.country),
  instructions: firstText(address.instructions),
});

export const joinParts = (...parts: readonly string[]): string => parts.filter(Boolean).join(', ');

export const removeCommaInPrefix = (text: string | null | undefined): string | undefined =>
  text ? text.trim().replace(/^,\s*/, '') : undefined;

import { parsePhoneNumberFromString } from 'libphonenumber-js/max';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString, safeTrimmedStringValue } from '#/K3VBaseModule/Utils/Guards';
import { regionOf } from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { OrderDetails, OrderRecord } from '../OrderManagementModels';

// The numbering plans of all countries come with this module: only late code imports it.

export const getStorePhoneNumber = (details: OrderDetails | Missing) => details?.data?.store?.phone;

export const getDriverName = (order: OrderRecord | Missing): string =>
  safeTrimmedStringValue(order?.driver?.name);

export const getDriverPhone = (order: OrderRecord | Missing): string => order?.driver?.phone ?? '';

/** The number as a phone dials it from anywhere; as it came when it is none. */
export function getPhonenumberLink<Number extends Text>(
  number: Number,
  countryIso: Text,
): Number | string {
  if (!isValidString(number)) return number;
  return parsePhoneNumberFromString(number, regionOf(countryIso))?.number ?? number;
}

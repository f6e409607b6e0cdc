import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';

/** The region of a phone number, as "GB". A number with its trunk zero is a British one. */
export function getCountryISO(number: string | Missing, fallback: string): string | undefined {
  if (!number) return fallback;
  const digits = number.replace(/^0+/, '44');
  const parsed = parsePhoneNumberFromString(digits.startsWith('+') ? digits : `+${digits}`);
  return parsed ? parsed.country : fallback;
}

/*
 * Tells whether a profile holds a first name, last name and email, plus a phone where asked; a
 * missing profile fails, and no field's format is tested here.
 */
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { UserProfile } from '../ProfileModels';

/** Whether the profile has what an order needs. */
export function isValidProfileDetails(
  profile: UserProfile | Missing,
  isPhoneRequired = false,
): boolean {
  if (!profile) return false;
  const { first_name, last_name, email, phone } = profile;
  const needed = [first_name, last_name, email, ...(isPhoneRequired ? [phone] : [])];
  return needed.every(isValidNotEmptyString);
}

import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { SheetResult } from '#/platform/services/walletSheets/types';

/** What the profile lacks, so that the wallet has to tell it. */
export interface MissingProfileData {
  readonly name?: true;
  readonly email?: true;
  readonly phone?: true;
}

const isFilled = (value: unknown) => isValidString(safeStringValue(value).trim());

export function getMissingProfileData(profile: UserProfile | Missing): MissingProfileData {
  const { email, first_name, last_name, phone } = profile ?? {};
  return {
    ...(!(isFilled(first_name) && isFilled(last_name)) && { name: true }),
    ...(!isFilled(email) && { email: true }),
    ...(!isFilled(phone) && { phone: true }),
  };
}

/** Whether the wallet has told all that was missing; of the names one will do. */
export const isMissingDataValid = (
  missing: MissingProfileData,
  { firstName, lastName, email, phoneNumber }: SheetResult,
): boolean =>
  (!missing.name || isFilled(firstName) || isFilled(lastName)) &&
  (!missing.email || isFilled(email)) &&
  (!missing.phone || isFilled(phoneNumber));

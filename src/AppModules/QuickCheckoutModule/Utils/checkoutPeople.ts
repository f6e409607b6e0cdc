import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { LEGAL_AGE_CUISINES_ARRAY } from '../QuickCheckoutConstants';

/** A guest at a table has given all that the app's settings ask for. */
export function isValidUserProfileAgaistDineInConfig({
  guestUserProfile,
  userDetailConfig,
}: {
  readonly guestUserProfile: object | Missing;
  readonly userDetailConfig: object | Missing;
}): boolean {
  const wanted = Object.entries(userDetailConfig ?? {});
  if (wanted.length === 0 || Object.keys(guestUserProfile ?? {}).length === 0) return false;
  return wanted.every(
    ([field, isWanted]) => !isWanted || isValidElement(valueAt(guestUserProfile, [field])),
  );
}

/** Some of the takeaway's cuisines are for adults. */
export const checkToShowLegalAgeConfirmation = (
  cuisines: readonly { readonly name?: Text }[] | Missing,
): boolean =>
  (cuisines ?? []).some(({ name }) =>
    LEGAL_AGE_CUISINES_ARRAY.some((word) => safeStringValue(name).toLowerCase().includes(word)),
  );

/*
 * Looks up the places of a postcode through the address network and hands back the `data` of the
 * answer, or undefined where the answer has none.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { AddressNetwork } from '../AddressNetwork';

/** The places of a postcode. A failure is told, and passed on. */
export function* getLocationLookup(postcode: Text, deviceId: Text) {
  try {
    const lookup = { addressObj: { value: postcode }, deviceId };
    return (yield* apiCall(AddressNetwork.getLocationLookupCall, lookup))?.data;
  } catch (failure) {
    showErrorMessage(LOCALIZATION_STRINGS.ADDRESS_UPDATED_FAILED);
    // Thrown again so that a caller can tell a failed lookup from an answer without places.
    throw failure;
  }
}

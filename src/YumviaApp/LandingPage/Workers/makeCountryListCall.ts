/*
 * Fetches the countries and stores them, or shows a message and leaves the stored list alone.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { getCountryListSuccessAction } from '../LandingActions';
import { LandingNetwork } from '../LandingNetwork';

export function* makeCountryListCall() {
  try {
    // An answer without a usable record is falsy here and ends in the general message, so the
    // reducer doesn't get it.
    const payload = usableRecord(yield* apiCall(LandingNetwork.getCountryListCall));
    if (payload) yield* put(getCountryListSuccessAction(payload));
    else showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    showErrorMessage(failure);
  }
}

/*
 * Fetches the list of all brands and stores it, keeping the list already in the store when no
 * usable one arrives.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import { setAllBrandsListAction } from '../BrandActions';
import { BrandHomeNetwork } from '../BrandNetwork';

export function* makeGetAllBrandsListCall() {
  try {
    const payload = (yield* askForAnyone(BrandHomeNetwork.getAllBrandsListCall))?.data;
    // An answer that is not an array tells the user with a message, whereas a thrown failure is
    // only reported.
    if (Array.isArray(payload)) yield* put(setAllBrandsListAction(payload));
    else showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    // The list of the last start stays.
    reportUnexpected(failure);
  }
}

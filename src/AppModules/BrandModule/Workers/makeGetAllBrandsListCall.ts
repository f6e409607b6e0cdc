import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { BRAND_HOME_TYPE } from '../BrandActions';
import { BrandHomeNetwork } from '../BrandNetwork';

export default function* makeGetAllBrandsListCall() {
  try {
    const payload = (yield* apiCall(BrandHomeNetwork.getAllBrandsListCall))?.data;
    if (Array.isArray(payload)) yield* put({ type: BRAND_HOME_TYPE.SET_ALL_BRANDS_LIST, payload });
    else showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch {
    // The list of the last start stays.
  }
}

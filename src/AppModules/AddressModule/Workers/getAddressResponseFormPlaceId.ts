/*
 * Looks up a chosen place, turns it into an address with a line of text, stores both for the menu
 * and closes the popup that asked. Where the lookup fails or finds nothing usable, the user is
 * told and the popup is left open for another choice.
 */
import {
  getSelectedAddressFromAFP,
  showSelectAddressPopupAction,
} from '#/AppModules/MenuModule/MenuActions';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { getAddressResponseFromPlaceId } from '../PlaceActions';
import { getFormattedFullAddress } from '../Utils/addressLines';
import { extractAddress } from '../Utils/extractAddress';
import { isUsablePlace, lookUpPlace } from './lookUpPlace';

/** A place chosen in the modal that asks for a postcode before the menu. */
export function* getAddressResponseFormPlaceId({
  addressObj: choice,
  sessiontoken,
}: ReturnType<typeof getAddressResponseFromPlaceId>) {
  try {
    const place = (yield* lookUpPlace({ addressObj: choice, sessiontoken }))?.data?.[0];
    if (!isUsablePlace(place)) {
      showFailedPress();
      return;
    }
    const addressObj = extractAddress(place, yield* select(selectS3Response));
    // With `||`, empty instructions give way to the formatted address too, not just missing ones.
    const addressText = addressObj?.instructions || getFormattedFullAddress(addressObj);
    yield* put(getSelectedAddressFromAFP({ addressObj, addressText }));
    yield* put(showSelectAddressPopupAction(false));
  } catch (failure) {
    showFailedPress(failure);
  }
}

import { removingUnWantedSpace } from '#/AppModules/MenuModule/Utils/itemNames';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { asUKPostcode, extractSingleUKPostcode } from '#/K3VBaseModule/Utils/Postcodes';
import { searchable } from '#/K3VBaseModule/Utils/searchable';
import type { AddressRecord } from '../AddressModels';
import { getFormattedFullAddress } from './addressLines';

const SHORTEST_SEARCH = 3;
const LONGEST_POSTCODE = 8;

export const isValidSearchInput = (text: string | Missing): boolean =>
  (text ?? '').trim().length >= SHORTEST_SEARCH;

/** What the postcode field makes of a typed or pasted text; it says so when a long one holds no postcode. */
export function handlePostCodeSearch(typed: string | undefined): string {
  const text = removingUnWantedSpace(typed) ?? '';
  // A letter more while one is corrected: the right one is there before the wrong one goes.
  if (text.length <= LONGEST_POSTCODE + 1) return asUKPostcode(text);
  const found = extractSingleUKPostcode(text);
  if (found) return found;
  showErrorMessage(LOCALIZATION_STRINGS.INVALID_POSTCODE_ERROR_MESSAGE);
  return text.slice(0, LONGEST_POSTCODE).toUpperCase();
}

const squeezed = (text: string) => searchable(text).replaceAll(' ', '');

/** Null when there is nothing to filter, or nothing to filter by. */
export function getFilteredSavedAddress(
  saved: readonly AddressRecord[] | Missing,
  typed: string | Missing,
): AddressRecord[] | null {
  if (!saved?.length || !typed) return null;
  const wanted = squeezed(typed);
  return saved.filter((address) => squeezed(getFormattedFullAddress(address)).includes(wanted));
}

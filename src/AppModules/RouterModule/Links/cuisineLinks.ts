import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isValidPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import {
  getAllCuisinesList,
  getCuisinesList,
  getCuisinesListBasedOnLocation,
  updateSelectedCuisines,
} from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { selectSearchedAddressData } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { open } from './openScreen';

type Words = readonly string[];

/** The page of one cuisine in one place, "/cuisine/indian/leeds", or in the one that was searched last. */
export function* handleCuisinesLocationNavigation(words: Words, countryId: number) {
  if (!words[2]) return;
  const cuisine = decoded(words[2]);
  const last = yield* select(selectSearchedAddressData);
  // A place that was picked from the suggested ones is named by its address alone.
  const lastPlace = last?.town || last?.postCode || last?.selectedAddress?.address_line2;
  const location = decoded(words[3] || lastPlace || '');
  const isPostcode = isUKApp(countryId) && isValidPostCode(location.toUpperCase(), countryId);
  const town = isPostcode ? location.toUpperCase() : seoFriendlyUrl(location);
  yield* put(updateSelectedCuisines([cuisine], false));
  open('CUISINE_BASED_TA_LIST_SCREEN', { town, selectedCuisines: cuisine });
  yield* put(getCuisinesListBasedOnLocation(location, cuisine));
}

/** The list of all cuisines, or of the places that have one. */
export function* handleCuisinesListNavigation(_countryId: number, words: Words) {
  const cuisine = words[2];
  if (cuisine) {
    open('CUISINES_LOCATION_LIST', { type: 'cuisines', selectedCuisines: cuisine });
    yield* put(getCuisinesList(cuisine));
  } else {
    open('CUISINES_LOCATION_LIST', { type: 'cuisines' });
    yield* put(getAllCuisinesList());
  }
}

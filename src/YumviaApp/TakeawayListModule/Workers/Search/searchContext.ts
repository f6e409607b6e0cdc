import { selectAppState } from '#/AppModules/AddressModule/AddressSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectedOrderType,
  selectSelectedTAOrderType,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { SearchRecord } from '../../TakeawaySearchModels';
import { readScreenContext } from './screenContext';

/** A search often arrives as an action, whose type is nothing to store or to put into an address. */
export type SearchItems = SearchRecord & { readonly type?: string };

/** What holds for the whole of a search, as it was when the search began. */
export function* readSearchContext() {
  const state = yield* select();
  const country = selectS3Response(state)?.country;
  return {
    ...readScreenContext(),
    country,
    isUK: isUKApp(country?.id),
    /** A link or a notification has chosen the screen, and a search must not lead away from it. */
    isAppOpen: Boolean(selectAppState(state)),
    skipsLocation: Boolean(selectSkipLocationWithSearch(state)),
    isPostcodeSite: isWeb() && getInitialConfigWeb(state).features?.searchType === 'postcode',
  };
}

export type SearchContext =
  ReturnType<typeof readSearchContext> extends Generator<unknown, infer Context> ? Context : never;

/** The search with the order type and the point that it leaves out. */
export function* completeSearch({ type, isRetry, isFromRouterSaga, ...search }: SearchItems) {
  const orderType =
    search.orderType ??
    (isWeb() ? yield* select(selectedOrderType) : null) ??
    (yield* select(selectSelectedTAOrderType)) ??
    ORDER_TYPE.DELIVERY;
  const { searchByAddress, selectedAddress, lat, lng } = search;
  const lacksPoint = isWeb() && searchByAddress && selectedAddress && !lat && !lng;
  const point = lacksPoint && { lat: selectedAddress.latitude, lng: selectedAddress.longitude };
  const complete: SearchRecord = { ...search, orderType, ...point };
  return complete;
}

/** What the app calls the searched place. */
export function searchedPlaceText(search: SearchRecord, { isUK, isPostcodeSite }: SearchContext) {
  const { addressObj, postCode, searchByAddress } = search;
  const goesByPostcode = isYumviaApp() || (isUK && (isFranchiseApp() || isPostcodeSite));
  if (!goesByPostcode) return addressObj?.value ?? addressObj?.description;
  return searchByAddress ? (addressObj?.description ?? '') : (postCode ?? addressObj?.description);
}

import { call } from 'typed-redux-saga';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountry, selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { getHostBasedOnEnv } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { firstCharacterUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import { sortBasedOnCuisines, updateCheckedCuisines } from '../TakeawayFilterActions';
import {
  cusineLocationSearch,
  type getCuisinesListBasedOnLocation as getCuisineInPlaceAction,
  type getCuisinesList as getCuisinesListAction,
  indexFailedAction,
  setAllCuisinesAction,
  setAllLocationAction,
  setCuisinesListAction,
  startTakeawayFindLoadingAction,
  stopTakeawayButtonLoadingAction,
} from '../TakeawayListActions';
import { FilterTakeawayNetwork } from '../TakeawayListNetwork';
import {
  selectFailedSearch,
  selectFilterType,
  selectSearchedAddressData,
  selectSelectedAddress,
  selectTakeawayListState,
} from '../TakeawayListSelectors';
import { groupAllLocation } from '../Utils/letterGroups';
import { handleCuisineLocationRedirection } from '../Utils/listNavigation';
import { beginSearch } from './beginSearch';
import { getTakeawayList } from './getTakeawayList';
import { sortBasedOnCuisinesSelected } from './sortBasedOnCuisinesSelected';

function* siteOfCountry() {
  const host = getHostBasedOnEnv(yield* select(selectCountryId), yield* select(selectEnvConfig));
  return { host: typeof host === 'string' ? host : host.franchise };
}

function* failIndex(failure: unknown) {
  reportUnexpected(failure);
  yield* put(indexFailedAction());
}

// A host that doesn't pass the request on answers with the site's page, in which there is no list.
export function* getAllCuisinesList() {
  try {
    const site = yield* siteOfCountry();
    const cuisines = (yield* askForAnyone(FilterTakeawayNetwork.getAllCuisinesList, site))?.data;
    if (!cuisines) yield* put(indexFailedAction());
    else if (cuisines.length) yield* put(setAllCuisinesAction(cuisines));
  } catch (failure) {
    yield* failIndex(failure);
  }
}

export function* getAllLocationList() {
  try {
    const site = yield* siteOfCountry();
    const answer = yield* askForAnyone(FilterTakeawayNetwork.getAllLocationList, site);
    const towns = answer?.response?.city_list;
    yield* put(towns ? setAllLocationAction(groupAllLocation(towns)) : indexFailedAction());
  } catch (failure) {
    yield* failIndex(failure);
  }
}

/** The towns that serve a cuisine; without any, the user is led to all cuisines. */
export function* getCuisinesList({ cuisine }: ReturnType<typeof getCuisinesListAction>) {
  const countryId = yield* select(selectCountryId);
  const { INVALID_CUISINE } = LOCALIZATION_STRINGS;
  const index = SCREEN_OPTIONS.CUISINES_LOCATION_LIST.route_name;
  const leadToIndex = (failure?: unknown) =>
    handleCuisineLocationRedirection(failure, null, null, countryId, INVALID_CUISINE, index);
  try {
    const request = { cuisine: decoded(cuisine) };
    const towns = (yield* askForAnyone(FilterTakeawayNetwork.getCuisinesList, request))?.data;
    yield* put(setCuisinesListAction(towns?.length ? towns : null));
    if (!towns?.length) leadToIndex();
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(setCuisinesListAction(null));
    leadToIndex(failure);
  }
}

/** Without a location, the place that was searched last. */
function* searchOfPage(location: string | undefined) {
  const countryId = yield* select(selectCountry);
  const last = yield* select(selectSearchedAddressData);
  const ofLocation = isValidPostCode(location, countryId) ? location : '';
  return {
    town: location || last?.town || '',
    postcode: (location ? ofLocation : last?.postCode) ?? '',
    isFromCuisineList: true,
    selectedAddress: location
      ? { area: firstCharacterUpperCased(location) }
      : yield* select(selectSelectedAddress),
  };
}

function* keepCuisine(cuisine: string) {
  const { takeawayList, selectedPostcode } = yield* select(selectTakeawayListState);
  const sortKey = yield* select(selectFilterType);
  const orderType = yield* select(selectSelectedTAOrderType);
  const only = [cuisine];
  yield* put(updateCheckedCuisines(only, []));
  yield* call(sortBasedOnCuisinesSelected, {
    ...sortBasedOnCuisines(only, takeawayList, sortKey, selectedPostcode, []),
    homeScreenFilter: true,
    selectedCuisineFilterName: cuisine,
    orderType: orderType ?? ORDER_TYPE.DELIVERY,
    fromFooter: true,
  });
}

/** The page of one cuisine in one town. */
export function* getCuisinesListBasedOnLocation(
  action: ReturnType<typeof getCuisineInPlaceAction>,
) {
  const isNewest = beginSearch();
  const search = yield* searchOfPage(action.location);
  yield* put(startTakeawayFindLoadingAction());
  // The search narrows the main list by what is ticked, and a wide site shows that one.
  if (action.cuisine) yield* put(updateCheckedCuisines([action.cuisine], []));
  yield* call(getTakeawayList, search, isNewest, action);
  if (!isNewest()) return;
  yield* put(stopTakeawayButtonLoadingAction());
  yield* put(cusineLocationSearch(false));
  if (action.cuisine && !(yield* select(selectFailedSearch))) yield* keepCuisine(action.cuisine);
}

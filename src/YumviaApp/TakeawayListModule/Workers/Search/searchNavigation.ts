import { call } from 'typed-redux-saga';
import { selectAppState } from '#/AppModules/AddressModule/AddressSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  handleNavigation,
  handleReplace,
  LOCATION_SEARCH,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { put } from '#/K3VBaseModule/Store/effects';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import { sortBasedOnCuisines, updateCheckedCuisines } from '../../TakeawayFilterActions';
import { updateSelectedCuisines } from '../../TakeawayListActions';
import { FILTER_TYPE, INVALID_POSTCODE_API_MESSAGE } from '../../TakeawayListConstants';
import type { TakeawayListItem, TakeawaySearchResponse } from '../../TakeawayListModels';
import type { SearchRecord } from '../../TakeawaySearchModels';
import { asParams, placeInAddress, slugOf } from '../../Utils/leaveSearch';
import { navigationBasedOnStackType } from '../../Utils/listNavigation';
import { sortBasedOnCuisinesSelected } from '../sortBasedOnCuisinesSelected';
import { readScreenContext } from './screenContext';
import { type SearchContext, searchedPlaceText } from './searchContext';

const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;
const GROCERY = SCREEN_OPTIONS.GROCERY.route_name;
const OFFERS = SCREEN_OPTIONS.OFFERS.route_name;
const BRANDS = SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name;
const TOP_10_TAB = SCREEN_OPTIONS.TOP_10_LIST.route_name;
const TOP_10_LIST = SCREEN_OPTIONS.TOP_10_TA_LIST_SCREEN.route_name;

/** On a phone the groceries are a tab of the list's route. */
export function getZedaraNavPayload(params: object): object {
  const grocery = { ...params, businessType: 'grocery' };
  return isWeb() ? grocery : { screen: GROCERY, params: grocery };
}

/** The search as it is stored, and what the page's address says of it. */
export function patchURLDataToNavParams(
  asked: SearchRecord,
  isPostcodeSite: boolean,
  answer: TakeawaySearchResponse,
): { readonly search: SearchRecord; readonly params: object } {
  if (!isPostcodeSite) return { search: asked, params: { ...asParams(asked), town: '' } };
  const { postCode, cuisines } = asked;
  const town = slugOf(answer.value?.town || (postCode ? undefined : asked.town));
  const postcode = nonFormattedPostCode(postCode);
  const search = { ...asked, town, postcode };
  return { search, params: postCode ? { town, postcode, cuisines } : asParams(search) };
}

function* openCuisinePage(
  cuisine: string,
  search: SearchRecord,
  takeaways: readonly TakeawayListItem[],
  context: SearchContext,
) {
  const place = searchedPlaceText(search, context);
  const { DISTANCE_VALUE: nearby } = FILTER_TYPE;
  yield* put(updateCheckedCuisines([cuisine], []));
  yield* call(sortBasedOnCuisinesSelected, {
    ...sortBasedOnCuisines([cuisine], takeaways, nearby, place, []),
    homeScreenFilter: true,
    selectedCuisineFilterName: cuisine,
    orderType: search.orderType ?? ORDER_TYPE.DELIVERY,
    fromFooter: true,
  });
  yield* put(updateSelectedCuisines(search.cuisines ?? [], false));
  const params = { town: search.postcode, selectedCuisines: cuisine, isSingleCuisine: true };
  handleNavigation(SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN.route_name, params);
}

interface Found {
  readonly search: SearchRecord;
  readonly params: object;
  readonly takeaways: readonly TakeawayListItem[];
  readonly hasOpenedMenu: boolean;
}

/** Opens the list that the search was for. True when that is in front now, and not a moment later. */
export function* showFoundList(found: Found, context: SearchContext) {
  const { search, takeaways, hasOpenedMenu } = found;
  const { screen, brandName, listType } = search;
  const params = context.isGrocery ? getZedaraNavPayload(found.params) : found.params;
  const { currentTab, hasTabs } = readScreenContext();
  const isOverTop10 = context.isCovered && context.topScreen === TOP_10_TAB;
  const [cuisine] = (search.isCusineBasedList && search.cuisines) || [];

  if (search.isBrandTAListRedirect || screen === BRANDS) {
    handleNavigation(BRANDS, { ...params, brandName });
  } else if (screen === TOP_10_LIST) {
    handleNavigation(TOP_10_LIST, { ...params, listType });
  } else if (screen === TOP_10_TAB || currentTab === TOP_10_TAB || isOverTop10) {
    if (hasTabs) handleNavigation(LIST, { ...params, screen: TOP_10_TAB });
    else handleNavigation(TOP_10_TAB, params);
  } else if ([screen, context.topScreen, currentTab].includes(GROCERY)) {
    navigationBasedOnStackType(LIST, params, hasTabs, GROCERY, GROCERY);
    return !hasTabs;
  } else if (screen === OFFERS || currentTab === OFFERS) {
    // A tab's address names the place of the list's route, so the new place must go there.
    if (hasTabs) navigationBasedOnStackType(LIST, params, hasTabs, OFFERS);
    else setTimeout(() => handleNavigation(OFFERS, params));
    return false;
  } else if (cuisine) {
    yield* openCuisinePage(cuisine, search, takeaways, context);
  } else {
    if (isWeb() && !hasOpenedMenu)
      navigationBasedOnStackType(LIST, params, hasTabs, SCREEN_OPTIONS.HOME.route_name, LIST);
    return false;
  }
  return true;
}

const LISTS: readonly unknown[] = [
  LIST,
  GROCERY,
  OFFERS,
  BRANDS,
  TOP_10_TAB,
  TOP_10_LIST,
  SCREEN_OPTIONS.REGION_BASED_TA.route_name,
];

/** Where a user waits for his search. Other pages that ask close by themselves. */
const WAITING_PAGES: readonly unknown[] = [
  ...LISTS,
  SCREEN_OPTIONS.HOME_SCREEN.route_name,
  SCREEN_OPTIONS.BRAND_HOME_PAGE.route_name,
];

/** Beside the lists, the app's tabs show his orders and his account. */
const LIST_TABS: readonly unknown[] = [undefined, SCREEN_OPTIONS.HOME.route_name, ...LISTS];

/** The user has gone on while he waited, or a link or a notification has taken him away. */
function hasGoneOn(asked: SearchContext) {
  if (!isWeb() && !asked.isAppOpen && selectAppState(getStore().getState())) return true;
  const { topScreen, currentTab } = readScreenContext();
  if (!topScreen || !WAITING_PAGES.includes(asked.topScreen)) return false;
  return topScreen === LIST
    ? ![asked.currentTab, ...LIST_TABS].includes(currentTab)
    : topScreen !== asked.topScreen;
}

/**
 * How far a search may lead its user by now: to the list that it was for, or only to the menu of a lone
 * takeaway, from a list that it fills anew. It calls nobody back, and behind other pages it leads nowhere.
 */
export function searchLeadsTo(
  { redirectTAList }: SearchRecord,
  context: SearchContext,
): 'list' | 'menu' | 'stay' {
  if (hasGoneOn(context)) return 'stay';
  if (redirectTAList) return 'list';
  return LISTS.includes(readScreenContext().topScreen) ? 'menu' : 'stay';
}

/** A site keeps the page that asked in its history. */
function leaveFor(
  route: typeof LIST | typeof GROCERY | typeof LOCATION_SEARCH.name,
  params: object,
) {
  if (isWeb()) handleNavigation(route, params);
  else handleReplace(route, params);
}

export function showListWithoutTakeaways(
  search: SearchRecord,
  context: SearchContext,
  foundTown?: string,
) {
  const place = placeInAddress(search, context.isUK, foundTown);
  if (!context.isGrocery) leaveFor(LIST, place);
  else leaveFor(search.isLandscapeMode ? GROCERY : LIST, getZedaraNavPayload(place));
}

export const askForPlace = () => leaveFor(LOCATION_SEARCH.name, LOCATION_SEARCH.params);

export function navigateAfterFailure(
  failure: unknown,
  search: SearchRecord,
  context: SearchContext,
) {
  const { isAppOpen, skipsLocation } = context;
  const lead = searchLeadsTo(search, context);
  if (lead === 'stay') return;
  const opensPages = lead === 'list' && !isAppOpen;
  const refusal = isApiError(failure) && failure.type === 'API_ERROR' ? failure : undefined;
  const isUnknownPostcode = refusal?.message === INVALID_POSTCODE_API_MESSAGE;
  if ((opensPages && isUnknownPostcode) || (isWeb() && refusal && !skipsLocation))
    showListWithoutTakeaways(search, context);
  else if (opensPages && !skipsLocation) askForPlace();
}

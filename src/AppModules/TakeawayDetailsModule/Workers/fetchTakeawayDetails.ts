import { fork } from 'typed-redux-saga';
import { isStoreOutdated } from '#/AppModules/HomeModule/Utils/storeStatus';
import { selectMenuResponse, selectRecentOrders } from '#/AppModules/MenuModule/MenuSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  ADDITIONAL_LOGS,
  logNonUserErrorMsg,
  showUserErrorMessage,
} from '#/K3VBaseModule/Messages/errorLogWorkers';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isApiError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  updateMenuUIState,
  updateTakeawayDetailsUIState,
} from '#/K3VBaseModule/UIState/UIStateActions';
import { isCustomerApp, isTarnbyApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isLowHygieneTakeaway } from '#/K3VBaseModule/Utils/Takeaways';
import { soft404Routes } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { checkIfAllMenuObjectExist } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type {
  cancelFetchTakeawayDetails,
  fetchTakeawayDetails as fetchTakeawayDetailsAction,
  TakeawayRoute,
} from '../TakeawayDetailsActions';
import { MENU_PAGES } from '../TakeawayDetailsConstants';
import { checkIfImportantStoreParamsExist } from '../Utils/checkIfImportantStoreParamsExist';
import { BAD_REQUEST, findTakeaway, TakeawayMissing, takeConfiguration } from './findTakeaway';
import { chooseOrderType, loadForPage } from './takeawayFollowUps';
import { dropOthersInformation } from './takeawayInformation';

const { FAILURE, INITIAL, LOADING, SUCCESS } = UI_STATE_TYPES;
const { COLLECTION, DELIVERY } = ORDER_TYPE;

const isFromDeepLinking = ({ path }: TakeawayRoute) => Boolean(path);

const hasChanged = (store: StoreConfiguration) =>
  Boolean(store.opening_hours?.advanced) &&
  [DELIVERY, COLLECTION].some((type) => isStoreOutdated(store, type, store.time_zone, 0));

/** What is held may be hours old, and the takeaway have opened or closed since. */
function* renew(store: StoreConfiguration) {
  try {
    const { makeStoreConfigCallWithStoreID: request } = appBase;
    const newer = usableRecord(yield* askForAnyone(request, { store: store.id }));
    // The user may have turned to another takeaway meanwhile.
    const isShown = isSameId(yield* select(selectStoreId), store.id);
    return newer && isShown ? yield* takeConfiguration({ ...store, ...newer }) : store;
  } catch (failure) {
    reportUnexpected(failure);
    return store;
  }
}

/** A takeaway of the last visit opens at once. Its newer menu follows, if there is one. */
function* renewMenu(store: StoreConfiguration) {
  const newer = yield* renew(store);
  if (newer.syncMenu !== store.syncMenu)
    yield* put(takeawayListClickAction(newer, false, '', false));
}

/** Lists and look-ups by name tell less of a takeaway than its page needs. */
function* complete(store: StoreConfiguration, route: TakeawayRoute) {
  if (!checkIfImportantStoreParamsExist(store) || isFromDeepLinking(route)) {
    const { makeStoreConfigCallWithStoreID: request } = appBase;
    const whole = usableRecord(yield* askForAnyone(request, { store: store.id }));
    return whole ? yield* takeConfiguration(whole) : store;
  }
  if (hasChanged(store)) return yield* renew(store);
  if (!checkIfAllMenuObjectExist(store)) yield* fork(() => guarded(renew, store));
  return store;
}

function refuseLowHygiene({ rating_value, country_id, businessType }: StoreConfiguration) {
  const isBarred = isYumviaApp() || isTarnbyApp();
  if (isBarred && isLowHygieneTakeaway(rating_value, country_id, businessType))
    throw new TakeawayMissing(LOCALIZATION_STRINGS.THIS_STORE_IS_CURRENTLY_UNAVAILABLE);
}

function* openRoute(route: TakeawayRoute) {
  const held = yield* select(selectStoreConfigResponse);
  // What the customer ordered here leads the menu, and has to be there in time.
  if ((yield* select(selectHasUserLoggedIn)) && !(yield* select(selectRecentOrders)))
    yield* put(getRecentOrders(undefined, true));
  const found = yield* findTakeaway(route.params ?? {});
  if (!found) throw unreadableAnswer();
  yield* dropOthersInformation(found.id);
  yield* updateStoreID({ storeInfo: found, storeID: found.id });
  const store = yield* complete(found, route);
  refuseLowHygiene(store);
  // A list brings today's record, and a takeaway's own app asks for it as it starts.
  const isNew = store !== held || Boolean(route.params?.storeConfig) || isCustomerApp();
  const opensMenu = MENU_PAGES.includes(route.name) && !(yield* select(selectMenuResponse));
  yield* loadForPage(route.name, store);
  if (opensMenu && !isNew) yield* fork(() => guarded(renewMenu, store));
  yield* chooseOrderType(route.name, store);
  yield* put(updateTakeawayDetailsUIState(SUCCESS));
}

const isNotFound = (failure: unknown): failure is { readonly message: string } =>
  failure instanceof TakeawayMissing ||
  (isApiError(failure) && [failure.status, failure.code].includes(404));

/** A page that isn't there must not be listed by search engines, so a site leaves for its "/404". */
function* leaveMissingPage(failure: unknown, message: string) {
  if (isCustomerApp() || !soft404Routes(getCurrentPageFromNavigation())) return;
  const url = browserPage.address();
  if (message !== BAD_REQUEST)
    yield* logNonUserErrorMsg({
      payload: {
        message: `${ADDITIONAL_LOGS.TA_DETAILS_API_FAILED} - ${url}`,
        sendOriginalError: { error: failure, url },
      },
    });
  browserPage.replace('/404');
}

/** Finds the takeaway that a page's route means, and starts what the page needs. */
export function* fetchTakeawayDetails(
  action:
    | ReturnType<typeof fetchTakeawayDetailsAction>
    | ReturnType<typeof cancelFetchTakeawayDetails>,
) {
  if ('cancel' in action) {
    const isLeftOn = (yield* select()).uiState.takeawayDetailsUIState === LOADING;
    if (isLeftOn) yield* put(updateTakeawayDetailsUIState(INITIAL));
    return;
  }
  yield* put(updateTakeawayDetailsUIState(LOADING));
  try {
    yield* openRoute(action.route);
  } catch (failure) {
    if (isNotFound(failure)) {
      const { message } = failure;
      yield* put(updateTakeawayDetailsUIState(FAILURE));
      yield* showUserErrorMessage(message);
      yield* leaveMissingPage(failure, message);
      return;
    }
    // The takeaway may well be there: the page says that it couldn't load, not that it is missing.
    yield* put(updateTakeawayDetailsUIState(INITIAL));
    yield* put(updateMenuUIState(FAILURE));
    showFailedPress(failure);
  }
}

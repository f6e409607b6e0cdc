/*
 * Loads a takeaway's menu from the kept payload or the network, stores it, has it processed for
 * the wanted time and then asks for its add-ons. A load that fails is run once more with the
 * fallback endpoint before the user sees an error. Menu loads share one series of turns: starting
 * a load makes the earlier ones outdated, and these stop at their next check without touching the
 * state. When processing finds that today's menu is needed instead, a new load takes over.
 */
import { call, fork, type SagaGenerator } from 'typed-redux-saga';
import { isItemRecommendationsEnabled } from '#/AppModules/BasketModule/BasketSelectors';
import {
  getMenuRecommendationStatusAction,
  resetRecommendationAction,
} from '#/AppModules/HomeModule/HomeActions';
import {
  fetchOurRecommendations,
  makeGetOurRecommendations,
} from '#/AppModules/HomeModule/Workers/makeGetOurRecommendations';
import { makeStoreConfigCall } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectEnableFetchingFromMenuApi } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHost,
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import type { IsNewest } from '#/K3VBaseModule/Store/turns';
import { updateMenuUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getCurrentDay } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getMenuAddonAction, getMenuSuccessAction, setMenuRestriction } from '../MenuActions';
import type { MenuCategory, MenuFile } from '../MenuModels';
import { MenuNetwork } from '../MenuNetwork';
import { selectMenuFormat } from '../MenuSelectors';
import { freshPayload, keepPayload } from '../Utils/menuCache';
import { menuVersionOf } from '../Utils/menuVersion';
import { endAddOnLoading } from './addOnLoad';
import { decompressApiResponseSaga } from './decompressApiResponseSaga';
import { maySeeMenu } from './menuAccess';
import { getDynamicCurrentTimeInMoment, type MenuTime, preorderDataOf } from './menuMoment';
import { beginAddOnLoad, beginMenuLoad } from './menuTurns';
import { processMenuResponse } from './processMenuResponse';

export interface MenuLoad extends MenuTime {
  /** The takeaway; without it the one that is shown. */
  readonly storeConfigResponse?: StoreConfiguration | null;
  /** Ask the fallback endpoint, and don't try again. */
  readonly fallback?: boolean;
  /**
   * Has the payment mode updated once the menu is in place.
   */
  readonly isFromRecentTakeaway?: boolean;
  /**
   * Puts the menu into its loading state at the start; without it the present state stays until a
   * later step changes it.
   */
  readonly showShimmer?: boolean;
}

/**
 * The day belongs to the request and to the lookup of a kept menu. It comes from the moment the
 * menu is wanted for, which a pre-order slot can move away from today.
 */
type DayFile = MenuFile & { readonly day: string };

function* findMenuFile({ storeConfigResponse, preorderSlot, fallbackCurrentDay }: MenuLoad) {
  const store_id = storeConfigResponse?.id ?? (yield* select(selectStoreId));
  // Without an id there is nothing to ask for, so this counts as a failed load and takes the same
  // path through the retry.
  if (!isValidElement(store_id)) throw unreadableAnswer();
  const moment = yield* getDynamicCurrentTimeInMoment({
    storeConfigResponse,
    preorderData: preorderDataOf(preorderSlot),
    fallbackCurrentDay,
  });
  const format = yield* select(selectMenuFormat);
  return {
    store_id,
    syncMenu: storeConfigResponse?.syncMenu,
    day: getCurrentDay(moment),
    ...format,
  };
}

/**
 * Content that isn't a list gives undefined, which callers take as "no menu". An empty list is a
 * readable menu.
 */
function* unpackMenu(packed: Text) {
  const content = yield* decompressApiResponseSaga(packed);
  return Array.isArray(content) ? (content as readonly MenuCategory[]) : undefined;
}

/**
 * Undefined sends the caller to the network: the setting demands it, or nothing usable is kept.
 */
function* restoreMenu(file: DayFile) {
  if (yield* select(selectEnableFetchingFromMenuApi)) return undefined;
  return yield* unpackMenu(yield* call(() => freshPayload('menu', file)));
}

/** What can't be read is a failed request: as an empty menu it would empty the basket. */
function* fetchMenu(file: DayFile, fallback: boolean | undefined, isNewest: IsNewest) {
  const storeHeader = isCustomerApp() ? yield* select(selectHost) : file.store_id;
  const answer = fallback
    ? yield* apiCall(MenuNetwork.makeGetFallbackMenuCall, { ...file, storeHeader })
    : yield* apiCall(MenuNetwork.makeGetMenuCall, file);
  const menu = yield* unpackMenu(answer?.data);
  if (!menu) throw unreadableAnswer();
  // The packed text is kept, not the unpacked menu, so restoreMenu reads it by the same route. By
  // now it has proved readable.
  if (isNewest()) keepPayload('menu', answer?.data, file);
  return menu;
}

function* loadMenu(options: MenuLoad, isNewest: IsNewest): SagaGenerator<void> {
  const { storeConfigResponse, preorderSlot, fallbackCurrentDay, validateCart } = options;
  const file = yield* findMenuFile(options);
  const { store_id } = file;
  const timezone = yield* select((state) => selectTimeZone(state, storeConfigResponse));

  const isAllowed = yield* maySeeMenu(store_id);
  // A newer load may have begun during any wait, so the turn is checked again before the state is
  // changed.
  if (!isNewest()) return;
  // Set on success as well, which lifts a restriction left by an earlier load.
  yield* put(setMenuRestriction(!isAllowed));
  if (!isAllowed) return;

  // They stand above the dishes, and would push them down when they came later.
  const fetching = (yield* select(isItemRecommendationsEnabled))
    ? yield* fork(fetchOurRecommendations)
    : undefined;
  // Only a missing menu leads to a request; a kept menu that is an empty list is used as it is.
  const menuResponse =
    (yield* restoreMenu(file)) ?? (yield* fetchMenu(file, options.fallback, isNewest));
  if (!isNewest()) return;
  const version = menuVersionOf({ id: store_id, syncMenu: file.syncMenu });
  // The menu has to be stored before the add-ons are asked for, because their prices are worked
  // out from the menu in the state.
  yield* put(getMenuSuccessAction({ menuResponse, syncMenu: version }));
  const time = { preorderSlot, fallbackCurrentDay, validateCart };
  const outcome = yield* processMenuResponse({ store_id, timezone, ...time });

  // That call begins a new load, which sees to the add-ons and recommendations itself. This one is
  // outdated from then on.
  if (outcome === 'needsTodaysMenu') yield* loadTodaysMenu();
  else {
    yield* put(getMenuAddonAction(file));
    // Hands over the request forked before the menu was fetched. It is undefined if
    // recommendations were off at that point.
    if (yield* select(isItemRecommendationsEnabled)) yield* makeGetOurRecommendations({ fetching });
    else yield* put(resetRecommendationAction());
  }
  // Runs after a switch to today's menu too, since that load isn't told where the user came from.
  if (options.isFromRecentTakeaway) {
    yield* besideLate(
      () => import('#/AppModules/BasketModule/Workers/updatePaymentMode'),
      'updatePaymentMode',
    );
  }
}

/**
 * Runs loadMenu at most twice. The second run has fallback set, so a failure there ends in the
 * failure state and a message; a caller that sets fallback itself gets a single run.
 */
function* loadWithRetry(options: MenuLoad, isNewest: IsNewest): SagaGenerator<void> {
  try {
    yield* loadMenu(options, isNewest);
  } catch (failure) {
    // The failure of an outdated load is reported but not shown, as the screen now belongs to a
    // newer one.
    if (!isNewest()) return reportUnexpected(failure);
    if (options.fallback) {
      yield* put(updateMenuUIState(UI_STATE_TYPES.FAILURE));
      return showErrorMessage(failure);
    }
    reportUnexpected(failure);
    yield* loadWithRetry({ ...options, fallback: true }, isNewest);
  }
}

/**
 * After a load that failed, was refused or cancelled, their placeholder would stay for good. No step of
 * the workflow: after one in a `finally`, a caller that was cancelled would go on.
 */
function endRecommendationsLoading() {
  const { dispatch, getState } = getStore();
  if (getState().homeState.ourRecommendationsLoading)
    dispatch(getMenuRecommendationStatusAction(false));
}

/** Loads, stores and filters a takeaway's menu, and starts the load of its add-ons. */
export function* makeGetMenuApiCall(options: MenuLoad = {}): SagaGenerator<void> {
  const isNewest = beginMenuLoad();
  // Add-ons that are still on their way belong to the menu before.
  beginAddOnLoad();
  // The outdated add-on load no longer clears its own loading flag, because it does so only while
  // it is the newest.
  yield* endAddOnLoading();

  if (options.showShimmer) yield* put(updateMenuUIState(UI_STATE_TYPES.LOADING));
  yield* put(getMenuRecommendationStatusAction(true));
  try {
    const storeConfigResponse =
      options.storeConfigResponse ?? (yield* select(selectStoreConfigResponse));
    // On the web a menu can be asked for before any configuration is held, so that is loaded
    // first. findMenuFile then takes the id from the state.
    if (isWeb() && !isValidElement(storeConfigResponse?.id)) yield* makeStoreConfigCall();
    // Loading the configuration may have taken long enough for another load to begin.
    if (isNewest()) yield* loadWithRetry({ ...options, storeConfigResponse }, isNewest);
  } finally {
    // An outdated load leaves the placeholder to the newer one, which has switched it on for
    // itself.
    if (isNewest()) endRecommendationsLoading();
  }
}

/** Runs once: with `fallbackCurrentDay` the filter doesn't ask for it again. */
export function* loadTodaysMenu(): SagaGenerator<void> {
  // Passes no slot and no takeaway, so the load is for the one in the state and not for the time
  // chosen before.
  yield* makeGetMenuApiCall({ fallbackCurrentDay: true });
}

/*
 * Loads a takeaway's add-on catalogue, from the kept payload if that can be used and otherwise
 * over the network, and stores it with the prices worked out from it. Kept and fetched answers
 * share one path of unpacking, shaping and storing, which returns false for unreadable content. A
 * load holds a turn from beginAddOnLoad and checks it after waiting, so that an outdated answer
 * doesn't replace a newer one. The prices need a menu that is already in the state.
 */
import { call, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectEnableFetchingFromMenuApi } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectStoreV3_5Status,
  selectStoreV3Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { IsNewest } from '#/K3VBaseModule/Store/turns';
import { isValidElement, isValidObject } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnCatalogue, GroupedCatalogue } from '../AddOnModels';
import {
  type cancelMenuAddonAction,
  getMenuAddOnGroupSuccessAction,
  type getMenuAddonAction,
  setAddonsLoadingAction,
  setPreCalculatedFromPrice,
} from '../MenuActions';
import type { MenuFile, PackedAnswer } from '../MenuModels';
import { MenuNetwork } from '../MenuNetwork';
import { selectMenuAddonsLoadingResponse, selectMenuResponse } from '../MenuSelectors';
import { isAddOnLists, splitCatalogue, transformAddonDataForV3 } from '../Utils/addOnCatalogue';
import { preCalculateFromPrice } from '../Utils/fromPrices';
import { freshPayload, keepPayload } from '../Utils/menuCache';
import { decompressApiResponseSaga } from './decompressApiResponseSaga';
import { beginAddOnLoad } from './menuTurns';

/**
 * Plain lists are reshaped by the store's version, with 3.5 tested before 3. Content of another
 * form, or for neither version, passes through unchanged.
 */
function selectShaped(state: RootState, content: object): AddOnCatalogue {
  if (isAddOnLists(content)) {
    if (selectStoreV3_5Status(state)) return splitCatalogue(content);
    if (selectStoreV3Status(state) === Constants.ENABLED) return transformAddonDataForV3(content);
  }
  return content as GroupedCatalogue;
}

/** Unpacks and stores a catalogue, with the prices that it gives. False: it can't be read. */
export function* handleMenuAddons(menuAddOnResponse: PackedAnswer | undefined, isNewest: IsNewest) {
  const content = yield* decompressApiResponseSaga(menuAddOnResponse?.data);
  if (!isValidObject(content)) return false;
  // An outdated load stores nothing but still returns true, because false would mean unreadable
  // content and send the caller to the network.
  if (!isNewest()) return true;

  const catalogue = yield* select(selectShaped, content);
  yield* put(getMenuAddOnGroupSuccessAction(catalogue));
  const menu = yield* select(selectMenuResponse);
  const isV3_5 = yield* select((state) => selectStoreV3_5Status(state));
  if (menu) yield* put(setPreCalculatedFromPrice(preCalculateFromPrice(menu, catalogue, isV3_5)));
  return true;
}

/** Asks once more by the fallback when the request fails or its answer can't be read. */
export function* fetchAddOns(
  file: MenuFile,
  isNewest: IsNewest,
  fallback = false,
): SagaGenerator<void> {
  try {
    const request = fallback
      ? MenuNetwork.makeGetFallbackMenuAddOnCall
      : MenuNetwork.makeGetMenuAddOnCall;
    const answer = yield* apiCall(request, file);
    if (!isNewest()) return;
    if (!answer || !(yield* handleMenuAddons(answer, isNewest))) throw unreadableAnswer();
    // Kept only after the answer has been unpacked, so an unreadable one isn't restored later.
    if (isNewest()) keepPayload('menuAddOn', answer, file);
  } catch (failure) {
    if (!isNewest()) return;
    // The second failure goes to the caller, which limits the requests to two: the usual one and
    // the fallback.
    if (fallback) throw failure;
    reportUnexpected(failure);
    yield* fetchAddOns(file, isNewest, true);
  }
}

export function* endAddOnLoading() {
  if (yield* select(selectMenuAddonsLoadingResponse)) yield* put(setAddonsLoadingAction(false));
}

function* restoreAddOns(file: MenuFile, isNewest: IsNewest) {
  // False sends the caller to the network: with this setting on, the kept payload isn't even
  // looked at.
  if (yield* select(selectEnableFetchingFromMenuApi)) return false;
  const kept = yield* call(() => freshPayload('menuAddOn', file));
  return yield* handleMenuAddons(kept, isNewest);
}

/** The cancel action comes here too: the policy has ended the running load by then. */
export function* makeGetMenuAddonApiCall(
  action: ReturnType<typeof getMenuAddonAction | typeof cancelMenuAddonAction>,
) {
  if ('cancel' in action || !isValidElement(action.store_id)) return;
  const file = { ...action, store_id: action.store_id };
  const isNewest = beginAddOnLoad();
  try {
    yield* put(setAddonsLoadingAction(true));
    if (!(yield* restoreAddOns(file, isNewest)) && isNewest()) yield* fetchAddOns(file, isNewest);
  } catch (failure) {
    // The first press that needs the add-ons asks again, and tells.
    reportUnexpected(failure);
  } finally {
    // An outdated load leaves the flag alone, since by now it belongs to the newer load.
    if (isNewest()) yield* endAddOnLoading();
  }
}

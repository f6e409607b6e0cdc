import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { selectMenuFormat } from '../MenuSelectors';
import { endAddOnLoading, fetchAddOns } from './addOnLoad';
import { beginAddOnLoad } from './menuTurns';

/** For a press that needs the add-ons when there are none: loads them past the cache. */
export function* makeMenuAddons(fallback = false) {
  const store_id = yield* select(selectStoreId);
  if (!isValidElement(store_id)) return;
  const { syncMenu } = (yield* select(selectStoreConfigResponse)) ?? {};
  const format = yield* select(selectMenuFormat);
  const isNewest = beginAddOnLoad();
  try {
    yield* fetchAddOns({ store_id, syncMenu, ...format }, isNewest, fallback);
  } catch (failure) {
    showErrorMessage(failure);
  } finally {
    // It may have taken the place of a load that had set the flag.
    if (isNewest()) yield* endAddOnLoading();
  }
}

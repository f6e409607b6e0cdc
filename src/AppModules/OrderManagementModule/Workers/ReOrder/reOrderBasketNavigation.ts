/*
 * Opens the basket page with the order in its parameters, before anything of the order is loaded.
 * The stored configuration is reset first, and the page the reorder started from and the platform
 * decide how the basket gets onto the stack.
 */
import { resetStoreConfigAction } from '#/K3VBaseModule/AppState/StartupActions';
import {
  handleReplace,
  navigateAboveFirst,
  push,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { RE_ORDER_TRIGGER_SCREEN } from '../../OrderScreenConstants';
import type { reOrderBasketNavigation as reOrderBasketNavigationAction } from '../../ReOrderActions';
import { selectIsBlocked } from './blocked';

/** Opens the basket that is about to be filled. For a takeaway that refuses the customer none opens. */
export function* reOrderBasketNavigation({
  orderId,
  storeID,
  sending,
  reOrderFrom,
}: ReturnType<typeof reOrderBasketNavigationAction>) {
  // Ends before the reset, so the configuration in the store survives.
  if (yield* select(selectIsBlocked, storeID)) return;
  yield* put(resetStoreConfigAction());
  const reOrderActionParams = { orderId, storeID, sending: sending ?? undefined, reOrderFrom };
  const params = { isFromReOrder: true, reOrderActionParams };
  // From the menu the basket takes that page's place, so going back doesn't lead to the menu it
  // came from.
  if (reOrderFrom === RE_ORDER_TRIGGER_SCREEN.MENU_SCREEN) handleReplace('basket', params);
  else if (isWeb()) push('basket', params);
  else navigateAboveFirst({ name: 'basket', params }, 'takeaway_list_screen');
}

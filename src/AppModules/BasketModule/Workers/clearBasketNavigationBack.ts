import { filterMenu } from '#/AppModules/MenuModule/Workers/filterMenu';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { forceErrorMessage, showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  checkIfScreenInStack,
  getCurrentPageFromNavigation,
  handleGoBack,
  handleNavigation,
  handleNavigationReset,
  navigationRef,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue, isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { LineChange } from '../Utils/chooseLineRequest';
import { dropEmptiedBasket } from './dropEmptiedBasket';
import { navigateToMenu } from './navigateToMenu';

/** The user may have left the basket while the service worked. */
const BASKET_PAGES: readonly string[] = ['basket', 'quick_checkout_modal', 'checkout'];

function* openMenuBelow(params: unknown) {
  if (isCustomerApp()) {
    handleNavigation('menu_screen', { isFromClearCart: true });
    return;
  }
  const reOrdered = valueAt(params, ['reOrderActionParams', 'storeID']);
  const storeID = isValidNumber(reOrdered) ? Number(reOrdered) : yield* select(selectStoreId);
  handleNavigationReset(1, [
    { name: 'takeaway_list_screen' },
    { name: 'menu_screen', params: { isFromCartIcon: true, storeID } },
  ]);
}

function* leave(page: string, params: unknown, isFromReorder: boolean) {
  const isFromOrder =
    valueAt(params, ['reOrderActionParams', 'reOrderFrom']) === 'view_order_screen';
  if (isWeb()) {
    if (isFromOrder) handleNavigation('order_history');
    else yield* navigateToMenu(true, isFromReorder, true);
    return;
  }
  const isFirstScreen =
    boolValue(valueAt(params, ['isFromReOrder'])) ||
    (!params && !checkIfScreenInStack('menu_screen'));
  if (page === 'basket' && !isFromOrder && isFirstScreen) yield* openMenuBelow(params);
  else handleGoBack();
}

/** Drops the emptied basket and leads out of it. */
export function* clearBasketNavigationBack(
  { isFromReorder = false }: Partial<LineChange>,
  wasFilled = true,
) {
  const page = getCurrentPageFromNavigation();
  const params = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.params : undefined;
  if (page === 'quick_checkout_modal') handleGoBack();

  const cartID = yield* select(selectBasketID);
  yield* dropEmptiedBasket();
  if (!cartID) return;
  // Why the first dish never came has just been said.
  const tell = wasFilled ? forceErrorMessage : showErrorMessage;
  tell(LOCALIZATION_STRINGS.APP_CLEAR_BASKET);

  if (BASKET_PAGES.includes(page)) yield* leave(page, params, isFromReorder);
  yield* beside(filterMenu);
}

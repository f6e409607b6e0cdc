/*
 * Gives a press handler that starts an earlier order again: it hands the store to keepBasket,
 * clears what the last reorder left, sets the order type, opens the basket and then asks for the
 * order's items. Presses go through useLeadingPress with a pause, as the steps belong together and
 * shouldn't start twice.
 */
import { useNavigation } from '@react-navigation/native';
import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { setOrderIDAction } from '../../OrderManagementActions';
import type { OrderRecord } from '../../OrderManagementModels';
import { RE_ORDER_TRIGGER_SCREEN } from '../../OrderScreenConstants';
import {
  reOrderAction,
  reOrderBasketNavigation,
  resetReOrderResponseAction,
  updateNoItemPopUpStatusAction,
} from '../../ReOrderActions';
import { keepBasket } from '../../Utils/earlierBasket';
import { extractOrderType } from '../../Utils/orderTypeWords';

const PRESS_PAUSE = 300;
const { HOME_SCREEN, MENU_SCREEN } = RE_ORDER_TRIGGER_SCREEN;

/** Fills a new basket with an earlier order, and opens it. */
export function useReorder(screenName: string) {
  const navigation = useNavigation();
  const store = useAppStore();
  const isWide = useIsWide();
  return useLeadingPress(({ id, sending, store: takeaway }: OrderRecord) => {
    // A record without an id can't be ordered again, so nothing is touched, not even the basket.
    if (id === undefined) return;
    const { dispatch } = store;
    const orderType = extractOrderType(sending);
    // Turns a null id into undefined, the one form of "no id" that the actions below get.
    const storeID = takeaway?.id ?? undefined;
    // Comes before all dispatches, while the store still holds the state from before the reorder.
    keepBasket(store);
    dispatch(resetReOrderResponseAction());
    dispatch(
      updateNoItemPopUpStatusAction({
        showAllItemsMissingModal: null,
        showOneOfItemMissingModal: null,
      }),
    );
    dispatch(updateSelectedOrderType({ selectedOrderType: orderType, isBasketChanged: true }));
    // The basket takes the menu's place, and opens above any other page.
    const origin = screenName === MENU_SCREEN ? MENU_SCREEN : HOME_SCREEN;
    // The basket is opened before the reorder is dispatched, so the customer needn't wait on the
    // old page.
    dispatch(reOrderBasketNavigation(id, storeID, navigation, orderType, origin));
    dispatch(setOrderIDAction(id));
    dispatch(reOrderAction(id, storeID, orderType, navigation, isWide));
  }, PRESS_PAUSE);
}

/*
 * Puts free dishes into the basket and takes them out again. A gift is handed to the dish's sheet;
 * a coupon's dish is added directly if it is given once and leaves nothing to choose, otherwise it
 * goes to the sheet too. Both ways of taking set the click flag, which the list clears when it has
 * focus again. The functions work on the store passed in and return nothing, so callers see the
 * result only in the basket.
 */
import type { AppStore } from '#/App/createAppStore';
import { ENABLED } from '#/AppModules/MenuModule/MenuConstants';
import { hasAddOn } from '#/AppModules/MenuModule/Utils/AddOns/addOnKinds';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreV3Status } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  isArrayNonEmpty,
  isSameId,
  isValidElement,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { ADD_BUTTON_CONSTANT } from '../../BasketConstants';
import {
  addOnItemButtonTappedAction,
  setPreselectedAddonId,
  updateFreeItemClickAction,
} from '../../BasketLineActions';
import type { GiftItem } from '../../BasketModels';
import { selectBasketViewItems } from '../../BasketSelectors';
import { freeAddOnId } from '../../Utils/coupons';

const { ADD } = ADD_BUTTON_CONSTANT;
/** For the press to show first. */
const DELAY_MS = 10;

const isId = (value: unknown): value is LooseNumber =>
  typeof value === 'number' || typeof value === 'string';

/** The takeaway's gift is added from its sheet. */
export function takeGift({ dispatch }: AppStore, gift: GiftItem) {
  handleNavigation('new_menu_item_detail_screen_modal', { itemDetail: gift, isFromFreeItem: true });
  dispatch(updateFreeItemClickAction(true));
}

/** What a coupon gives away once, with nothing to choose, needs no sheet. */
export function takeCouponItem({ dispatch, getState }: AppStore, gift: GiftItem) {
  // The item goes on without its add-ons and quantity; freeAddOnId below still needs the untouched
  // gift.
  const { addons: _link, quantity, ...item } = gift;
  const isV3 = selectStoreV3Status(getState()) === ENABLED;
  // Which field tells of a choice depends on the shop: next_moves with V3 enabled, the add-ons
  // otherwise.
  const hasChoice = isV3 ? isArrayNonEmpty(item.next_moves) : hasAddOn(item);
  // A quantity of 2 opens the sheet even for a plain dish.
  if (safeIntValue(quantity) === 1 && !hasChoice) {
    const add = addOnItemButtonTappedAction(item.item_id, 1, ADD, item, false, [], undefined, true);
    setTimeout(() => dispatch(add), DELAY_MS);
  } else {
    const addOnId = freeAddOnId(gift);
    // Null clears what an earlier dish may have preselected.
    dispatch(setPreselectedAddonId(isId(addOnId) ? addOnId : null));
    handleNavigation('new_menu_item_detail_screen_modal', {
      itemDetail: { ...item, offer: 'NONE' },
      isFromCouponFreeItem: true,
    });
  }
  dispatch(updateFreeItemClickAction(true));
}

/** Takes the line of a free dish out of the basket. */
export function giveBack({ dispatch, getState }: AppStore, gift: GiftItem) {
  const addOnId = freeAddOnId(gift);
  // The dish must match, and if the gift names an add-on, the line must hold that too, so the same
  // dish with another add-on stays. Ids are compared as text because they may be numbers or
  // strings.
  const line = selectBasketViewItems(getState())?.find(
    ({ item_id, addons }) =>
      isSameId(item_id, gift.item_id) &&
      (!isValidElement(addOnId) ||
        addons?.some(({ item_addon_id }) => String(item_addon_id) === String(addOnId))),
  );
  // Already gone from the basket: nothing to dispatch.
  if (!line) return;
  const priced = { ...line, price: line.menu_price };
  // Quantity 0 takes the line away, with the menu's price in place of the line's own.
  const remove = addOnItemButtonTappedAction(line.item_id, 0, ADD, priced, true, []);
  setTimeout(() => dispatch(remove), DELAY_MS);
}

import type { AppAction } from '#/App/allActions';
import type { RootState } from '#/App/rootReducer';
import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import {
  selectMenuAddOnGroupResponse,
  selectMenuAddonsLoadingResponse,
} from '#/AppModules/MenuModule/MenuSelectors';
import { hasAddOn } from '#/AppModules/MenuModule/Utils/AddOns/addOnKinds';
import { constructAddOnCategoryObject } from '#/AppModules/MenuModule/Utils/AddOns/sections';
import { makeMenuAddons } from '#/AppModules/MenuModule/Workers/makeMenuAddons';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { stopCartLoadingAction } from '../BasketActions';
import { ADD_BUTTON_CONSTANT } from '../BasketConstants';
import {
  type addButtonTappedAction,
  addOrRemoveItemToBasketAction,
  editFromBasketAction,
  repeatAddOnAction,
  resetReOrderAddOnItemAction,
  updateLastAddOnItemAction,
} from '../BasketLineActions';
import type { BasketAddOn } from '../BasketModels';
import { selectBasketProgress, selectBasketState } from '../BasketSelectors';
import { isBOGOItem, isNoOfferItem } from '../Utils/offerCodes';

type Tap = ReturnType<typeof addButtonTappedAction>;

const isMenuItem = (item: Tap['item']): item is MenuItemRecord => !('item_id' in item);
const menuItemOf = ({ item }: Tap) => (isMenuItem(item) ? item : undefined);

/** A line tells only what was chosen for it, not what there was to choose. */
const hasChoice = (tap: Tap) =>
  'item_id' in tap.item ? isArrayNonEmpty(tap.item.addons) : hasAddOn(menuItemOf(tap));

/** The change as it was tapped, without a question. */
const plainChange = (
  { id, item, qty, incrementType, isFromBasketScreen = false, fromBasketRecommendation }: Tap,
  addOns?: readonly BasketAddOn[],
) =>
  addOrRemoveItemToBasketAction(
    id,
    qty,
    incrementType,
    item,
    isFromBasketScreen,
    addOns,
    undefined,
    false,
    fromBasketRecommendation,
  );

/** Asks whether the item is wanted with the add-ons that it had the last time. */
function addAgain(tap: Tap, { cartItems }: RootState['basketState']): readonly AppAction[] {
  const item = menuItemOf(tap);
  const groupId = item?.item_addon_cat;
  if (item?.reorderAddons?.length)
    return [
      updateLastAddOnItemAction(tap.qty, tap.id ?? null, groupId, item.reorderAddons, item),
      repeatAddOnAction(true),
    ];
  const forget = resetReOrderAddOnItemAction();
  if (!cartItems.some(({ id }) => isSameId(id, tap.id))) return [forget];
  if (!constructAddOnCategoryObject(groupId)) return [forget, plainChange(tap)];
  const ask = updateLastAddOnItemAction(tap.qty, tap.id ?? null, groupId);
  return [forget, repeatAddOnAction(true), ask];
}

/** More of a line of the basket, with the add-ons that it has. */
function addFromBasket(tap: Tap, { resourceIDs }: RootState['basketState']): readonly AppAction[] {
  const { id, offer } = tap.item;
  if (!offer || isNoOfferItem(offer)) return [plainChange(tap)];
  const line = resourceIDs.find(({ resourceID }) => resourceID === id);
  return isBOGOItem(offer) && line ? [plainChange(tap, line.addOns)] : [];
}

function reactionTo(tap: Tap, basket: RootState['basketState']): readonly AppAction[] {
  if (tap.fromBasketRecommendation) {
    const group = constructAddOnCategoryObject(menuItemOf(tap)?.item_addon_cat);
    return hasChoice(tap) && group ? [] : [plainChange(tap)];
  }
  if (!hasChoice(tap)) return [plainChange(tap)];
  if (tap.incrementType === ADD_BUTTON_CONSTANT.ADD)
    return tap.isFromBasketScreen ? addFromBasket(tap, basket) : addAgain(tap, basket);
  const lines = basket.resourceIDs.filter(
    ({ id, addOns }) => isSameId(id, tap.id) && addOns?.length,
  );
  // Which of them is meant can be said only in the basket.
  const isUnclear = !tap.isFromBasketScreen && lines.length > 1;
  return [isUnclear ? editFromBasketAction(true) : plainChange(tap)];
}

/** More or less of an item without its sheet; a second tap waits until the cart is there. */
export function* makeAddButtonTappedAction(tap: Tap) {
  if (yield* select(selectBasketProgress)) return;
  const isLoaded =
    (yield* select(selectMenuAddOnGroupResponse)) ||
    (yield* select(selectMenuAddonsLoadingResponse));
  const needsCatalogue = !tap.fromBasketRecommendation && !tap.isFromBasketScreen && !isLoaded;
  if (needsCatalogue) yield* makeMenuAddons();

  const reaction = needsCatalogue ? [] : reactionTo(tap, yield* select(selectBasketState));
  for (const action of reaction) yield* put(action);
  // The tap has set the flag, and only a change of a line would take it back.
  if (!reaction.some(({ type }) => type === plainChange(tap).type))
    yield* put(stopCartLoadingAction());
}

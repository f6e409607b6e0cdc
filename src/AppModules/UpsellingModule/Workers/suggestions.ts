import { call, delay } from 'typed-redux-saga';
import type { ActionOf } from '#/App/allActions';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { getRecommendationItems } from '#/AppModules/BasketModule/Utils/recommendations';
import { getDualPrice } from '#/AppModules/MenuModule/Utils/getDualPrice';
import { handleNavigation, navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { withoutSecrets } from '#/K3VBaseModule/Network/redact';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectDualPricePercentage,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import {
  resetUpsellableCategoriesAction,
  type UPSELLING_TYPE,
  updateUpsellableCategoriesForItemAction,
} from '../UpsellingActions';
import { UpsellingNetwork } from '../UpsellingNetwork';
import { selectIsInlineUpsell } from '../UpsellingSelectors';

const RESET_AFTER_MS = 1000;

/** Nobody has asked for suggestions, so nobody is told when they fail. */
function* askForSuggestions(itemId: LooseNumber, store_id: LooseNumber | Missing) {
  const cartId = yield* select(selectBasketID);
  const order = cartId ? { order_id: cartId } : { order_type: yield* select(selectOrderType) };
  try {
    const answer = yield* apiCall(UpsellingNetwork.makeGetUpsellCall, {
      store_id,
      data: { ...order, item: [itemId] },
    });
    return safeArray(answer?.items);
  } catch (failure) {
    reportUnexpected(failure);
    console.warn(withoutSecrets(failure));
    return [];
  }
}

interface AddedItem {
  readonly id: LooseNumber;
  readonly isPreviousOrderItem: boolean;
  /** The takeaway whose menu it was on. */
  readonly storeId: LooseNumber | Missing;
}

/** Stores what goes with the added item and isn't in the cart, and opens the modal for it. */
export function* suggestFor(
  { id, isPreviousOrderItem, storeId }: AddedItem,
  inCart: Readonly<Record<string, unknown>>,
) {
  const answered = yield* call(askForSuggestions, id, storeId);
  // The menu that is shown by now may have none of them.
  if (isNotSameStore(storeId, yield* select(selectStoreId))) return;
  const fraction = yield* select(selectDualPricePercentage);
  const payload = getRecommendationItems(answered, { ...inCart, [id]: true }).map((item) =>
    fraction ? { ...item, dualPrice: getDualPrice(item.price, fraction) } : item,
  );
  yield* put(
    updateUpsellableCategoriesForItemAction({ payload, upsellFor: id, isPreviousOrderItem }),
  );
  if (payload.length > 0 && !(yield* select(selectIsInlineUpsell)))
    handleNavigation(SCREEN_OPTIONS.UPSELLING_MODAL.route_name);
}

/** A category's page has suggestions of its own, which end with it. */
const KEEPING: readonly unknown[] = [
  SCREEN_OPTIONS.NEW_MENU_ITEM_DETAIL_SCREEN.route_name,
  SCREEN_OPTIONS.UPSELLING_MODAL.route_name,
  SCREEN_OPTIONS.NEW_MENU_ITEM_SCREEN.route_name,
  SCREEN_OPTIONS.NEW_MENU_SUBCAT_ITEMS_SCREEN.route_name,
];

/** Drops the suggestions soon after the menu is left, unless it was left for one of them. */
export function* resetUpsell({ cancel }: ActionOf<typeof UPSELLING_TYPE.RESET_UPSELL>) {
  if (cancel) return;
  yield* delay(RESET_AFTER_MS);
  const top = navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)?.name;
  if (!KEEPING.includes(top)) yield* put(resetUpsellableCategoriesAction());
}

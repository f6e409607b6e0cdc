import type { RootState } from '#/App/rootReducer';
import { canGiveReview } from '#/AppModules/ReviewModule/Utils/reviewableOrders';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isMoreThanOneDay } from '#/K3VBaseModule/Utils/Dates';
import { isSameId, isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayId, showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';

export const isUnderWay = ({ status }: OrderRecord): boolean =>
  Boolean(status && status <= ORDER_STATUS.DELIVERED);

export const isCancelled = ({ status }: OrderRecord): boolean =>
  status === ORDER_STATUS.CANCEL_ORDER;

/** The list leaves out the review of an order that was placed a moment ago: it has none yet. */
export const reviewOf = (order: OrderRecord) => order.review ?? null;

/** The settings that are held count only for their own takeaway's orders. */
function selectStoreOfOrder(state: RootState, { store }: OrderRecord) {
  const held = selectStoreConfigResponse(state);
  return isSameId(held?.id, getTakeawayId(store)) ? held : store;
}

/** An order that was never rated offers it for some days only; a rating stays to be seen. */
export function selectOffersFeedback(
  state: RootState,
  order: OrderRecord,
  reviewDays: LooseNumber,
): boolean {
  if (!showCustomerReview(selectStoreOfOrder(state, order)?.feedback)) return false;
  const isRated = !canGiveReview({ review: reviewOf(order) });
  return isRated || !isMoreThanOneDay(order.delivery_time ?? '', Number(reviewDays));
}

export const logoOf = (store: OrderRecord['store'] | Missing): string | undefined =>
  [store?.portal_setting?.logo_url, store?.website_logo_url].find(isValidNotEmptyString);

const DRAWN = [
  'id',
  'status',
  'review',
  'sending',
  'total',
  'order_placed_on',
  'delivery_time',
  'pre_order_time',
  'online_discount_value',
  'product_id',
] as const;

/** Each load of the list brings new records; a row is drawn again only for what it shows. */
export const isDrawnAlike = (one: OrderRecord | null, other: OrderRecord | null): boolean =>
  DRAWN.every((field) => one?.[field] === other?.[field]) &&
  one?.store?.name === other?.store?.name &&
  logoOf(one?.store) === logoOf(other?.store);

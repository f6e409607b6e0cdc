import type { RootState } from '#/App/rootReducer';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { OrderReceipt, OrderRecord, OrderTrackingDetails } from '../../OrderManagementModels';
import { getOrder, updateOrderDetailsResponseState } from '../../Utils/orderGetters';

export type OrderStatusProps = ScreenProps<'order_tracking'>;
type Params = OrderStatusProps['route']['params'];

/** Whom a token lets in sees the token's receipt, whatever the route names. */
const isOpenedByToken = (state: RootState, params: Params) =>
  Boolean(params?.token || selectGuestUserToken(state));

/** The route's order as it is known by now. Only a link's token may open another one. */
export function selectFollowedOrder(state: RootState, params: Params): OrderRecord | null {
  const { orderListObject, orderDetailsResponse } = state.orderManagementState;
  const details = orderDetailsResponse?.data ?? null;
  if (params?.token) return details;
  const isOwn = isSameId(details?.id, params?.orderId);
  return getOrder(orderListObject, params?.orderId) ?? (isOwn ? details : null);
}

/** A guest's key is for the order that he placed last, which needn't be the route's. */
export function selectMayAsk(state: RootState, params: Params): boolean {
  if (selectHasUserLoggedIn(state)) return true;
  const isAnswered = state.orderManagementState.orderDetailsResponse !== null;
  return isOpenedByToken(state, params) && (!isAnswered || !!selectFollowedOrder(state, params));
}

/** A poll mostly brings nothing that shows, and what is lost from the store still shows here. */
export const isAsGood = (held: OrderRecord | null, fresh: OrderRecord | null): boolean =>
  updateOrderDetailsResponseState(fresh, { data: held }) === null;

export function selectFollowedReceipt(state: RootState, params: Params): OrderReceipt | null {
  const receipt = state.orderManagementState.viewOrderResponse;
  const isOwn = isOpenedByToken(state, params) || isSameId(receipt?.id, params?.orderId);
  return isOwn ? receipt : null;
}

export function selectFollowedDriver(
  state: RootState,
  params: Params,
): OrderTrackingDetails | null {
  const details = state.orderManagementState.orderTrackingDetailsResponse;
  return isSameId(details?.orderId, selectFollowedOrder(state, params)?.id) ? details : null;
}

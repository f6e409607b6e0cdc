import type { RootState } from '#/App/rootReducer';
import type { ViewOrderRouteParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { OrderReceipt, OrderRecord } from '../../OrderManagementModels';
import { selectOrderDetailResponse, selectReceiptResponse } from '../../OrderManagementSelectors';
import { getOrder } from '../../Utils/orderGetters';

type ReceiptKey = 'orderId' | 'storeID' | 'source' | 'token' | 'name';
type ReceiptParams = Partial<
  Pick<ViewOrderRouteParams, ReceiptKey | 'isViewOrderHit' | 'isFromOrderStatusScreen'>
>;

/** The part of a route that a receipt reads; a host beside whose list it stands makes one up. */
export interface ReceiptRoute {
  readonly name?: string;
  readonly params?: ReceiptParams;
}

/** The receipt was opened by a link of its own, and may be of an order made at a kiosk. */
export const isReceiptLink = ({ name }: ReceiptRoute): boolean =>
  name === SCREEN_OPTIONS.RECEIPT_VIEW_SCREEN.route_name;

/** Never that of another order; whom a token lets in sees the token's order, whatever the route names. */
export function selectReceiptOf(state: RootState, { params }: ReceiptRoute): OrderReceipt | null {
  const receipt = selectReceiptResponse(state);
  const isOpenedByToken = Boolean(params?.token || selectGuestUserToken(state));
  return isOpenedByToken || isSameId(receipt?.id, params?.orderId) ? receipt : null;
}

/** The order as the opener left it, or as it is listed once news of another have taken its place. */
export function selectDetailsOf(state: RootState, route: ReceiptRoute): OrderRecord | undefined {
  const id = selectReceiptOf(state, route)?.id ?? route.params?.orderId;
  const order = selectOrderDetailResponse(state)?.data;
  if (order && isSameId(order.id, id)) return order;
  return getOrder(state.orderManagementState.orderListObject, id) ?? undefined;
}

/** Whether anybody is here for whom a receipt can be asked for. */
export const selectMayAskForReceipt = (state: RootState): boolean =>
  selectHasUserLoggedIn(state) ||
  selectGuestUserToken(state) !== null ||
  Boolean(selectDineInQuickOrder(state));

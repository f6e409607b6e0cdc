import type { RootState } from '#/App/rootReducer';
import {
  getPaymentModeForBasket,
  selectStoreOfBasket,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectGiftCardBlock } from '#/AppModules/BasketModule/Utils/selectGiftCardBlock';
import { selectWhoOrders } from '#/AppModules/BasketModule/Workers/basketUpdateObject';
import { selectEventToConfirm } from '#/AppModules/EventOrderModule/Utils/selectEventToConfirm';
import { getPBLParams } from '#/AppModules/PayByLinkModule/Utils/payByLink';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { LinkPaymentRequest, OrderName, PaidOrder } from '../QuickCheckoutModels';
import { selectShownOrder } from '../Utils/selectShownOrder';

// The one place that asks the state which order is meant, for the press alone. Every later step is
// handed its answer.

/** The basket as the order that a press would pay now; null without one. */
export function selectHeldOrder(state: RootState): PaidOrder | null {
  const id = selectBasketID(state);
  if (!id) return null;
  const store = selectStoreOfBasket(state);
  return {
    id,
    storeId: selectStoreIdOfCart(state),
    origin: 'basket',
    host: store?.host,
    storeName: store?.name,
    payer: {
      id: selectUserResponse(state)?.id,
      phone: selectWhoOrders(state)?.phone,
      mode: getPaymentModeForBasket(state),
    },
    event: selectIsEventOrder(state) ? selectEventToConfirm(state) : undefined,
    giftCard: selectGiftCardBlock(state),
    shown: selectShownOrder(state),
  };
}

/** The order that a takeaway has made itself. */
export function selectOrderOfLink(
  state: RootState,
  request: LinkPaymentRequest,
  origin: 'link' | 'kiosk',
): PaidOrder {
  const { orderId: id, store_id: storeId, payment: mode } = request;
  // The link's own page names nobody.
  const user = selectUserResponse(state);
  const shown = selectStoreConfigResponse(state);
  const store = isSameId(shown?.id, storeId) ? shown : undefined;
  return {
    id,
    storeId,
    origin,
    host: request.host ?? store?.host,
    storeName: request.takeawayName ?? store?.name,
    source: getPBLParams(request.appLink).short_code ?? undefined,
    payer: { id: user?.id ?? request.customers_id, phone: user?.phone ?? request.phone, mode },
  };
}

/** Whether the basket still is this order: an order of a link never was, and there may be a new one. */
export const selectIsHeld = (state: RootState, { id }: Pick<OrderName, 'id'>): boolean =>
  isSameId(selectBasketID(state), id);

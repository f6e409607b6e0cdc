import { priceCart } from '../../service/pricing/priceCart';
import type { App } from './startApp';

/** A dinner that the demo customer has had; `placeOrder` orders it once more. */
export const DINNER = 880001;

/** The demo customer orders a dinner of his once more, now, and pays it by card. */
export function placeOrder({ service: { backEnd } }: App, id: number) {
  const past = backEnd.orders.placed(DINNER);
  if (!past) throw new Error('The sample order is gone');
  const cart = { ...past.cart, id, slot: null, couponCode: '', usesPoints: false };
  const priced = priceCart(cart, backEnd);
  const paid = { card: priced.bill.total, wallet: 0, cash: 0, giftCard: 0 };
  backEnd.orders.place({ cart, priced, way: 'CARD', paid });
}

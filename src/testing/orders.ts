import { priceCart } from '../../service/pricing/priceCart';
import type { Cart } from '../../service/state/carts';
import type { App } from './startApp';

/** A dinner that the demo customer has had; `placeOrder` orders it once more. */
export const DINNER = 880001;

/**
 * The demo customer has a past order of his once more, now, by card; `change` alters its cart. One of
 * a guest opens by its id.
 */
export function placeOrder(
  { service: { backEnd } }: App,
  id: number,
  of = DINNER,
  change: (cart: Cart) => Partial<Cart> = () => ({}),
) {
  const past = backEnd.orders.placed(of);
  if (!past) throw new Error('The sample order is gone');
  const same = { ...past.cart, id, slot: null, couponCode: '', usesPoints: false };
  const cart = { ...same, ...change(same) };
  const priced = priceCart(cart, backEnd);
  const paid = { card: priced.bill.total, wallet: 0, cash: 0, giftCard: 0 };
  const guest = past.guest && { ...past.guest, token: String(id) };
  backEnd.orders.place({ cart, priced, way: 'CARD', paid, guest });
}

/** The takeaway accepts, cooks, sends, delivers and closes the order. */
export function closeOrder({ service: { backEnd } }: App, id: number) {
  for (let step = 0; step < 5; step++) backEnd.desk.next(id);
}

/** Goes to the page of an order, once its code is there; the test draws it. */
export async function openOrderPage(app: App, orderId: number) {
  const { OrderStatusLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(OrderStatusLazyWrapper);
  const pictures = await import('#/platform/ui/picture');
  jest.spyOn(pictures, 'measurePicture').mockReturnValue(new Promise(() => {}));
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('order_tracking', { orderId });
}

import * as v from 'valibot';
import type { BasketUpdateAnswer } from '#/AppModules/BasketModule/BasketModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Call } from '../endpoints.ts';
import { cartAnswer } from '../pricing/basketRecord.ts';
import { priceCart } from '../pricing/priceCart.ts';
import type { Cart } from '../state/carts.ts';
import { hasJoined } from './groupRules.ts';

/** In the body of every change: how it will be paid, and whether the whole basket is wanted back. */
export const PaymentFields = {
  basket: v.nullish(v.union([v.boolean(), v.string()])),
  payment_mode: v.nullish(v.picklist(['CARD', 'CASH', 'WALLET'])),
};

interface Wish {
  readonly basket?: boolean | string | null;
  readonly payment_mode?: string | null;
}

/** Keeps the cart as it comes out of the till, and answers with it. */
export function answerFor(backEnd: BackEnd, call: Call, cart: Cart, wish: Wish, lineId?: number) {
  const wished = hasJoined(backEnd.people, call, cart) ? null : wish.payment_mode;
  const paymentMode = wished ?? cart.paymentMode;
  const priced = priceCart({ ...cart, paymentMode }, backEnd);
  backEnd.carts.keep({
    ...cart,
    paymentMode,
    lines: priced.lines.map(({ line }) => line),
    couponCode: priced.coupon?.code ?? '',
  });
  const answer = cartAnswer(priced, Boolean(wish.basket));
  return json<BasketUpdateAnswer>(
    lineId === undefined ? answer : { ...answer, success: true, resource_id: lineId },
  );
}

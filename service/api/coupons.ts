/*
 * Tells a guest or a signed-in customer whether a coupon may be used at the requested takeaway.
 * Both routes end in `lookUp`, which gathers the facts about coupon, basket and caller and leaves
 * the decision to `couponRefusal`. A `customerId` of null stands for a guest throughout.
 */
import * as v from 'valibot';
import type { CouponAnswer } from '#/AppModules/BasketModule/BasketModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findCoupon } from '../data/coupons.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, number, text } from '../input.ts';
import { couponRefusal } from '../pricing/coupons.ts';
import { toPence } from '../pricing/money.ts';
import { requestedStore } from '../requestedStore.ts';

const ORDINARY = 1;
const UNIVERSAL = 3;

/**
 * A total that is missing or null counts as 0, so the coupon is then judged against a subtotal of
 * nothing.
 */
const Lookup = v.object({ coupon: text, total: v.nullish(number, 0) });

/** Whether a code would do; the cart applies it with its next update. */
export function addCouponEndpoints(api: Api, { hasOrdered, menus, now, people, purses }: BackEnd) {
  async function lookUp(call: Call, customerId: number | null) {
    const { coupon: code, total } = await bodyOf(call, Lookup);
    const coupon = findCoupon(code);
    const store = requestedStore(call);
    // `isFirst` holds only for a signed-in customer without an order; for a guest it is false,
    // like `isSignedIn`.
    const refusal = couponRefusal(coupon, {
      menu: menus.of(store),
      subTotal: toPence(total ?? 0),
      countryId: TOWNS[store.town].countryId,
      isSignedIn: customerId !== null,
      isUsed: coupon !== undefined && purses.hasUsed(coupon, customerId),
      isFirst: customerId !== null && !hasOrdered(customerId),
      now: now(),
    });
    // The refusal is returned, not thrown, by `couponRefusal`: without this line a refused coupon
    // would be reported as available.
    if (refusal) throw refusal;
    return json<CouponAnswer>({
      message: 'Coupon is available',
      coupon_type_id: coupon?.isUniversal ? UNIVERSAL : ORDINARY,
      is_reseller_masking: false,
    });
  }

  api.post('/guest/lookup/coupon', (call) => lookUp(call, null));
  api.post('/consumer/user/lookup/coupon', (call) => lookUp(call, people.signedIn(call).id));
}

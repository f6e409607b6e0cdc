import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import type { LinkedOrder } from '../data/linkedOrders.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf } from '../input.ts';
import { hasExpired } from '../payments/checks.ts';
import { here, PAGE_HOST } from '../payments/pageEnds.ts';
import { linkPage, settledPage } from '../payments/pages/linkPage.ts';
import { endedPage } from '../payments/pages/paymentPage.ts';
import { priceCart } from '../pricing/priceCart.ts';

const Answer = v.object({ answer: v.picklist(['pay', 'decline', 'cancel']) });

const isPayHost = ({ env }: Call) => /^(sit-)?pay\./.test(env.host);

/** The page of a payment link, on which everybody can pay its order. */
export function addPayLinkPages(api: Api, backEnd: BackEnd) {
  const { carts, now, orders, paymentPages } = backEnd;

  /** What there is no more to pay for. */
  function settled(link: LinkedOrder) {
    const placed = orders.placed(link.id);
    if (placed?.cancelled) return 'This order has been cancelled';
    if (placed) return 'This order is paid';
    if (link.fate === 'processing') return 'This payment is still being processed';
    return hasExpired(link, now()) ? 'This payment link has expired' : undefined;
  }

  function show(link: LinkedOrder) {
    const said = settled(link);
    if (said) return settledPage(link, said);
    const { bill, takeaway } = priceCart(carts.get(String(link.id)), backEnd);
    return linkPage(link, { amount: bill.total, takeaway });
  }

  /** By way of the bank, whose page names the addresses to which it will lead back. */
  async function takeAnswer(call: Call, link: LinkedOrder, success: string) {
    if (settled(link)) return show(link);
    const { answer } = await bodyOf(call, Answer);
    const { bill, takeaway } = priceCart(carts.get(String(link.id)), backEnd);
    const { host } = call.env;
    const ends = {
      success: `https://${host}${success}`,
      cancelled: `https://${host}${call.req.path}?do=cancel`,
      declined: `https://${host}/payment/cancelled`,
    };
    const id = paymentPages.payments.open({
      payment: {
        orderId: String(link.id),
        way: 'CARD',
        customer: null,
        named: { card: bill.total },
      },
      amount: bill.total,
      countryId: takeaway.country_id,
      takeaway: takeaway.name,
      ends,
      said: answer,
    });
    const query = new URLSearchParams({ successUrl: ends.success, cancelUrl: ends.cancelled });
    return call.redirect(here(`${PAGE_HOST}/card-page/${id}?${query}`), 303);
  }

  api.get('/paybylink/:order/order-tracking', endedPage);
  api.get('/paybylink/:order', (call) => show(orders.linked(call.req.param('order'))));
  api.post('/paybylink/:order', (call) => {
    const link = orders.linked(call.req.param('order'));
    return takeAnswer(call, link, `/paybylink/${link.id}/order-tracking`);
  });

  api.get('/orders/:order/success', endedPage);
  api.get('/payment/cancelled', endedPage);
  // Behind all other families, since on other hosts such a path means something else.
  api.get('/:code{[a-z]+[0-9]*}', (call) =>
    isPayHost(call) ? show(orders.byShortCode(call.req.param('code'))) : call.notFound(),
  );
  api.post('/:code{[a-z]+[0-9]*}', (call) => {
    if (!isPayHost(call)) return call.notFound();
    const link = orders.byShortCode(call.req.param('code'));
    return takeAnswer(call, link, `/orders/${link.id}/success`);
  });
}

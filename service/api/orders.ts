import * as v from 'valibot';
import type { PayByLinkAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { OrderDetails } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api } from '../endpoints.ts';
import { localTime, momentText } from '../hours.ts';
import { bodyOf, optionalText } from '../input.ts';
import { basketRecord } from '../pricing/basketRecord.ts';
import { asText } from '../pricing/money.ts';
import { priceCart } from '../pricing/priceCart.ts';

const PayLink = v.object({ short_code: optionalText, order_id: optionalText });

export function addOrderEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, orders, people } = backEnd;
  const pricedOrder = (id: number) => priceCart(carts.get(String(id)), backEnd);

  api.get('/consumer/orders/:id', (call) => {
    people.signedIn(call);
    const { id, payment, placedAt } = orders.get(call.req.param('id'));
    const { bill, cart, takeaway } = pricedOrder(id);
    const { timeZone } = TOWNS[cart.store.town];
    return json<OrderDetails>({
      outcome: 'success',
      data: {
        id,
        payment,
        status: '0',
        total: asText(bill.total),
        time_zone: timeZone,
        order_placed_on: momentText(localTime(placedAt, timeZone)),
        store: takeaway,
      },
    });
  });

  // Whoever has the link may pay.
  api.post('/order/detail', async (call) => {
    const { short_code, order_id } = await bodyOf(call, PayLink);
    const order = short_code ? orders.byShortCode(short_code) : orders.get(order_id);
    const priced = pricedOrder(order.id);
    return json<PayByLinkAnswer>({
      basket: {
        ...basketRecord(priced),
        id: order.id,
        store_id: order.storeId,
        customer_id: priced.cart.customerId,
        product_id: order.productId,
        payment: order.payment,
        status: '0',
        sending: priced.cart.service,
      },
    });
  });
}

import type { OrderDetails } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api } from '../endpoints.ts';
import { localTime, momentText } from '../hours.ts';

export function addOrderEndpoints(api: Api, { orders, people, settings }: BackEnd) {
  api.get('/consumer/orders/:id', (call) => {
    people.signedIn(call);
    const { id, store, payment, placedAt, total } = orders.get(call.req.param('id'));
    const { timeZone } = TOWNS[store.town];
    return json<OrderDetails>({
      outcome: 'success',
      data: {
        id,
        payment,
        status: '0',
        total: total.toFixed(2),
        time_zone: timeZone,
        order_placed_on: momentText(localTime(placedAt, timeZone)),
        store: settings.takeaway(store),
      },
    });
  });
}

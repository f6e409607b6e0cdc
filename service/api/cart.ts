import type { BasketUpdateAnswer } from '#/AppModules/BasketModule/BasketModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';

export function addCartEndpoints(api: Api, { orders }: BackEnd) {
  // TODO(basket): wait for the carts. It knows only the sample orders, and changes none.
  api.put('/consumer/cart/:id', (call) =>
    json<BasketUpdateAnswer>({
      outcome: 'success',
      resource_id: orders.get(call.req.param('id')).id,
    }),
  );
}

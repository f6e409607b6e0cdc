import * as v from 'valibot';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { RAIN_ADDRESS } from '../data/animations.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, text } from '../input.ts';
import { checkOwner } from '../payments/checks.ts';

/** Comes back as the app was told it: as true, 1 or "1". */
const flag = v.pipe(
  v.nullish(v.union([v.boolean(), v.number(), v.string()]), false),
  v.transform((value) => ['true', '1'].includes(String(value))),
);

/** To a takeaway's own questions. */
export const CustomerAnswers = v.array(
  v.object({
    label: text,
    value: v.string(),
    showCustomerReceipt: flag,
    showClientReceipt: flag,
    isTemplateField: flag,
    isVisible: flag,
  }),
);
const Answers = v.object({ order_id: text, customer_response: CustomerAnswers });

/** The takeaway's questions, and the weather on the way. */
export function addOrderExtras(api: Api, backEnd: BackEnd) {
  const { carts, orders, people, weather } = backEnd;

  api.post('/checkout/consumer/custom-checkout/orders', async (call) => {
    const { order_id, customer_response } = await bodyOf(call, Answers);
    // They come beside the payment, so before or after it.
    checkOwner(orders.placed(order_id) ?? carts.get(order_id), people.callerOf(call));
    orders.keepAnswers(order_id, customer_response satisfies CustomFieldAnswer[]);
    return success();
  });

  api.get('/consumer/weather/:latitude/:longitude', (call) => {
    people.signedIn(call);
    return json<Outcome & ServerRecord>({
      outcome: 'success',
      show_weather_report: weather.isBad(),
      animation_url: RAIN_ADDRESS,
    });
  });
}

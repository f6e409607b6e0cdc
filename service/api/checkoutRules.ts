/*
 * Answers two questions that come before payment: which extra fields the checkout has to show, and
 * whether the cart holds too many dishes of a limited tag. Both follow the settings of the
 * takeaway, and neither handler changes the cart.
 */
import type { TaggedItemsAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { type Questions, questionsOf } from '../data/checkoutQuestions.ts';
import type { Api } from '../endpoints.ts';
import { sum } from '../pricing/money.ts';
import { knownStore } from '../requestedStore.ts';

interface Answers {
  readonly customer_response: readonly CustomFieldAnswer[];
}

/** What a takeaway wants to know or to check before an order is paid. */
export function addCheckoutRules(api: Api, { carts, orders, settings }: BackEnd) {
  api.get('/checkout/consumer/custom-checkout', (call) => {
    // An order id wins over a store id: with it the answers already given come back, not the
    // questions.
    const orderId = call.req.query('orderId');
    if (orderId) return json<Answers>({ customer_response: orders.answersOf(orderId) });
    const store = knownStore(call.req.query('storeId'));
    const asks = settings.takeaway(store).CUSTOM_CHECKOUT === 'ENABLED';
    return json<Questions>(asks ? questionsOf(store) : { custom_fields: [], template_fields: [] });
  });

  api.post('/consumer/item/tag/order/:cart', (call) => {
    const { store, lines } = carts.get(call.req.param('cart'));
    const rules = Object.entries(settings.takeaway(store).item_eligibility_rules ?? {});
    // Quantities are summed over all lines with the tag. With a limit of 2, lines of 2 and 1 make
    // 3 and break it, while exactly 2 passes. One tag may break several limits, and each adds its
    // own sentence to the message.
    const broken = rules.flatMap(([tag, limits]) => {
      const tagged = lines.filter(({ item }) => item.tag === tag);
      return limits.filter(({ value }) => sum(tagged.map(({ quantity }) => quantity)) > value);
    });
    const message = broken.map(({ value, label }) => `${label}: no more than ${value} an order.`);
    return json<TaggedItemsAnswer>({
      outcome: 'success',
      data: { status: broken.length === 0, message: message.join(' ') },
    });
  });
}

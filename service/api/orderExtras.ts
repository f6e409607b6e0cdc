import * as v from 'valibot';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { MatchPrediction } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, success, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { RAIN_ADDRESS } from '../data/animations.ts';
import type { Api } from '../endpoints.ts';
import { addDays, localTime } from '../hours.ts';
import { bodyOf, invalid, number, text } from '../input.ts';
import { ownOrder } from '../orders/ownOrders.ts';
import { checkOwner } from '../payments/checks.ts';
import type { Prediction } from '../state/predictions.ts';

const goals = v.pipe(number, v.integer(), v.minValue(0), v.maxValue(15));
const Guess = v.object({
  match_id: number,
  order_id: text,
  team_a_score: goals,
  team_b_score: goals,
});

const flag = v.nullish(v.boolean(), false);
const Answers = v.object({
  order_id: text,
  customer_response: v.array(
    v.object({
      label: text,
      value: v.string(),
      showCustomerReceipt: flag,
      showClientReceipt: flag,
      isTemplateField: flag,
      isVisible: flag,
    }),
  ),
});

const MATCHES = [
  { id: 1, team_A: 'Northmark', team_B: 'Sudlandia', stage: 'Group stage', match_order: 1, day: 1 },
  { id: 2, team_A: 'Westria', team_B: 'Ostmere', stage: 'Group stage', match_order: 2, day: 2 },
];

/** The takeaway's questions, the weather on the way, and the guessing game. */
export function addOrderExtras(api: Api, backEnd: BackEnd) {
  const { carts, now, orders, people, predictions, weather } = backEnd;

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

  const matches = () => {
    const today = localTime(now(), 'Europe/London').date;
    return MATCHES.map(({ day, ...match }) => ({
      ...match,
      match_date: `${addDays(today, day)} 20:00:00`,
    }));
  };
  const rowOf = ({ matchId, orderId, scores }: Prediction): MatchPrediction => ({
    match_id: matchId,
    order_id: orderId,
    match: matches().find(({ id }) => id === matchId),
    team_A_prediction: scores[0],
    team_B_prediction: scores[1],
    prediction_result: null,
  });

  api.get('/consumer/matches', (call) =>
    json<Outcome & ServerRecord>({
      outcome: 'success',
      matches: matches(),
      participated: predictions.of(people.callerOf(call)?.id).map(rowOf),
    }),
  );

  api.get('/consumer/match/participated', (call) =>
    json<{ participated: readonly MatchPrediction[] }>({
      participated: predictions.of(people.callerOf(call)?.id).map(rowOf),
    }),
  );

  api.post('/consumer/match/participant', async (call) => {
    const { match_id, order_id, team_a_score, team_b_score } = await bodyOf(call, Guess);
    const { id } = people.signedIn(call);
    ownOrder(call, order_id, backEnd);
    if (!MATCHES.some((match) => match.id === match_id)) throw invalid('match_id');
    if (predictions.isTaken(order_id)) {
      throw unprocessable('You have guessed with this order already.');
    }
    predictions.add({
      customerId: id,
      orderId: order_id,
      matchId: match_id,
      scores: [team_a_score, team_b_score],
    });
    return success();
  });
}

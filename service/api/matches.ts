/*
 * Runs a guessing game tied to orders: it lists the matches still open to the caller, shows his
 * guesses with their results, and takes new ones. The matches are fixed data, dated afresh at each
 * call, and guesses are kept in predictions by order and match. The list goes by the caller's
 * newest order, while a guess names the order it is made with.
 */
import * as v from 'valibot';
import type { MatchPrediction } from '#/AppModules/OrderManagementModule/ScoreGameModels';
import type { Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, success, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { MATCHES, type Prediction } from '../data/matches.ts';
import type { Api, Call } from '../endpoints.ts';
import { addDays, localTime } from '../hours.ts';
import { bodyOf, invalid, number, text } from '../input.ts';
import { ownOrder } from '../orders/ownOrders.ts';

/**
 * Whole numbers from 0 to 15 pass; a fraction, -1 or 16 makes the whole body invalid.
 */
const goals = v.pipe(number, v.integer(), v.minValue(0), v.maxValue(15));
const Guess = v.object({
  match_id: number,
  order_id: text,
  team_a_score: goals,
  team_b_score: goals,
});

/** The game beside the orders: who orders may guess how a match will end. */
export function addMatchEndpoints(api: Api, backEnd: BackEnd) {
  const { now, orders, people, predictions } = backEnd;

  const matches = () => {
    // The matches hold a distance in days instead of a date, so they stay close to the present: if
    // today is the 10th, a day of 2 means the 12th. Today is taken in London time, wherever the
    // service runs.
    const today = localTime(now(), 'Europe/London').date;
    return MATCHES.map(({ day, ended, ...match }) => ({
      ...match,
      match_date: `${addDays(today, day)} 20:00:00`,
      team_A_final_score: ended?.[0] ?? null,
      team_B_final_score: ended?.[1] ?? null,
      isOpen: !ended,
    }));
  };

  function rowOf({ matchId, orderId, scores }: Prediction): MatchPrediction {
    // Looked up in the fixed data, because the rows of matches() no longer carry this field.
    const ended = MATCHES.find(({ id }) => id === matchId)?.ended;
    // The result compares both scores as joined text, such as "2,1" with "2,1", so only the exact
    // score counts as right. It stays null until the match has ended.
    return {
      match_id: matchId,
      order_id: orderId,
      match: matches().find(({ id }) => id === matchId),
      team_A_prediction: scores[0],
      team_B_prediction: scores[1],
      prediction_result: ended ? String(ended) === String(scores) : null,
    };
  }
  const participated = (call: Call) => predictions.of(people.signedIn(call).id).map(rowOf);

  api.get('/consumer/matches', (call) => {
    const rows = participated(call);
    // A customer without orders still sees the open matches, though he needs an order to guess.
    const [newest] = orders.ofCustomer(people.signedIn(call).id);
    // With each order he may guess every match once.
    const isLeft = ({ id }: { readonly id: number }) =>
      !newest || !predictions.isTaken(String(newest.id), id);
    return json<Outcome & ServerRecord>({
      outcome: 'success',
      matches: matches().filter((match) => match.isOpen && isLeft(match)),
      participated: rows,
    });
  });

  api.get('/consumer/match/participated', (call) =>
    json<{ participated: readonly MatchPrediction[] }>({ participated: participated(call) }),
  );

  api.post('/consumer/match/participant', async (call) => {
    const { match_id, order_id, team_a_score, team_b_score } = await bodyOf(call, Guess);
    // Comes before the checks of the match, so another's order is refused whatever match is named.
    // The id is taken from the order that was found, which gives it the same form as in the list
    // above.
    const orderId = String(ownOrder(call, order_id, backEnd).id);
    const match = MATCHES.find(({ id }) => id === match_id);
    if (!match) throw invalid('match_id');
    if (match.ended) throw unprocessable('This match has been played.');
    // Nothing is awaited between this check and the adding below, so two requests at the same time
    // cannot both get past it.
    if (predictions.isTaken(orderId, match_id)) {
      throw unprocessable('You have guessed this match with this order already.');
    }
    predictions.add({
      customerId: people.signedIn(call).id,
      orderId,
      matchId: match_id,
      scores: [team_a_score, team_b_score],
    });
    return success();
  });
}

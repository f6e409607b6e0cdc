/*
 * Plays the guessing game through the service as a signed-in customer, then tries it as another
 * customer and with a public session. The guesses build on each other: refused ones come first,
 * and the open list must be empty once the accepted ones are in.
 */
import { DEMO_ID, REGULAR_ID } from '../data/people.ts';
import { startService } from '../testDevice.ts';

test('with each order every open match is guessed once, with a score that can be', async () => {
  const { call, carry, service, signIn } = startService();
  await signIn();
  const [newest] = service.backEnd.orders.ofCustomer(DEMO_ID);
  const ids = async () =>
    (await call('GET', '/consumer/matches')).body.matches.map(({ id }: { id: number }) => id);
  const guess = async (match_id: number, team_a_score = 2, order_id = newest?.id) => {
    const body = { match_id, order_id, team_a_score, team_b_score: 1 };
    return (await call('POST', '/consumer/match/participant', body)).status;
  };
  const [first, second] = await ids();
  // Refused in turn are a score above 15, one below 0, and two ids that are not open matches. None
  // of them may use up the first match, which is guessed successfully next.
  expect([await guess(first, 16), await guess(first, -1), await guess(3), await guess(99)]).toEqual(
    [422, 422, 422, 422],
  );
  expect([await guess(first), await guess(first), await guess(second)]).toEqual([200, 422, 200]);
  expect(await ids()).toEqual([]);

  const { participated } = (await call('GET', '/consumer/match/participated')).body;
  const results = participated.map(({ prediction_result }: { prediction_result: unknown }) =>
    String(prediction_result),
  );
  // The two new guesses have no result yet; the other rows are for matches that have ended.
  expect(results).toEqual(['null', 'null', 'true', 'false', 'true']);

  carry(service.backEnd.sessions.openFor(REGULAR_ID).access_token);
  // The order belongs to the first customer, so this is refused before the match is looked at.
  expect(await guess(first)).toBe(403);
  carry(service.backEnd.sessions.openPublic().access_token);
  for (const path of ['/consumer/matches', '/consumer/menu/recent/order']) {
    expect((await call('GET', path)).status).toBe(401);
  }
});

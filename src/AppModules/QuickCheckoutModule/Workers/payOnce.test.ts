/*
 * Starts a payment that waits for an answer, then lets it fail, and counts how often the page was
 * held and released.
 */
import { call } from 'typed-redux-saga';
import { startApp } from '#/testing/startApp';

it('keeps the page from being renewed until the payment has ended, however it ends', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const app = await startApp({ kind: 'site' });
  const release = jest.fn();
  const holdPage = jest.fn(() => release);
  Object.assign(jest.requireActual('#/platform/page/renewPage'), { holdPage });
  const { payOnce } = await import('./payOnce');
  const asked = Promise.withResolvers<void>();
  await app.run(() =>
    payOnce(function* () {
      yield* call(() => asked.promise);
      return true;
    }),
  );
  // The answer is still due: held once, not yet released.
  expect([holdPage, release].map((made) => made.mock.calls.length)).toEqual([1, 0]);
  asked.reject(new Error('No answer'));
  await app.pass(0);
  expect(release).toHaveBeenCalledTimes(1);
  // The rejection is collected as one failure.
  expect(app.takeFailures()).toHaveLength(1);
});

import { inTheUK } from '#/testing/links';
import type { Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';

export const isSignedIn = ({ store }: App) =>
  store.getState().profileState.profileResponse !== null;

/** Somebody who is signed in changes something about his account. */
export const accountLeg = (leg: Omit<Leg, 'start'>): Leg => ({
  async start() {
    const app = inTheUK(await startApp());
    await app.signIn();
    // By then the device holds the account.
    await app.pass(2000);
    return app;
  },
  ...leg,
});

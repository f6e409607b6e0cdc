import type { RootState } from '#/App/rootReducer';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { checkBasket, loadersIn } from './checks';
import { befall, MISHAP_NAMES, type Mishap, noteKinds } from './mishaps';
import { overhear } from './overhear';
import type { App } from './startApp';

/** One stretch of the way from a postcode to the door. */
export interface Leg {
  /** The app and its back end just before it; an app that is given has been there, and goes back. */
  readonly start: (app?: App) => Promise<App>;
  /** What a person does to get on, at first and whenever it came to nothing. */
  readonly goOn: (app: App) => Promise<void> | void;
  readonly isThere: (app: App) => boolean;
  /** Besides a banner or another screen: what says that it came to nothing. */
  readonly says?: (state: RootState) => unknown;
  /** What is typed, and no request may carry but those that `goesTo` names. */
  readonly secret?: { readonly text: string; readonly goesTo?: RegExp };
}

/** Longer than the app waits for any request. */
const PATIENCE_MS = 60_000;
const LOOK_MS = 200;
const MOST_TRIES = 4;

/** The same device later: somebody starts the app and looks into the basket. */
async function reopen(app: App) {
  const next = await app.restart({ afterMs: 0 });
  next.store.dispatch(appInitialSetupAction());
  await next.pass(8000);
  next.store.dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  await next.pass(8000);
  return next;
}

/** Goes the leg while one request comes to grief, and tries again as often as it takes. */
async function travel(
  started: App,
  { goOn, isThere, says, secret }: Leg,
  [kind, mishap]: readonly [string, Mishap],
) {
  let app = started;
  const report = overhear(app, ({ url }) => Boolean(secret?.goesTo?.test(url)));
  const fate = befall(app, kind, mishap);
  for (let tries = 0; !isThere(app); tries++) {
    if (tries === MOST_TRIES) throw new Error(`Never got there: ${app.banners.join(' | ')}`);
    const signs = app.banners.length + app.moves.length;
    await goOn(app);
    for (let waited = 0; waited < PATIENCE_MS && !fate.hasEnded; waited += LOOK_MS)
      await app.pass(LOOK_MS);
    if (fate.hasEnded) {
      fate.hasEnded = false;
      app = await reopen(app);
    } else if (!isThere(app) && !says?.(app.store.getState())) {
      expect(app.banners.length + app.moves.length).toBeGreaterThan(signs);
    }
    expect(loadersIn(app.store.getState())).toEqual([]);
    checkBasket(app);
  }
  expect(fate.isMet).toBe(true);
  if (secret) expect(await report(app)).not.toMatch(new RegExp(`\\b${secret.text}\\b`));
  app.takeFailures();
  return app;
}

interface Requests {
  readonly requests: readonly string[];
  readonly check: (app: App) => void;
}

function checkRequests(leg: Leg, { requests, check }: Requests) {
  beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

  it('sends these requests, and no others', async () => {
    const app = await leg.start();
    const kinds = noteKinds(app);
    await leg.goOn(app);
    await app.pass(PATIENCE_MS);
    expect([...kinds].toSorted()).toEqual(requests.toSorted());
    check(app);
  });
}

/** One test for each request of the leg and each way in which it can come to grief. */
export function breakEveryRequest(leg: Leg, road: Requests) {
  checkRequests(leg, road);
  describe.each(road.requests)('%s', (kind) => {
    it.each(MISHAP_NAMES)('%s', async (mishap) =>
      road.check(await travel(await leg.start(), leg, [kind, mishap])),
    );
  });
}

/** The same with one launch for each mishap, for a leg whose `start` takes an app back. */
export function breakRequestsInTurn(leg: Leg, road: Requests) {
  checkRequests(leg, road);
  it.each(MISHAP_NAMES)('each request in turn %s', async (mishap) => {
    let app: App | undefined;
    for (const kind of road.requests) {
      try {
        app = await travel(await leg.start(app), leg, [kind, mishap]);
        road.check(app);
      } catch (cause) {
        throw new Error(`${kind} ${mishap}`, { cause });
      }
    }
  });
}

/*
 * Runs the deep link worker against a started app whose navigator only takes notes, so that a test
 * can read as text where a link leads. `startLinkFollower` starts the app, patches the shared
 * `navigationRef`, and hands the worker a store whose actions are noted. `follow` empties both
 * notes, runs the worker under fake timers and answers the moves as one string; the notes then
 * stay readable until the next link.
 */
import { createHash } from 'node:crypto';
import type { NavigationAction } from '@react-navigation/native';
import { runSaga } from 'redux-saga';
import type { AppAction } from '#/App/createAppStore';
import { startFlavour } from '#/testing/startFlavour';

export interface Route {
  readonly name: string;
  readonly params?: { readonly [name: string]: unknown; readonly screen?: string };
  readonly state?: { readonly routes: readonly Route[] };
}

/**
 * Goes from the outside in: a route "a" with `params.screen` "b" reads "a/b".
 */
const nameOf = ({ name, params, state }: Route): string =>
  [name, ...(state?.routes.map(nameOf) ?? []), ...(params?.screen ? [params.screen] : [])].join(
    '/',
  );

/** "login" for a screen that was opened, "= home" for one in place of another, "[a b]" for a reset. */
function describeMove({ type, payload }: NavigationAction): string {
  const target = payload as Route & { readonly routes: readonly Route[] };
  if (type === 'RESET') return `[${target.routes.map(nameOf).join(' ')}]`;
  return `${type === 'REPLACE' ? '= ' : ''}${nameOf(target)}`;
}

/** What a move has brought to the front. */
function frontOf(move: NavigationAction | undefined): Route | undefined {
  // A reset carries a list of routes, the last of them in front; other moves carry the screen
  // itself.
  const target = move?.payload as (Route & { readonly routes?: readonly Route[] }) | undefined;
  return target?.routes?.at(-1) ?? target;
}

const UK = { country: { id: 1, iso: 'GB', name: 'United Kingdom' } };

/** An app in the UK that notes where links lead, in place of showing it. */
export function startLinkFollower(...kind: Parameters<typeof startFlavour>) {
  const app = startFlavour(...kind);
  // Looked up only now, after `startFlavour` has run; the imports at the top bring in types alone.
  const { navigationRef }: typeof import('#/K3VBaseModule/Navigation/NavigationService') =
    require('#/K3VBaseModule/Navigation/NavigationService');
  const { apiCall }: typeof import('#/K3VBaseModule/Network/apiCall') =
    require('#/K3VBaseModule/Network/apiCall');
  const { default: worker }: typeof import('../Workers/deepLinkToPage') =
    require('../Workers/deepLinkToPage');
  const moves: NavigationAction[] = [];
  const actions: AppAction[] = [];
  Object.assign(navigationRef, {
    isReady: () => true,
    getRootState: () => undefined,
    // Answers from the last move, so that the worker finds itself on the screen that it has just
    // opened.
    getCurrentRoute: () => frontOf(moves.at(-1)),
    dispatch: (action: NavigationAction) => void moves.push(action),
  });
  const dispatch = (action: AppAction) => {
    actions.push(action);
    return app.store.dispatch(action);
  };
  // No `channel` is given, so `runSaga` makes an empty one for each run: a `take` in the worker
  // hears none of these actions.
  const channel = { dispatch, getState: app.store.getState };
  app.store.dispatch({ type: 's3_config_success', payload: UK });

  return {
    ...app,
    /** Of the last link: the actions that its workflow sent. */
    actions,
    moves,
    opened: () => moves.map(describeMove).join(' '),

    /** Follows a link to its end, timers included; answers what opened. */
    async follow(payload: string, isLandscapeTabletWebDevice = false) {
      // Emptied in place, since the returned object and the navigator hold these same arrays.
      moves.length = 0;
      actions.length = 0;
      jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'Date'] });
      try {
        const action = { type: 'deeplink_to_page', payload, isLandscapeTabletWebDevice } as const;
        const run = runSaga(channel, worker, action).toPromise();
        // The clock has to move before the wait for `run`: a worker in a `delay` would never end
        // otherwise. The second advance fires timers that it left behind.
        await jest.advanceTimersByTimeAsync(2500);
        await run;
        await jest.advanceTimersByTimeAsync(1500);
      } finally {
        jest.useRealTimers();
      }
      // Needs `this`, so `follow` must be called on the object and not taken out of it.
      return this.opened();
    },

    async signIn() {
      const password = createHash('md5').update('Dinner4Two').digest('hex');
      const data = { email: 'demo@yumvia.test', password };
      const login = () => ({ method: 'POST', url: '/consumer/login', data }) as const;
      const payload = await runSaga(channel, apiCall, login).toPromise();
      // Sent to the store directly, so that signing in leaves no trace in `actions`.
      app.store.dispatch({ type: 'set_user_profile_action', payload });
      app.store.dispatch({ type: 'get_profile_success', payload });
    },
  };
}

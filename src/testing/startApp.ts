import { createHash } from 'node:crypto';
import type { Task } from 'redux-saga';
import type { AppAction } from '#/App/allActions';
import type { RootState } from '#/App/rootReducer';
import { getProfileSuccessAction } from '#/AppModules/ProfileModule/ProfileActions';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { setUserProfileAction } from '#/K3VBaseModule/Session/SessionActions';
import type { LateFile } from '#/K3VBaseModule/Store/late';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../service/data/people';
import { createService } from '../../service/service';
import type { PositionName } from '../../service/site/position';
import { dropTimers, finish, holdClock, pass, waitFor } from './clock';
import './drawnPage';
import { type Build, loadBuild } from './loadBuild';
import { describeMove, noteMoves } from './moves';

type Service = ReturnType<typeof createService>;

export interface Launch extends Build {
  /** What the clocks say at the start; a Friday evening without it. */
  readonly time?: string;
  /** Switches, gates and settings of the back end, by the names that the start page shows. */
  readonly settings?: Readonly<Record<string, unknown>>;
  /** Where the device is, or what keeps it from knowing; York without it. */
  readonly position?: Exclude<PositionName, 'browser'>;
}

/** What outlives the app on its device. */
const STORAGES = [
  '#/platform/storage/records',
  '#/platform/storage/mmkvStorage',
  '#/platform/storage/secrets',
] as const;

// Node’s outlive the app that holds them: after one that was stopped while it renewed its session, no
// other in that process could renew its own.
Object.defineProperty(globalThis.navigator, 'locks', { value: undefined, configurable: true });

let stopRunning: (() => void) | undefined;

/** As when its process ends: no timer fires, no request leaves, nothing more is stored. */
function stopApp() {
  stopRunning?.();
  stopRunning = undefined;
}

/** The next launch finds what this one has stored. */
function keepStorages() {
  for (const name of STORAGES) {
    const kept: unknown = require(name);
    jest.doMock(name, () => kept);
  }
}

/** What the test's apps gave to `reportFailure`, and the test has not taken. */
const failures: unknown[] = [];

afterEach(() => {
  if (!stopRunning) return;
  stopApp();
  for (const name of STORAGES) jest.unmock(name);
  jest.useRealTimers();
  const untaken = failures.splice(0);
  if (untaken.length > 0)
    throw new Error('The app reported a failure. If it should, ask takeFailures() for it.', {
      cause: untaken[0],
    });
});

function noteFailures() {
  const reports = require('#/platform/services/reportFailure');
  const { reportFailure } = reports;
  reports.reportFailure = (failure: unknown) => {
    failures.push(failure);
    reportFailure(failure);
  };
}

/** Every action passes every reducer, so one of them can tell of all. */
async function noteActions() {
  const { sliceReducers } = await import('#/App/rootReducer');
  const { uiState } = sliceReducers;
  const actions: AppAction[] = [];
  sliceReducers.uiState = (state, action) => {
    actions.push(action);
    return uiState(state, action);
  };
  return actions;
}

async function noteBanners() {
  const { setGlobalBannerHost } = await import('#/K3VBaseModule/Messages/banners');
  const banners: string[] = [];
  setGlobalBannerHost({ showMessage: ({ message }) => void banners.push(message) });
  return banners;
}

async function launch(service: Service, build: Build) {
  const { left } = loadBuild(build);
  noteFailures();
  const { setHttpTransport } = await import('#/platform/network/http');
  setHttpTransport((address, options) => service.fetch(new Request(address, options)));
  const stopOthers = stopRunning;
  stopRunning = () => {
    stopOthers?.();
    setHttpTransport(() => new Promise(() => {}));
    dropTimers();
  };

  const [actions, banners, moves] = [await noteActions(), await noteBanners(), await noteMoves()];
  const { runSaga } = await import('redux-saga');
  const { apiCall } = await import('#/K3VBaseModule/Network/apiCall');
  const store = (await import('#/App/createAppStore')).createAppStore();
  await finish(store.persistor.restored);
  actions.length = 0;

  const begin = <Parameters extends unknown[], Result>(
    routine: (...parameters: Parameters) => Generator<unknown, Result>,
    ...parameters: Parameters
  ): Task<Result> => runSaga({ ...store, onError() {} }, () => routine(...parameters));
  const run = <Parameters extends unknown[], Result>(
    ...work: [(...parameters: Parameters) => Generator<unknown, Result>, ...Parameters]
  ) => finish(begin(...work).toPromise<Result>());
  const send = <Answer>(request: ApiRequest<Answer>) => run(() => apiCall(() => request));

  return {
    store,
    /** Its `local` part sets faults, sends pushes and lists the requests. */
    service,
    /** Every action since the launch, those of the workflows too. */
    actions,
    /** The texts of the banners that were shown. */
    banners,
    /** What the navigation was asked for; `opened()` says it in short. */
    moves,
    opened: () => moves.map(describeMove).join(' '),
    /** The addresses to which a site's browser was sent. */
    left,
    /** What went to `reportFailure` since the last call. What no call takes fails the test. */
    takeFailures: () => failures.splice(0),

    pass,
    /** Lets time pass, 20 s at most, until the state holds what is asked for, and answers it. */
    until: <Value>(read: (state: RootState) => Value) =>
      waitFor(() => read(store.getState()), read),

    /** Starts a routine beside the app's own, and answers its task. */
    begin,
    /** Runs a routine to its end. */
    run,
    /** Sends a request as a worker would. */
    send,
    /**
     * Fetches late code, as the screen that needs it would. With a bare `preload()`, a file that can't
     * be loaded would be tried again at a time that never comes.
     */
    load: (...files: readonly LateFile[]) =>
      finish(Promise.all(files.map((file) => file.preload()))),

    /**
     * Signs a sample customer in, at the back end and in the app. What the sign-in workflow loads
     * besides would stand among the requests of every test; `signIn.test.ts` runs it whole.
     */
    async signIn(email = DEMO_EMAIL) {
      const data = { email, password: createHash('md5').update(DEMO_PASSWORD).digest('hex') };
      const payload = await send<never>({ method: 'POST', url: '/consumer/login', data });
      if (!payload) throw new Error(`${email} could not sign in`);
      store.dispatch(setUserProfileAction(payload));
      store.dispatch(getProfileSuccessAction(payload));
    },

    /** The next launch on the same device. The app runs on for `afterMs`; nobody stores for it. */
    async restart({ afterMs = 2000 } = {}) {
      await pass(afterMs);
      stopApp();
      keepStorages();
      return launch(service, build);
    },

    /**
     * A site's next tab. This one goes on beside it, but what the test imports from then on is the new
     * tab's.
     */
    async openTab() {
      await pass(2000);
      keepStorages();
      return launch(service, build);
    },
  };
}

/**
 * The real store and workflows against a local back end, in this process. Time passes only by `pass`,
 * `until` and `run`; `await import('./x')` gives the app's own modules. The app stops with its test.
 */
export function startApp({
  time = '2026-06-05T18:30:00+01:00',
  settings = {},
  position,
  ...build
}: Launch = {}) {
  stopApp();
  for (const name of STORAGES) jest.unmock(name);
  holdClock(time);
  const service = createService({ now: () => Date.now() });
  for (const [name, value] of Object.entries(settings)) service.local.setSetting(name, value);
  if (position) service.local.setPosition(position);
  return launch(service, build);
}

export type App = Awaited<ReturnType<typeof startApp>>;

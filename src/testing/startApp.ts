import type { RootState } from '#/App/rootReducer';
import type { Persistor } from '#/K3VBaseModule/Store/Persistence/createPersistor';
import { BUILD_KEY_NAMES, type BuildKeys } from '#/platform/build/buildKeyTable';
import { createService } from '../../service/service';

interface Launch {
  readonly flavour?: BuildKeys['APP_TYPE'];
  readonly platformWord?: BuildKeys['PLATFORM_WORD'];
  /** Further build keys, as { STORE_ID: '817431' }. */
  readonly keys?: Partial<BuildKeys>;
  /** The back end's clock. */
  readonly now?: () => number;
}

/** Less than a test may take, so that the message tells what was waited for. */
const PATIENCE_MS = 20_000;

/** What outlives the app on its device. */
const STORAGES = [
  '#/platform/storage/records',
  '#/platform/storage/mmkvStorage',
  '#/platform/storage/secrets',
] as const;

const lastWrites: Persistor['flush'][] = [];

// A write still to come would keep the test process running.
afterAll(() => Promise.all(lastWrites.map((write) => write())));

function launch(service: ReturnType<typeof createService>, keys: Partial<BuildKeys>) {
  // Much is fixed when modules load, so every launch loads them anew.
  jest.resetModules();
  for (const name of BUILD_KEY_NAMES) {
    const text = keys[name];
    if (text === undefined) delete process.env[`EXPO_PUBLIC_${name}`];
    else process.env[`EXPO_PUBLIC_${name}`] = text;
  }

  const {
    setHttpTransport,
  }: typeof import('#/platform/network/http') = require('#/platform/network/http');
  setHttpTransport((address, options) => service.fetch(new Request(address, options)));
  const { createAppStore }: typeof import('#/App/createAppStore') = require('#/App/createAppStore');
  const store = createAppStore();
  lastWrites.push(store.persistor.flush);

  return {
    store,
    /** Its `local` part sets faults, sends pushes and lists the requests. */
    service,
    /** Waits until the state holds what is asked for, and answers it. */
    async until<Value>(read: (state: RootState) => Value) {
      for (const start = performance.now(); performance.now() - start < PATIENCE_MS; ) {
        const value = read(store.getState());
        if (value) return value;
        await new Promise((done) => setTimeout(done, 2));
      }
      throw new Error(`Never came true: ${read}`);
    },
    /** The next launch on the same device. */
    async restart() {
      await store.persistor.flush();
      const kept = STORAGES.map((name) => [name, require(name)] as const);
      for (const [name, module] of kept) jest.doMock(name, () => module);
      return launch(service, keys);
    },
  };
}

/** The real store and workflows against a local back end, in this process and without a port. */
export function startApp({ flavour = 'YUMVIA', platformWord = 'android', keys, now }: Launch = {}) {
  for (const name of STORAGES) jest.unmock(name);
  const LOCAL_SERVICE = 'http://service.local';
  const own = { ...keys, APP_TYPE: flavour, PLATFORM_WORD: platformWord, LOCAL_SERVICE };
  return launch(createService({ now }), own);
}

import { onAppStateChange } from '#/platform/appState';
import { reportFailure } from '#/platform/reportFailure';
import { storage } from '#/platform/storage';
import {
  type Fields,
  isInRoot,
  OWN_RECORDS,
  type OwnRecord,
  ROOT_VERSION,
} from './PersistedSlices';
import { ownKeyOf, ROOT_KEY, readRecords, rootKeyOf, type StoredSlices } from './readRecords';
import { storeSecrets, withoutSecrets } from './secretFields';

/** Dispatched once a launch, with the slices as the last run left them. */
export const RESTORED = 'state_restored';

type Slices = Readonly<Record<string, Fields>>;

interface Persisted {
  getState(): object;
  subscribe(listener: () => void): () => void;
  dispatch(action: { type: typeof RESTORED; slices: StoredSlices }): unknown;
}

const WRITE_EVERY_MS = 1000;

const pick = (fields: Fields, { holds }: OwnRecord) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => holds(name)));

function sameFields(one: Fields, other: Fields | undefined) {
  const names = Object.keys(one);
  return (
    other !== undefined &&
    names.length === Object.keys(other).length &&
    names.every((name) => one[name] === other[name])
  );
}

/** Keeps chosen parts of the state on the device and brings them back at the next launch. */
export function createPersistor(store: Persisted) {
  const written = new Map<string, Fields>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();

  function changedTexts(state: Slices) {
    const texts: Record<string, string> = {};
    const changed = new Set<string>();
    const note = (
      key: string,
      slice: string,
      fields: Fields,
      encode: (open: Fields) => unknown,
    ) => {
      written.set(key, fields);
      changed.add(slice);
      texts[key] = JSON.stringify(encode(withoutSecrets(slice, fields)));
    };
    for (const [slice, fields] of Object.entries(state)) {
      const key = rootKeyOf(slice);
      if (isInRoot(slice) && written.get(key) !== fields) note(key, slice, fields, (open) => open);
    }
    for (const own of OWN_RECORDS) {
      const key = ownKeyOf(own);
      const fields = pick(state[own.slice] ?? {}, own);
      const { version } = own;
      if (!sameFields(fields, written.get(key)))
        note(key, own.slice, fields, (open) => ({ version, fields: open }));
    }
    return { texts, changed };
  }

  async function write() {
    const state = store.getState() as Slices;
    const { texts, changed } = changedTexts(state);
    if (changed.size === 0) return;
    try {
      await storage.setMany({ [ROOT_KEY]: JSON.stringify({ version: ROOT_VERSION }), ...texts });
      for (const slice of changed) await storeSecrets(slice, state[slice] ?? {});
    } catch (failure) {
      for (const key of Object.keys(texts)) written.delete(key);
      reportFailure(failure);
    }
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(write);
    return writing;
  }

  async function restore() {
    try {
      const slices = await readRecords(Object.keys(store.getState()));
      store.dispatch({ type: RESTORED, slices });
    } catch (failure) {
      // Without its records the app starts as on the first day; that beats not starting.
      reportFailure(failure);
    }
    store.subscribe(() => {
      timer ??= setTimeout(flush, WRITE_EVERY_MS);
    });
    onAppStateChange((state) => {
      if (state !== 'active') flush();
    });
  }

  return {
    restored: restore(),
    /** Writes what changed, now. */
    flush,
    /** Removes the own records of slices that were cleared, until the slices change again. */
    forget(slices: readonly string[]) {
      for (const own of OWN_RECORDS.filter(({ slice }) => slices.includes(slice))) {
        writing = writing.then(async () => {
          written.set(ownKeyOf(own), pick((store.getState() as Slices)[own.slice] ?? {}, own));
          await storage.remove(ownKeyOf(own));
        });
      }
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;

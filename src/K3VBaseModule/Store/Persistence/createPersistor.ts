import { onAppStateChange } from '#/platform/device/appState';
import { reportFailure } from '#/platform/services/reportFailure';
import { storage } from '#/platform/storage/records';
import {
  type Fields,
  isInRoot,
  OWN_RECORDS,
  type OwnRecord,
  ROOT_VERSION,
  storable,
} from './PersistedSlices';
import { ownKeyOf, ROOT_KEY, readRecords, rootKeyOf, type StoredSlices } from './readRecords';
import { hasSecrets, storeSecrets, withoutSecrets } from './secretFields';

/** Dispatched once a launch, with the slices as the last run left them. */
export const RESTORED = 'state_restored';

type Slices = Readonly<Record<string, Fields>>;

interface Persisted {
  getState(): object;
  subscribe(listener: () => void): () => void;
  dispatch(action: { type: typeof RESTORED; slices: StoredSlices }): unknown;
}

const WRITE_EVERY_MS = 1000;

interface StoredText {
  readonly key: string;
  readonly slice: string;
  readonly fields: Fields;
  readonly record: (open: Fields) => unknown;
}

function ownText(own: OwnRecord, state: Slices): StoredText {
  const { slice, version, holds } = own;
  const held = Object.entries(state[slice] ?? {}).filter(([name]) => holds(name));
  const fields = Object.fromEntries(held);
  return { key: ownKeyOf(own), slice, fields, record: (open) => ({ version, fields: open }) };
}

const textsOf = (state: Slices): readonly StoredText[] => [
  ...Object.entries(state)
    .filter(([slice]) => isInRoot(slice))
    .map(([slice, fields]) => ({
      key: rootKeyOf(slice),
      slice,
      fields,
      record: (open: Fields) => open,
    })),
  ...OWN_RECORDS.map((own) => ownText(own, state)),
];

function areSame(one: Fields, other: Fields | undefined) {
  if (one === other) return true;
  const names = Object.keys(one);
  return (
    other !== undefined &&
    names.length === Object.keys(other).length &&
    names.every((name) => one[name] === other[name])
  );
}

/** Keeps chosen parts of the state on the device and brings them back at the next launch. */
export function createPersistor(store: Persisted) {
  /** What each stored text was made from. */
  const written = new Map<string, Fields>();
  /** Slices as they were when the key store took their secrets. */
  const secured = new Map<string, Fields>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stateNow = () => store.getState() as Slices;
  const isUnsecured = ([slice, fields]: [string, Fields]) =>
    hasSecrets(slice) && secured.get(slice) !== fields;

  async function secure([slice, fields]: [string, Fields]) {
    try {
      await storeSecrets(slice, fields);
      secured.set(slice, fields);
    } catch (failure) {
      // Locked with the device, perhaps; the slice waits for the next write.
      reportFailure(failure);
    }
  }

  /** One slice that can't be written must not keep the others from it. */
  function encoded({ key, slice, fields, record }: StoredText): [string, string][] {
    try {
      return [[key, JSON.stringify(record(withoutSecrets(slice, storable(slice, fields))))]];
    } catch (failure) {
      reportFailure(failure);
      return [];
    }
  }

  async function write() {
    // A record whose secrets are not kept yet would sign the user out at the next launch.
    const unsecured = Object.entries(stateNow()).filter(isUnsecured);
    if (unsecured.length > 0) await Promise.all(unsecured.map(secure));
    const state = stateNow();
    const open = new Set(
      Object.entries(state)
        .filter(isUnsecured)
        .map(([slice]) => slice),
    );
    const changed = textsOf(state).filter(
      ({ key, slice, fields }) => !open.has(slice) && !areSame(fields, written.get(key)),
    );
    if (changed.length === 0) return;
    for (const { key, fields } of changed) written.set(key, fields);
    const texts = Object.fromEntries(changed.flatMap(encoded));
    try {
      await storage.setMany({ [ROOT_KEY]: JSON.stringify({ version: ROOT_VERSION }), ...texts });
    } catch (failure) {
      for (const { key } of changed) written.delete(key);
      reportFailure(failure);
    }
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    return write();
  }

  async function restore() {
    try {
      const { slices, current } = await readRecords(Object.keys(stateNow()));
      store.dispatch({ type: RESTORED, slices });
      for (const { key, fields } of textsOf(stateNow()))
        if (current.has(key)) written.set(key, fields);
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
    /**
     * Removes the own records of slices that were just cleared, until the slices change again, and
     * what else is stored of them: the app may be ended or restarted at once.
     */
    forget(slices: readonly string[], cleared: object) {
      for (const own of OWN_RECORDS.filter(({ slice }) => slices.includes(slice))) {
        const { key, fields } = ownText(own, cleared as Slices);
        written.set(key, fields);
        storage.remove(key).catch(reportFailure);
      }
      // The reducer that tells of the clearing has yet to answer.
      Promise.resolve().then(write);
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;

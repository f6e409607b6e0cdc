import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { onAppStateChange } from '#/platform/device/appState';
import { reportFailure } from '#/platform/services/reportFailure';
import { storage } from '#/platform/storage/records';
import { otherTabsBasketAction, stateRestoredAction } from '../StoreActions';
import {
  BASKET_KEYS,
  basketIn,
  basketStateIn,
  type Change,
  changesOf,
  dueChanges,
  hasOtherBasket,
  isBasketAtRest,
  isSignedIn,
  keysFor,
  sessionOfSameUser,
  textsAfter,
  USER_KEYS,
} from './changes';
import { type Fields, ROOT_VERSION, type Slices, USER_SLICES } from './PersistedSlices';
import { readRecords } from './readRecords';
import { ROOT_KEY } from './records';
import { hasSecrets, SECRET_SLICES, storeSecrets } from './secretFields';

interface Persisted {
  getState(): object;
  subscribe(listener: () => void): () => void;
  dispatch(action: ReturnType<typeof stateRestoredAction | typeof otherTabsBasketAction>): unknown;
}

const WRITE_EVERY_MS = 1000;

/** A dish doesn't wait longer for a storage that hangs. */
const BASKET_WAIT_MS = 1000;
const patience = () =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), BASKET_WAIT_MS));

/** Keeps chosen parts of the state on the device and brings them back at the next launch. */
export function createPersistor(store: Persisted) {
  const stateNow = () => store.getState() as Slices;

  const first = stateNow();
  /** Each slice as it was when it was last read or written. */
  let saved = first;
  /** Slices whose records are to be replaced; those that were cleared, with what they were cleared to. */
  const toReplace = new Map<string, { readonly clearedTo?: Fields }>();
  /** What is stored of the user could not be read: it stays as it is for the next launch. */
  let isUserUnread = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** The slices that can't be written now; they wait for a later write. */
  async function secure(changes: readonly Change[]): Promise<readonly string[]> {
    if (isUserUnread) return USER_SLICES;
    try {
      for (const { slice, fields } of changes)
        if (hasSecrets(slice)) await storeSecrets(slice, fields);
      return [];
    } catch (failure) {
      // Locked with the device, perhaps. A record without its secrets would sign the user out.
      reportFailure(failure);
      return SECRET_SLICES;
    }
  }

  async function write() {
    const now = stateNow();
    if (isSignedIn(now)) isUserUnread = false;
    const replaced = new Map(toReplace);
    const forced = [...replaced].map(
      ([slice, { clearedTo }]) => [slice, clearedTo === now[slice] ? 'cleared' : 'all'] as const,
    );
    const all = changesOf(saved, now, new Map(forced));
    const waiting = await secure(all);
    const changes = all.filter(({ slice }) => !waiting.includes(slice));
    if (changes.length === 0) return;

    await storage.update(keysFor(changes), (held) => {
      const due = dueChanges(changes, saved, now, held);
      const texts = due.flatMap((change) => textsAfter(change, held));
      return {
        [ROOT_KEY]: JSON.stringify({ version: ROOT_VERSION }),
        ...Object.fromEntries(texts),
      };
    });
    for (const { slice, fields } of changes) {
      saved = { ...saved, [slice]: fields };
      if (toReplace.get(slice) === replaced.get(slice)) toReplace.delete(slice);
    }
  }

  /** What the app changes at once because of the records is still to be written. */
  function layOver(slices: Slices) {
    const stop = store.subscribe(() => {
      saved = stateNow();
      stop();
    });
    store.dispatch(stateRestoredAction(slices));
  }

  const writeSoon = () => {
    timer ??= setTimeout(flush, WRITE_EVERY_MS);
  };

  async function restore() {
    let isUserRead = false;
    try {
      const read = await readRecords(stateNow());
      layOver(read.slices);
      for (const slice of read.outdated) toReplace.set(slice, {});
      isUserRead = read.isUserRead;
    } catch (failure) {
      // Without its records the app starts as on the first day; that beats not starting.
      reportFailure(failure);
    }
    isUserUnread = !isUserRead;
    // Whoever signs in meanwhile must not inherit what is stored.
    if (isUserUnread) for (const slice of USER_SLICES) toReplace.set(slice, {});
    store.subscribe(writeSoon);
    writeSoon();
    onAppStateChange((state) => {
      if (state !== 'active') flush();
    });
  }

  const restored = restore();
  let writing: Promise<unknown> = restored;

  /** Writes what changed, now, and tells whether it could. What a failed write left out goes with the next one. */
  function flush() {
    clearTimeout(timer);
    timer = undefined;
    const written = writing.then(write).then(
      () => true,
      (failure) => {
        reportFailure(failure);
        return false;
      },
    );
    writing = written;
    return written;
  }

  /** A phone has no tabs. */
  async function findOtherTabsBasket() {
    if (!isWeb() || !isBasketAtRest(stateNow(), first) || !(await flush())) return undefined;
    if (!hasOtherBasket(stateNow(), await storage.read(BASKET_KEYS))) return undefined;
    return basketIn((await readRecords(first)).slices);
  }

  return {
    restored,
    flush,
    /** The user's session as it is stored, without what lies in a key store: another tab may have renewed it. */
    async storedSession() {
      try {
        if (await flush()) return sessionOfSameUser(stateNow(), await storage.read(USER_KEYS));
      } catch (failure) {
        reportFailure(failure);
      }
      return undefined;
    },
    /**
     * The basket that another tab has begun since this one last read or wrote its own takes that one's
     * place here, but not while this tab works on its basket. Tells whether it did.
     */
    async takeOtherTabsBasket() {
      try {
        const basket = await Promise.race([findOtherTabsBasket(), patience()]);
        if (!basket || !isBasketAtRest(stateNow(), first)) return false;
        store.dispatch(otherTabsBasketAction(basket));
        // The basket counts as read: whoever gives it up here ends it for good.
        saved = { ...saved, basketState: stateNow().basketState ?? {} };
        return true;
      } catch (failure) {
        reportFailure(failure);
        return false;
      }
    },
    /** The basket as another tab has stored it since this one last read or wrote its own. */
    async othersBasket(): Promise<Fields | undefined> {
      if (!isWeb()) return undefined;
      const known = saved.basketState;
      try {
        const texts = await Promise.race([storage.read(BASKET_KEYS), patience()]);
        const stored = texts && basketStateIn(texts);
        const isKnown = isDeepEqual(stored?.viewBasketResponse, known?.viewBasketResponse);
        return isKnown ? undefined : stored;
      } catch (failure) {
        reportFailure(failure);
        return undefined;
      }
    },
    /** Takes slices that were just cleared out of storage: the app may be ended or restarted at once. */
    forget(slices: readonly string[], cleared: object) {
      for (const slice of slices) toReplace.set(slice, { clearedTo: (cleared as Slices)[slice] });
      // Only a reset of the whole app clears this one.
      if (slices.includes('userSessionState')) isUserUnread = false;
      flush();
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;

import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { storage } from '#/platform/storage/records';
import type { PackedAnswer } from '../MenuModels';

/** The last menu is kept as its packed text, the last add-on catalogue as its whole answer. */
interface Payloads {
  readonly menu: Text;
  readonly menuAddOn: PackedAnswer;
}

export type CacheKey = keyof Payloads;

/** What a payload was fetched for. */
export interface CacheStamp {
  readonly store_id: LooseNumber;
  readonly syncMenu?: LooseNumber;
  readonly day?: string;
}

export interface MenuCacheEntry<Key extends CacheKey> extends CacheStamp {
  readonly menu?: Payloads[Key];
}

export async function getItemStorage<Key extends CacheKey>(
  key: Key,
): Promise<MenuCacheEntry<Key> | undefined> {
  const text = (await storage.read([key]))[key];
  return text ? JSON.parse(text) : undefined;
}

export function setItemStorage<Key extends CacheKey>(
  key: Key,
  menu: Payloads[Key],
  syncMenu: LooseNumber | undefined,
  store_id: LooseNumber,
  day: string | undefined,
): Promise<void> {
  return storage.update([key], () => ({
    [key]: JSON.stringify({ menu, syncMenu, store_id, day }),
  }));
}

// A storage that refuses costs only a download.

/** The kept payload, if it is of that takeaway, version and day. */
export async function freshPayload<Key extends CacheKey>(key: Key, wanted: CacheStamp) {
  const kept = await getItemStorage(key).catch(() => undefined);
  const isFresh =
    kept?.day !== undefined &&
    kept.day === wanted.day &&
    kept.store_id === wanted.store_id &&
    kept.syncMenu === wanted.syncMenu;
  return isFresh ? kept.menu : undefined;
}

/** Nobody waits for the write. */
export function keepPayload<Key extends CacheKey>(
  key: Key,
  payload: Payloads[Key],
  stamp: CacheStamp,
) {
  setItemStorage(key, payload, stamp.syncMenu, stamp.store_id, stamp.day).catch(() => {});
}

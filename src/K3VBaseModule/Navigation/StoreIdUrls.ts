// An address carries a takeaway's id times this, so that ids can't be read off it at a glance.
const FACTOR = 5;

type StoreIdWord = string | number | null | undefined;

/** The form in which an address carries a store id. */
export const multipleStoreId = (storeId: StoreIdWord): number =>
  (Number.parseInt(String(storeId), 10) || 0) * FACTOR;

/** The store id that an address carries; a fraction, which matches no takeaway, for a made-up one. */
export const divideStoreId = (word: StoreIdWord): number =>
  Math.max(Number.parseInt(String(word), 10) || 0, 0) / FACTOR;

/** The store id in an order's address; the address has a 0 where the app knew only the order. */
export const storeIdOfOrder = (word: StoreIdWord): number | undefined =>
  divideStoreId(word) || undefined;

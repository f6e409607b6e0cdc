/** Why a time can't be ordered for any more. */
export type SlotEnd = 'full' | 'past';

/** The times that were closed by hand; each as "YYYY-MM-DD HH:mm:ss" on the takeaway's clock. */
export function createClosedSlots() {
  const closed = new Map<number, ReadonlyMap<string, SlotEnd>>();
  const of = (storeId: number) => closed.get(storeId) ?? new Map<string, SlotEnd>();
  return {
    of,
    close(storeId: number, slot: string, end: SlotEnd) {
      closed.set(storeId, new Map([...of(storeId), [slot, end]]));
    },
  };
}

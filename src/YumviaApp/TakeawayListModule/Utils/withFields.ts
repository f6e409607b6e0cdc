import type { TakeawayListItem } from '../TakeawayListModels';

type Fields = Partial<TakeawayListItem>;

/** A takeaway stands in a few lists at once: the main one, its brand's, the offers. */
const COPIES_KEPT = 4;
const copies = new WeakMap<TakeawayListItem, readonly TakeawayListItem[]>();

function holds(takeaway: TakeawayListItem, fields: Fields): boolean {
  let name: keyof Fields;
  for (name in fields) if (takeaway[name] !== fields[name]) return false;
  return true;
}

/** The takeaway with these fields. Equal values give the same record, so its card isn't redrawn. */
export function withFields(takeaway: TakeawayListItem, fields: Fields): TakeawayListItem {
  if (holds(takeaway, fields)) return takeaway;
  const made = copies.get(takeaway) ?? [];
  const known = made.find((copy) => holds(copy, fields));
  if (known) return known;
  const copy = { ...takeaway, ...fields };
  copies.set(takeaway, [copy, ...made.slice(0, COPIES_KEPT - 1)]);
  return copy;
}

/*
 * Joins the reported items, and any missing add-ons in brackets, into one line of text.
 */
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { MISSING_ITEM } from '../../OrderScreenConstants';
import type { RefundRequestEntry } from '../../RefundModels';

/** Of a line that came without some of its add-ons. */
function missingAddOns({ type, order_item_addon_refund_log: log }: RefundRequestEntry): string {
  // When the whole item is missing its name says enough, so its add-ons aren't listed.
  if (type === MISSING_ITEM) return '';
  return (log ?? []).reduce((names, addOn, at) => {
    if (addOn.type !== MISSING_ITEM || !isValidString(addOn.name)) return names;
    // The comma depends on the names gathered so far, not just the position: if the first add-on
    // was skipped, the second starts without one.
    return `${names}${at > 0 && names ? ', ' : ''}${addOn.name} `;
  }, '');
}

/** What was reported as missing: "Pizza -(Cheese , Ham ), Cola ". */
export const getMissingItemsName = (
  entries: readonly (RefundRequestEntry | Missing)[] | Missing,
): string =>
  (entries ?? []).reduce<string>((names, entry, at) => {
    // Gaps in the list are skipped; a gap followed by Cola gives "Cola " with no comma.
    if (!entry) return names;
    const name = isValidString(entry.name) ? `${at > 0 && names ? ', ' : ''}${entry.name} ` : '';
    const addOns = missingAddOns(entry);
    return `${names}${name}${addOns && `-(${addOns})`}`;
  }, '');

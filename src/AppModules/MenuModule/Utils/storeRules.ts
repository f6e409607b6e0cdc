/*
 * Turns loosely typed settings of a takeaway and its dishes into plain answers for the menu:
 * flags, a length, a limiting rule and a moment. Missing or unreadable input leads to a default,
 * false or null instead of an error. The tag that is read from a dish is the key by which its rule
 * is then looked up.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getCurrentMoment, type TimeValue } from '#/K3VBaseModule/Utils/Dates';
import {
  boolValue,
  isValidDateString,
  isValidString,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { toTime } from '#/K3VBaseModule/Utils/TimeValue';

const FEWEST_REVIEWS_SHOWN = 5;
const DEFAULT_COMMENT_LENGTH = 256;

export const showReviews = (count: LooseNumber | Missing): boolean =>
  safeIntValue(count) >= FEWEST_REVIEWS_SHOWN;

export const isItemCommentEnabled = (setting: string | Missing): boolean => setting === 'ENABLED';

export function getMenuItemInstructionCharLength(store: StoreConfiguration | Missing): number {
  const length = safeIntValue(store?.order_item_comment_count);
  // Zero, a negative number or text such as "many" gives 256, while "120" gives 120.
  return length > 0 ? length : DEFAULT_COMMENT_LENGTH;
}

export const showSchduleOptions = (store: StoreConfiguration | Missing): boolean =>
  boolValue(store?.show_Schdule_option?.enable);

/** The tag by which a takeaway limits how many of such items one order may hold. */
export function getItemTages(item: { readonly nutrition?: unknown } | Missing): string | null {
  if (typeof item?.nutrition !== 'string') return null;
  try {
    // The nutrition is JSON inside a string, so broken text throws here and ends as null, like an
    // item without a tag.
    const tag = valueAt(JSON.parse(item.nutrition), ['restriction_tag']);
    return isValidString(tag) ? String(tag) : null;
  } catch {
    return null;
  }
}

export function getItemTageDetails<Rule extends { readonly type?: string }>(
  tag: string | Missing,
  rulesByTag: Readonly<Record<string, readonly Rule[] | undefined>> | Missing,
): Rule | null {
  const rules = isValidString(tag) ? rulesByTag?.[tag] : undefined;
  // The first COUNT rule wins; with an AGE rule of 18 before a COUNT rule of 2, the latter is
  // returned.
  return (Array.isArray(rules) && rules.find(({ type }) => type === 'COUNT')) || null;
}

/** The moment for which the menu is shown. A slot is a time on the takeaway's own clock. */
export function getDynamicBusinessMoment(
  slot: string | Missing,
  zone: string | Missing,
): TimeValue {
  const chosen = isValidDateString(slot) ? toTime(slot, zone) : undefined;
  return chosen?.isValid() ? chosen : getCurrentMoment(zone);
}

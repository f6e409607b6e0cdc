/*
 * Answers questions about a single takeaway from the fields of its record: which picture and
 * rating to show, whether it is new, whether its menu can be loaded or offered, and whether it
 * refuses this customer. The functions mostly stand alone, but the two about blocking read the
 * same message. Missing records and fields are accepted and lead to a default answer.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isBetweenDays } from '#/K3VBaseModule/Utils/Dates';
import {
  boolValue,
  isNonEmptyString,
  isSameString,
  isValidElement,
  isValidString,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { NEW_LABEL } from '../TakeawayListConstants';
import type { AssociatedTakeaways, TakeawayListItem } from '../TakeawayListModels';

/** The first of the two pictures that there is, else the app's own. */
export function getTAURL(logoUrl: Text, thumbnailUrl: Text, appName?: Text) {
  const uri = [logoUrl, thumbnailUrl].find(isValidString);
  return uri ? { uri } : getDefaultTALogoSmall(appName);
}

/**
 * The logo for lists can fall back on the thumbnail, while the one from the settings has no second
 * picture and goes straight to the app's own.
 */
export const getTakeawayLogoUrl = (
  takeaway: StoreConfiguration | Missing,
  usesListLogo?: boolean | Missing,
  appName?: Text,
) =>
  usesListLogo
    ? getTAURL(takeaway?.logo_url, takeaway?.thumbnail_url, appName)
    : getTAURL(takeaway?.setting?.logo_url, null, appName);

/**
 * Three sources are asked in turn, and the first that has a value decides, even if it says no: a
 * priority other than the label ends the search although new_takeaway may be true. The dates apply
 * only to the priority in the settings, and both must be there.
 */
export function isNewTakeaway(takeaway: Omit<TakeawayListItem, 'cuisines'> | Missing): boolean {
  if (isValidString(takeaway?.priority)) return isSameString(takeaway.priority, NEW_LABEL);
  if (isValidElement(takeaway?.new_takeaway)) return boolValue(takeaway.new_takeaway);
  const { priority, priority_start_date: start, priority_end_date: end } = takeaway?.setting ?? {};
  return Boolean(isSameString(priority, NEW_LABEL) && start && end && isBetweenDays(start, end));
}

/** As it is shown: of "4.4333" 4.4. */
export const getRatings = (rating: unknown): number => Number(safeFloatValue(rating, 1));

/** Its drivers come from an outside service, which sets the delivery's price. */
export const isNashTakeaway = (assignDriverThrough: Text): boolean =>
  isSameString(assignDriverThrough, 'NASH');

/** Whether the menu can be loaded without asking for the takeaway's configuration first. */
export const checkIfAllMenuObjectExist = (store: StoreConfiguration | Missing): boolean =>
  (['id', 'host', 'syncMenu', 'menu_version', 'store_status', 'time_zone'] as const).every(
    (field) => isValidElement(store?.[field]),
  );

/**
 * An order type that isn't listed, or is listed as null, counts as available, so only false closes
 * it. For the first argument, undefined means accessible but null doesn't, because a default
 * replaces undefined alone.
 */
export const checkForMenuAvailability = (
  isStoreAccessible: boolean | Missing = true,
  availability?: Readonly<Partial<Record<string, boolean | null>>> | null,
  orderType?: Text,
): boolean => Boolean(isStoreAccessible) && (availability?.[orderType ?? ''] ?? true);

type StoreId = LooseNumber | Missing;

/**
 * The id becomes text first, so 12 and '12' find the same entry.
 */
const blockMessageOf = (storeId: StoreId, associated: AssociatedTakeaways | Missing) =>
  associated?.[String(storeId)]?.block_order_message;

/** The takeaway takes no orders from this customer. */
export const isTakeawayBlocked = (storeId: StoreId, associated: AssociatedTakeaways | Missing) =>
  isNonEmptyString(blockMessageOf(storeId, associated));

/**
 * Doesn't check that there is a block, so ask isTakeawayBlocked before showing this. The general
 * text steps in when the conversion gives null or undefined.
 */
export const takeawayBlockedMessage = (
  storeId: StoreId,
  associated: AssociatedTakeaways | Missing,
  languageKey?: string,
): string =>
  convertMessageToAppLanguage(blockMessageOf(storeId, associated), languageKey) ??
  LOCALIZATION_STRINGS.TAKEAWAY_BLOCKED_MESSAGE;

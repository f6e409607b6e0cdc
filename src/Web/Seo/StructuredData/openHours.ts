/*
 * Condenses a store's opening hours into one schema.org text per weekday. Delivery hours are used
 * if the store delivers, else collection hours if it collects; days without a readable range are
 * left out, and undefined is returned when no day remains.
 */
import { WEEKDAYS_NAME_SHORT_ARRAY } from '#/AppModules/HomeModule/HomeConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { boolValue, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';

/** "11:00 - 23:00" or "11:00-23:00", with a word before it or without. */
const RANGE = /^(?:\S+ )?(?<start>[^\s-]+)(?: - |-)(?<end>[^\s-]+)$/;

const timesOf = (text: unknown) =>
  isValidString(text) ? String(text).match(RANGE)?.groups : undefined;

function rangeOf(texts: unknown): string | undefined {
  const ranges = safeArray(texts);
  // A day with several ranges becomes one span from the first start to the last end: 11:00-14:00
  // and 17:00-23:00 give 11:00-23:00.
  const start = timesOf(ranges[0])?.start;
  const end = timesOf(ranges.at(-1))?.end;
  return start && end ? `${start}-${end}` : undefined;
}

/** As ["Mo 11:00-23:00"], for delivery or else for collection. */
export function constructOpenHours(store: StoreConfiguration): string[] | undefined {
  const advanced = store.opening_hours?.advanced;
  const collects = boolValue(store.show_collection) ? advanced?.Collection : undefined;
  const hours = boolValue(store.show_delivery) ? advanced?.Delivery : collects;
  const days = WEEKDAYS_NAME_SHORT_ARRAY.flatMap((day) => {
    const range = rangeOf(hours?.[day]);
    return range ? [`${day[0]}${day[1]?.toLowerCase()} ${range}`] : [];
  });
  return days.length > 0 ? days : undefined;
}

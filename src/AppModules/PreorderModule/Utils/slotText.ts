import type { Text } from '#/K3VBaseModule/Network/ServerModels';

/** A slot's date and time: "2026-06-05 18:30". */
export interface DaySlot {
  readonly date: string;
  readonly slot: string;
}

export function splitSlotAndDateFromSelectedSlot(text: Text): DaySlot | null {
  if (!text) return null;
  const [date = '', slot = ''] = text.split(' ');
  return { date, slot };
}

export function parseSlotAndDate(text: Text): readonly [date?: string, time?: string] {
  const parts = splitSlotAndDateFromSelectedSlot(text);
  return parts ? [parts.date, parts.slot] : [];
}

/** The day's times with the chosen one among them, also when it isn't offered any more. */
export function patchUserSelectedSlotInSlotArray(
  slots: readonly string[],
  date: Text,
  selected: Partial<DaySlot> | null | undefined,
): readonly string[] {
  const slot = selected?.slot;
  if (slots.length === 0 || !slot || !date || selected.date !== date || slots.includes(slot))
    return slots;
  const later = slots.findIndex((other) => other > slot);
  return later < 0 ? [...slots, slot] : [...slots.slice(0, later), slot, ...slots.slice(later)];
}

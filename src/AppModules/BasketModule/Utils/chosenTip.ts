import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { ChosenTip, TipRow } from '../BasketModels';

/** Told by its place and kind: the chip's label follows the language. */
export function kindOfTip({ item, itemIndex }: ChosenTip): 'percentage' | 'none' | 'other' {
  if (typeof item === 'number') return 'percentage';
  return itemIndex === 0 ? 'none' : 'other';
}

/** A stored choice outlives its place: a country may offer other percentages by now. */
export const isSameTip = (one: ChosenTip, other: ChosenTip): boolean =>
  kindOfTip(one) === kindOfTip(other) &&
  (kindOfTip(one) !== 'percentage' || one.item === other.item);

/** The percentages of a country's `driver_tip` that get a chip, between "no tip" and "other". */
export const offeredPercentages = (driverTip: unknown): readonly number[] =>
  safeArray(Array.isArray(driverTip) ? driverTip : null)
    .slice(0, 3)
    .filter(isValidNumber)
    .map(Number);

/** The chip that stands for the tip which the basket holds. */
export function chipOfTip(
  tip: TipRow | Missing,
  percentages: readonly number[],
): Required<ChosenTip> | null {
  if (!isValidString(tip?.value)) return null;
  const at = percentages.indexOf(Number(tip.percent));
  return at < 0
    ? {
        item: LOCALIZATION_STRINGS.OTHER_TEXT,
        itemIndex: percentages.length + 1,
        customTip: tip.value,
      }
    : { item: Number(tip.percent), itemIndex: at + 1, customTip: null };
}

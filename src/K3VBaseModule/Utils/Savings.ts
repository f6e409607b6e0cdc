/*
 * Chooses the heading and the amount for a savings display. The heading depends on the flag alone
 * and is settled first; the amount then comes from the savings record or from the weekly figure,
 * or stays empty. One more check tells whether a banner has a message to show.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getAppName } from './EnvironmentHosts';
import { isYumviaApp } from './Flavour';
import { isValidElement, isValidString, safeFloatValue, safeIntValue } from './Guards';

interface Savings {
  readonly savings?: LooseNumber | null;
}

export const getCarousellSavingsText = (isTotal: boolean | Missing): string =>
  `${isTotal ? LOCALIZATION_STRINGS.YOUR_SAVINGS_THROUGH : LOCALIZATION_STRINGS.WEEKLY_SAVINGS} ${getAppName() ?? ''}`;

/**
 * The record's own savings count only while the flag is off, so this case and the weekly one below
 * can't both apply.
 */
export const isValidTotalSavings = (flag: boolean | Missing, record: Savings | Missing): boolean =>
  !flag && isYumviaApp() && safeIntValue(record?.savings) > 0;

export function getCarousellSavingsAmountDetails(
  flag: boolean | Missing,
  data: unknown,
  savings: Savings | Missing,
  weeklyAmount: LooseNumber | Missing,
): { readonly amount: LooseNumber; readonly text: string } {
  const text = getCarousellSavingsText(flag);
  // Without data the amount is empty but the heading stays; NO_SAVINGS is kept for data that gave
  // no amount above zero.
  if (!isValidElement(data)) return { amount: '', text };
  if (isValidTotalSavings(flag, savings)) return { amount: savings?.savings ?? '', text };
  return flag && isValidString(weeklyAmount) && safeFloatValue(weeklyAmount) > 0
    ? { amount: weeklyAmount, text }
    : { amount: '', text: LOCALIZATION_STRINGS.NO_SAVINGS };
}

/** The strip says why points can't be used; without a message there is nothing to say. */
export const isDisplayBanner = (statusMessage: Text, _points?: unknown): boolean =>
  isValidString(statusMessage);

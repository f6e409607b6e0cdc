import type {
  LoyaltyCategory,
  LoyaltyTransaction,
  LoyaltyTransactionsPage,
} from '#/AppModules/ProfileModule/ProfileModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import {
  isPriceZero,
  isValidElement,
  isValidString,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { LOYALTY_STATUS } from '../LoyaltyConstants';

type Categories = readonly LoyaltyCategory[] | Missing;

/** The balance of the older scheme. */
export const getCurrentLoyaltyPoints = (record: LoyaltyTransactionsPage | Missing): number =>
  safeIntValue(record?.point_available);

/** The category's name; ids of different kinds are different. */
export const getLoyaltyTransactionText = (
  id: LooseNumber | Missing,
  categories: Categories,
): string | undefined =>
  isValidElement(id)
    ? categories?.find((category) => category.id === id && category.name)?.name
    : undefined;

/** What a row of the older scheme was for: an order's total, or the name of a category. */
export function getOrderValuePointsTransactions(
  row: LoyaltyTransaction | Missing,
  currency: string | Missing,
  categories: Categories,
): string | undefined {
  if (!row || !categories?.length) return '';
  if (isPriceZero(row.total) && row.category_id && row.comments)
    return getLoyaltyTransactionText(row.category_id, categories);
  return isValidString(row.total) ? `${currency ?? ''}${getRoundedAmount(row.total)}` : undefined;
}

export const isAdvanceLoyaltySchemeForceMigration = (status: unknown): boolean =>
  status === LOYALTY_STATUS.ENABLED;

interface TierPlace {
  readonly name?: string;
  readonly earnedPoints?: number;
  readonly activeTier?: string;
  readonly value?: number;
}

/** Whether the customer is in the tier of this name. */
export const isSelectedTier = ({
  name = '',
  earnedPoints = 0,
  activeTier,
  value = 0,
}: TierPlace): boolean => isValidString(activeTier) && activeTier === name && earnedPoints >= value;

/** "0", whole, or with two decimals. */
export function formatMultiplier(value: LooseNumber): string | number {
  const multiplier = Number(value);
  if (multiplier === 0) return '0';
  return Number.isInteger(multiplier) ? multiplier : multiplier.toFixed(2);
}

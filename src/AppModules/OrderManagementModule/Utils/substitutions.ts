import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber, safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { isRecord, valueAt } from '#/K3VBaseModule/Utils/records';

/** What a takeaway made of an item that it couldn't serve as ordered. */
export interface Substitution {
  readonly name?: string;
  readonly quantity?: LooseNumber;
  readonly price?: LooseNumber;
  /** The part that came as ordered. */
  readonly isFulfilled?: boolean;
  readonly isOutOfStock?: boolean;
}

const substitutionsAt = (misc: unknown, field: string): readonly Substitution[] =>
  safeArray(valueAt(misc, [field])).filter(isRecord);

/** Nothing was replaced or left out: null. */
export function getSubstitutedItemList(misc: unknown): readonly Substitution[] | null {
  const replaced = substitutionsAt(misc, 'replaced_details');
  const deleted = substitutionsAt(misc, 'deleted_details');
  if (replaced.length === 0 && deleted.length === 0) return null;
  const [original] = substitutionsAt(misc, 'original_details');
  return [
    ...(original ? [{ ...original, isFulfilled: true }] : []),
    ...replaced.map((one) => ({ ...one, isOutOfStock: false })),
    ...deleted.map((one) => ({ ...one, isOutOfStock: true })),
  ];
}

export const getSubstitutedItemsPrice = ({ price, quantity }: Substitution): LooseNumber =>
  isValidNumber(price) && isValidNumber(quantity)
    ? (safeFloatValue(price) * safeFloatValue(quantity)).toFixed(2)
    : 0;

interface WithLines {
  readonly item?: readonly { readonly misc?: unknown }[];
}

export const checkIfItemsSubstituted = (receipt: WithLines | Missing): boolean =>
  safeArray(receipt?.item).some(({ misc }) => getSubstitutedItemList(misc) !== null);

/** What of an order was refunded because of substitutions. */
export function getSubstitutedItemsRefundAmount(receipt: WithLines | Missing): number {
  const amounts = safeArray(receipt?.item).map(({ misc }) =>
    safeFloatValue(valueAt(misc, ['refund_amount'])),
  );
  const sum = amounts.filter((amount) => amount > 0).reduce((total, amount) => total + amount, 0);
  return Number(sum.toFixed(2));
}

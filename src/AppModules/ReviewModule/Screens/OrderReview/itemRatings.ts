import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { convertFloat, isValidElement, safeArray } from '#/K3VBaseModule/Utils/Guards';

export const DISLIKED = 1;
export const LIKED = 5;

/** A line of the order, as the customer rates it. */
export interface ItemRow {
  /** The rating's own; a line that was never rated has none. */
  readonly id?: LooseNumber;
  /** The line's. */
  readonly cart_id: LooseNumber;
  readonly item_id?: LooseNumber;
  readonly name: string;
  readonly rating: number | null;
}

/** The customer's choices of this visit, by line. */
export type ItemRatings = Readonly<Record<string, number>>;

/** The lines that can be rated, with what the customer said of them before. */
export function itemRowsOf(
  { item, item_review }: OrderReceipt,
  threshold: LooseNumber,
): readonly ItemRow[] {
  const given = new Map(safeArray(item_review).map((one) => [String(one.cart_id), one]));
  return safeArray(item).flatMap(({ id, item_id, name, price }) => {
    if (!isValidElement(id) || !(convertFloat(price) >= convertFloat(threshold))) return [];
    const review = given.get(String(id));
    const rating = isValidElement(review?.value) ? Number(review.value) : null;
    return [{ id: review?.id, cart_id: id, item_id, name: name ?? '', rating }];
  });
}

export const withRatings = (rows: readonly ItemRow[], ratings: ItemRatings): readonly ItemRow[] =>
  rows.map((row) => ({ ...row, rating: ratings[String(row.cart_id)] ?? row.rating }));

const isRated = ({ rating }: ItemRow) => rating !== null && rating > 0;

export const areAllRated = (rows: readonly ItemRow[]): boolean => rows.every(isRated);

export const hasNewRating = (loaded: readonly ItemRow[], rows: readonly ItemRow[]): boolean =>
  rows.some(({ rating }, at) => rating !== null && rating !== loaded[at]?.rating);

/** As a review is sent; nothing while no line is rated. */
export function itemReviewOf(rows: readonly ItemRow[]) {
  const item_review = rows
    .filter(isRated)
    .map(({ id, cart_id, item_id, rating }) => ({ id, cart_id, item_id, rating }));
  return item_review.length > 0 ? { item_review } : {};
}

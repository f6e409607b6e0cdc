import type { LoyaltyTransaction } from '#/AppModules/ProfileModule/ProfileModels';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_ID } from '../LoyaltyConstants';

const placeOf = (row: LoyaltyTransaction) =>
  isValidElement(row[ORDER_ID]) ? Number(row[ORDER_ID]) : Number.POSITIVE_INFINITY;

/** The newest order first, after the rows without one. */
export const sortTransactions = (rows: readonly LoyaltyTransaction[]): LoyaltyTransaction[] =>
  [...rows].sort((one, other) => {
    const [first, second] = [placeOf(one), placeOf(other)];
    return first === second ? 0 : second - first;
  });

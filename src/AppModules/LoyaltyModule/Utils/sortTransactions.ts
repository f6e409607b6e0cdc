import type { LoyaltyTransaction } from '#/AppModules/ProfileModule/ProfileModels';
import { orderBy } from '#/YumviaApp/TakeawayListModule/Utils/orderBy';
import { DESC, ORDER_ID } from '../LoyaltyConstants';

const orderOf = (row: LoyaltyTransaction) => Number(row[ORDER_ID] ?? Number.NaN);

/** The newest order first, after the rows without one. */
export const sortTransactions = (rows: readonly LoyaltyTransaction[]) =>
  orderBy(rows, [[orderOf, DESC]]);

import { WALLET_TYPE } from '../WalletConstants';
import type { WalletTransaction } from '../WalletModels';
import { isTransferred } from './transfers';

/**
 * The service lists a transfer twice: as the credit that was transferred and as its way to the card.
 * Only the credit is shown, with the date of the transfer.
 */
export function filterToCardTransactions(
  transactions: readonly WalletTransaction[],
): WalletTransaction[] {
  const isToCard = ({ type }: WalletTransaction) => type === WALLET_TYPE.WALLET_TO_CARD;
  const toCard = new Map(transactions.filter(isToCard).map((row) => [row.order_id, row]));
  return transactions
    .filter((row) => !isToCard(row))
    .map((row) => {
      const transfer = isTransferred(row) && toCard.get(row.order_id);
      return transfer ? { ...row, date: transfer.date } : row;
    });
}

/*
 * Describes the wallet's requests to the service; apiCall in the workers sends them. Each one is a
 * POST that needs a signed-in customer and names the store in a header, also where it only reads.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import type {
  TransactionQuery,
  WalletHistoryPage,
  WalletTransaction,
  WalletTransferRequest,
} from './WalletModels';

type BalanceAnswer = Outcome & Pick<WalletHistoryPage, 'balance'>;
type HistoryAnswer = Outcome & Partial<WalletHistoryPage>;

interface WithdrawalAnswer extends Outcome {
  readonly message?: string;
}

/** The wallet is the marketplace's, whatever takeaway the app shows. */
interface AtMarketplace {
  readonly storeId: LooseNumber;
}

/**
 * Without data the spread adds nothing, so the request has no data key at all, as for the history
 * and the balance.
 */
const postTo = (url: string, storeId: LooseNumber, data?: object) => ({
  method: NETWORK_METHOD.POST,
  url,
  config: { headers: { store: storeId } },
  ...(data && { data }),
  isAuthRequired: true,
});

export const WalletNetwork = {
  makePostWalletDetailsCall: ({
    storeId,
    page,
  }: AtMarketplace & { readonly page: number }): ApiRequest<HistoryAnswer> =>
    postTo(apiUrl('/consumer/wallet/history', { ...APP, page }), storeId),

  // The config here replaces the one from postTo as a whole, since a spread is shallow. That is
  // why the store header is repeated beside hasOwnOutcomes.
  makeGetWalletBalanceCall: ({ storeId }: AtMarketplace): ApiRequest<BalanceAnswer> => ({
    ...postTo(apiUrl('/consumer/wallet/balance', APP), storeId),
    config: { headers: { store: storeId }, hasOwnOutcomes: true },
  }),

  makePostWalletWitdhrawalCall: ({
    storeId,
    orderId,
    amount,
  }: AtMarketplace & WalletTransferRequest): ApiRequest<WithdrawalAnswer> =>
    postTo(apiUrl('/consumer/wallet/withdrawal', APP), storeId, { order_id: orderId, amount }),

  // The order stands in the path, while amount and type in the body tell apart several movements
  // of one order.
  makeGetTransactionDetailsCall: ({
    storeId,
    orderId,
    amount,
    transactionType: type,
  }: AtMarketplace & TransactionQuery): ApiRequest<WalletTransaction> =>
    postTo(
      apiUrl('/consumer/wallet/{orderId}/details', { orderId: orderId ?? 0, ...APP }),
      storeId,
      {
        amount,
        type,
      },
    ),
};

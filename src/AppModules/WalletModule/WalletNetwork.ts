import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import type { WalletHistoryPage } from './WalletModels';

type BalanceAnswer = Outcome & Pick<WalletHistoryPage, 'balance'>;

export const WalletNetwork = {
  /** The wallet is the marketplace's, whatever takeaway the app shows. */
  makeGetWalletBalanceCall: ({
    storeId,
  }: {
    readonly storeId: LooseNumber;
  }): ApiRequest<BalanceAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/wallet/balance', APP),
    config: { headers: { store: storeId } },
    isAuthRequired: true,
  }),
};

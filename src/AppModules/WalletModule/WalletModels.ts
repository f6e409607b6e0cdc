import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** One movement of money in the wallet. */
export interface WalletTransaction {
  readonly order_id?: LooseNumber;
  readonly type?: string;
  readonly amount?: LooseNumber;
  readonly date?: string;
  readonly withdrawal_status?: LooseNumber;
  readonly name?: string;
}

export interface WalletHistoryPage {
  readonly data: readonly WalletTransaction[];
  readonly balance?: LooseNumber;
  readonly current_page?: number;
  readonly has_more?: boolean;
}

/** A refund on its way from the wallet to the card that paid. */
export interface WalletTransferRequest {
  readonly orderId?: LooseNumber;
  readonly amount?: LooseNumber;
  readonly transactionType?: string;
}

export interface WalletState {
  readonly walletTransactionList: readonly WalletTransaction[];
  /** False when the last answer held none. */
  readonly walletBalance: LooseNumber | false;
  readonly current_page: number | false;
  readonly has_more: boolean;
  /** Suspended from ordering. */
  readonly bannedCustomer: boolean;
  readonly walletLoading: boolean;
  readonly isRefreshing: boolean;
  readonly transactionDetails: WalletTransaction;
  readonly fetchingDetails: boolean;
  readonly transferTriggeredTransaction: WalletTransferRequest | null;
}

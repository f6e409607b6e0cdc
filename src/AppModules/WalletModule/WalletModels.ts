import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';

/** One movement of money in the wallet. */
export interface WalletTransaction {
  readonly order_id?: LooseNumber;
  readonly type?: string;
  readonly amount?: LooseNumber;
  readonly date?: string;
  readonly withdrawal_status?: LooseNumber;
  readonly name?: string;
  /** Which card got it, once it was moved there. */
  readonly cardDetails?: Pick<SavedCard, 'card_type' | 'last_4_digits'> | null;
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

/** What names a row to the service; a link knows only the order. */
export interface TransactionQuery {
  readonly orderId?: LooseNumber | null;
  readonly amount?: LooseNumber | null;
  readonly transactionType?: Text;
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
  /** The page of the history that is on its way. */
  readonly loadingPage: number | null;
  /** The last load of the history brought nothing. */
  readonly hasHistoryFailed: boolean;
  readonly transactionDetails: WalletTransaction;
  readonly fetchingDetails: boolean;
  readonly transferTriggeredTransaction: WalletTransferRequest | null;
}

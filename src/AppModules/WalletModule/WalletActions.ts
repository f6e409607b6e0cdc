/*
 * Builds the plain objects that drive the wallet. Some are requests, such as a page of the history
 * or a withdrawal, that a saga worker picks up; others carry results to the reducer, which stores
 * them. GET_WALLET_DETAILS and GET_TRANSACTION_DETAILS go to both: the reducer marks the load as
 * begun while the worker fetches. Two actions flip a flag instead of setting it, so whoever sends
 * them has to know its value first.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { WalletHistoryPage, WalletTransaction, WalletTransferRequest } from './WalletModels';

export const WALLET_TYPE = {
  GET_WALLET_DETAILS: 'get_wallet_details',
  GET_WALLET_DETAILS_SUCCESS: 'get_wallet_details_success',
  GET_WALLET_BALANCE: 'get_wallet_balance',
  POST_WALLET_WITHDRAWAL: 'post_wallet_widthrawal',
  GET_WALLET_BALANCE_SUCCESS: 'get_wallet_balance_success',
  GET_WALLET_BANNED_CUSTOMER: 'false',
  START_WALLET_LOADING: 'start_wallet_loading',
  START_WALLET_REFRESH: 'satrt_wallet_refresh',
  WALLET_TRANSACTION_SUCCESS: 'wallet_transaction_success',
  UPDATE_WALLET_ON_WITHDRAWAL: 'update_wallet_on_withdrawal',
  GET_TRANSACTION_DETAILS: 'get_transaction_details',
  TOGGLE_DETAILS_FETCHING_LOADER: 'toggle_details_fetching_loader',
  GET_TRANSACTION_DETAILS_SUCCESS: 'get_transaction_details_success',
  TOGGLE_WALLET_LOADING: 'toggle_wallet_loading',
  RESET_TRANSACTION_DETAIL: 'reset_transaction_detail',
  GET_TRANSFERRED_TRANSACTION_DETAIL: 'get_transferred_transaction_detail',
  UPDATE_TRANSACTION_LIST: 'update_transaction_list',
  UPDATE_TRANSFER_TRIGGERED_TRANSACTION: 'update_transfer_triggered_transaction',
  WALLET_LOAD_FAILED: 'wallet_load_failed',
} as const;

/** With `isSilent` nobody hears of its failure. */
export const getWalletDetailsAction = (page = 1, isSilent = false) => ({
  type: WALLET_TYPE.GET_WALLET_DETAILS,
  page,
  isSilent,
});

export const getWalletBalanceAction = () => ({ type: WALLET_TYPE.GET_WALLET_BALANCE });

/**
 * Flips the flag, so sending it twice undoes it. reloadHistory sends it only while the flag is
 * down; the end of a history load, good or bad, lowers it again.
 */
export const toggleWalletLoadingAction = () => ({ type: WALLET_TYPE.TOGGLE_WALLET_LOADING });

/**
 * Raises the refresh flag and fetches nothing: getWalletDetailsAction has to follow, because the
 * end of that load is what lowers the flag.
 */
export const startWalletRefresh = () => ({ type: WALLET_TYPE.START_WALLET_REFRESH });

export const resetTransactionDetailAction = () => ({ type: WALLET_TYPE.RESET_TRANSACTION_DETAIL });

export const postWalletWidthrawal = (transactionDetails: WalletTransferRequest = {}) => ({
  type: WALLET_TYPE.POST_WALLET_WITHDRAWAL,
  transactionDetails,
});

/**
 * A null order goes into the request path as 0.
 */
export const getTransactionDetailsAction = (
  orderId: LooseNumber | null = null,
  amount: LooseNumber | null = null,
  transactionType: string | null = 'wallet_refund',
) => ({ type: WALLET_TYPE.GET_TRANSACTION_DETAILS, orderId, amount, transactionType });

/**
 * A missing or undefined transaction becomes null and so ends the transfer. It has to be null:
 * selectIsTransferring compares with null, and undefined would count as a transfer still running.
 */
export const updateTransferTriggeredTransaction = ({
  transaction = null,
}: {
  readonly transaction?: WalletTransferRequest | null;
}) => ({
  type: WALLET_TYPE.UPDATE_TRANSFER_TRIGGERED_TRANSACTION,
  transferTriggeredTransaction: transaction,
});

/**
 * With checkTransferDate the worker changes nothing until the service reports the row as
 * wallet_to_card; without it the answer is taken over at once.
 */
export const getTransferredTransactionDetailAndUpdateHistoryAction = ({
  amount,
  orderId,
  transactionType,
  checkTransferDate,
}: WalletTransferRequest & { readonly checkTransferDate?: boolean }) => ({
  type: WALLET_TYPE.GET_TRANSFERRED_TRANSACTION_DETAIL,
  amount,
  orderId,
  transactionType,
  checkTransferDate,
});

export const getWalletDetailsSuccessAction = (payload: WalletHistoryPage) => ({
  type: WALLET_TYPE.GET_WALLET_DETAILS_SUCCESS,
  payload,
});

/** Ends the load and the refresh of the history. */
export const walletLoadFailedAction = () => ({ type: WALLET_TYPE.WALLET_LOAD_FAILED });

export const getWalletBalanceSuccessAction = (balance: LooseNumber) => ({
  type: WALLET_TYPE.GET_WALLET_BALANCE_SUCCESS,
  balance,
});

export const getWalletBannedCustomerAction = (payload: boolean) => ({
  type: WALLET_TYPE.GET_WALLET_BANNED_CUSTOMER,
  payload,
});

/**
 * List and balance travel together, so no state shows a moved refund beside the old balance. The
 * same action puts both back when the transfer fails.
 */
export const updateWalletOnWithdrawalAction = (
  transactionList: readonly WalletTransaction[],
  walletBalance: LooseNumber,
) => ({ type: WALLET_TYPE.UPDATE_WALLET_ON_WITHDRAWAL, transactionList, walletBalance });

export const getTransactionDetailsSuccessAction = (payload: WalletTransaction) => ({
  type: WALLET_TYPE.GET_TRANSACTION_DETAILS_SUCCESS,
  payload,
});

export const toggleDetailsFetchingLoaderAction = () => ({
  type: WALLET_TYPE.TOGGLE_DETAILS_FETCHING_LOADER,
});

/**
 * Replaces the whole list without merging, so the sender passes every row that should stay.
 */
export const updateTransactionListAction = (data: readonly WalletTransaction[]) => ({
  type: WALLET_TYPE.UPDATE_TRANSACTION_LIST,
  data,
});

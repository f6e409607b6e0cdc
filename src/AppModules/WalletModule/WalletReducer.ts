/*
 * Keeps the wallet's state: the history with its paging, the balance, the opened row and the
 * transfer that is under way. A history load sets loadingPage, and its success or failure clears
 * that together with both loading flags. The details of a row follow the same pattern with
 * fetchingDetails, which the worker also reads to see whether its answer is still awaited. A
 * withdrawal overwrites list and balance ahead of the service's answer, and the workers correct
 * them later through the same state.
 */
import type { AppAction } from '#/App/allActions';
import { filterToCardTransactions } from './Utils/filterToCardTransactions';
import { isTransferred } from './Utils/transfers';
import { WALLET_TYPE } from './WalletActions';
import type { WalletHistoryPage, WalletState, WalletTransaction } from './WalletModels';

const initialState: WalletState = {
  walletTransactionList: [],
  walletBalance: '0.00',
  current_page: 1,
  has_more: false,
  bannedCustomer: false,
  walletLoading: false,
  isRefreshing: false,
  loadingPage: null,
  hasHistoryFailed: false,
  transactionDetails: {},
  fetchingDetails: false,
  transferTriggeredTransaction: null,
};

/** A row takes the date of its transfer, which may stand on another page. */
const nameOf = (row: WalletTransaction) =>
  [row.order_id, row.type, row.amount, isTransferred(row) || row.date].join();

/** New movements push the older ones on: the next page begins with rows that are shown already. */
function withNextPage(held: readonly WalletTransaction[], page: readonly WalletTransaction[]) {
  // Rows already held win and keep their place: held [A, B] and page [B, C] give [A, B, C]. Only
  // held rows are compared, so two equal rows within one page both stay.
  const names = new Set(held.map(nameOf));
  return [...held, ...page.filter((row) => !names.has(nameOf(row)))];
}

/**
 * A field the answer lacks becomes false, so a missing balance is stored as unknown and not as
 * zero.
 */
function storeHistoryPage(state: WalletState, page: WalletHistoryPage): WalletState {
  const { data, balance = false, current_page = false, has_more = false } = page;
  // Page 1 starts the list over, page 2 and later are added to it. A missing page number is false,
  // which Number turns into 0, so it starts over too.
  const before = Number(current_page) > 1 ? state.walletTransactionList : [];
  return {
    ...state,
    walletTransactionList: withNextPage(before, filterToCardTransactions(data)),
    walletBalance: balance,
    current_page,
    has_more,
    walletLoading: false,
    isRefreshing: false,
    loadingPage: null,
    hasHistoryFailed: false,
  };
}

export function walletReducer(state = initialState, action: AppAction): WalletState {
  switch (action.type) {
    case WALLET_TYPE.GET_WALLET_DETAILS:
      // An earlier failure stands until there is an answer: a refresh must not show an empty wallet.
      return { ...state, loadingPage: action.page };
    case WALLET_TYPE.GET_WALLET_DETAILS_SUCCESS:
      return storeHistoryPage(state, action.payload);
    // Rows, balance, page and has_more stay as they were, so a failed page 2 leaves page 1 on show
    // and can be asked for again.
    case WALLET_TYPE.WALLET_LOAD_FAILED:
      return {
        ...state,
        walletLoading: false,
        isRefreshing: false,
        loadingPage: null,
        hasHistoryFailed: true,
      };
    case WALLET_TYPE.UPDATE_TRANSACTION_LIST:
      return { ...state, walletTransactionList: action.data };
    case WALLET_TYPE.GET_WALLET_BALANCE_SUCCESS:
      return { ...state, walletBalance: action.balance };
    // The earlier row goes at once, or it would be shown as the new one until the answer comes.
    case WALLET_TYPE.GET_TRANSACTION_DETAILS:
      return { ...state, fetchingDetails: true, transactionDetails: {} };
    case WALLET_TYPE.GET_TRANSACTION_DETAILS_SUCCESS:
      return { ...state, fetchingDetails: false, transactionDetails: action.payload };
    case WALLET_TYPE.TOGGLE_DETAILS_FETCHING_LOADER:
      return { ...state, fetchingDetails: !state.fetchingDetails };
    case WALLET_TYPE.RESET_TRANSACTION_DETAIL:
      return { ...state, transactionDetails: {} };
    case WALLET_TYPE.UPDATE_WALLET_ON_WITHDRAWAL:
      return {
        ...state,
        walletTransactionList: action.transactionList,
        walletBalance: action.walletBalance,
      };
    case WALLET_TYPE.GET_WALLET_BANNED_CUSTOMER:
      return { ...state, bannedCustomer: action.payload };
    case WALLET_TYPE.TOGGLE_WALLET_LOADING:
      return { ...state, walletLoading: !state.walletLoading };
    case WALLET_TYPE.START_WALLET_REFRESH:
      return { ...state, isRefreshing: true };
    case WALLET_TYPE.UPDATE_TRANSFER_TRIGGERED_TRANSACTION:
      return { ...state, transferTriggeredTransaction: action.transferTriggeredTransaction };
    default:
      return state;
  }
}

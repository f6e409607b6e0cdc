/*
 * Tells where a row stands on its way to a card and whether a given transfer concerns it. The
 * status counts only for credits, so a payment is never eligible or transferred.
 */
import { TRANSACTION_STATUS_CODE, WALLET_TYPE } from '../WalletConstants';
import type { WalletTransaction, WalletTransferRequest } from '../WalletModels';

type Row = WalletTransaction;

/** Only this money can go on to a card. */
const isCredit = ({ type }: Row) => type === WALLET_TYPE.REFUND || type === WALLET_TYPE.DEPOSIT;

/**
 * Number(null) would be 0 and could match a code; NaN equals nothing. '2' and 2 match alike.
 */
const hasStatus = ({ withdrawal_status }: Row, code: string) =>
  Number(withdrawal_status ?? Number.NaN) === Number(code);

export const isEligible = (row: Row) =>
  isCredit(row) && hasStatus(row, TRANSACTION_STATUS_CODE.ELIGIBLE);

export const isTransferred = (row: Row) =>
  isCredit(row) && hasStatus(row, TRANSACTION_STATUS_CODE.COMPLETED);

/** Whether a transfer moves this row's money. */
export const isOfTransfer = (row: Row, { orderId, amount }: WalletTransferRequest) =>
  isCredit(row) &&
  String(row.order_id) === String(orderId) &&
  Number(row.amount) === Number(amount);

/**
 * Amounts are compared as text here, so '4.5' and '4.50' differ, while isOfTransfer takes them as
 * equal.
 */
export const isSameTransfer = (one: WalletTransferRequest, other: WalletTransferRequest) =>
  String(one.orderId) === String(other.orderId) && String(one.amount) === String(other.amount);

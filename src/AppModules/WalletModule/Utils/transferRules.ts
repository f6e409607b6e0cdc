/*
 * Decides whether a row's money can still go to the card, and under which type its details are
 * requested. For an eligible row the age separates expired from transferable; any other row is
 * neither.
 */
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment, isValidDate } from '#/K3VBaseModule/Utils/Dates';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { WALLET_TYPE } from '../WalletConstants';
import type { WalletTransaction } from '../WalletModels';
import { hasOrder } from './transactionTexts';
import { isEligible, isTransferred } from './transfers';

const DAYS_TO_TRANSFER = 30;

/**
 * Whole days count: 29 days and 23 hours give 29, which is still in time. An invalid date is never
 * beyond the limit.
 */
export const is30DaysBeyond = (date: Text): boolean =>
  isValidDate(date) &&
  getCurrentMoment().diff(readTime(date, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS), 'days') >=
    DAYS_TO_TRANSFER;

/** Also for a row that is itself the way to the card. */
export const hasGoneToCard = (row: WalletTransaction) =>
  isTransferred(row) || row.type === WALLET_TYPE.WALLET_TO_CARD;

export const isExpired = (row: WalletTransaction) => isEligible(row) && is30DaysBeyond(row.date);

/**
 * A missing amount becomes NaN and fails the comparison, as '0.00' does.
 */
export const canTransfer = (row: WalletTransaction) =>
  isEligible(row) && !is30DaysBeyond(row.date) && hasOrder(row) && Number(row.amount) > 0;

/** The kind by which the service is asked for a row's details. */
export function getTransactionType(type: Text, transferred = false): string | null {
  // Only a transferred refund changes its type; a transferred deposit keeps its own.
  if (!type) return null;
  return type === WALLET_TYPE.REFUND && transferred ? WALLET_TYPE.WALLET_TO_CARD : type;
}

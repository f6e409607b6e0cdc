/*
 * Turns a wallet row into what is shown of it: sign, amount, date and name. Sign and amount are
 * kept apart, so '-4.50' becomes '4.50' and the minus depends on the type alone. The test for an
 * order is also used by the row presses and the transfer rules.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidDate } from '#/K3VBaseModule/Utils/Dates';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { WALLET_TYPE } from '../WalletConstants';
import type { WalletTransaction } from '../WalletModels';

const DEBITS: readonly (string | undefined)[] = [
  WALLET_TYPE.PAYMENT,
  WALLET_TYPE.WALLET_REVERSE_REFERRER,
  WALLET_TYPE.WALLET_REVERSE_REFERREE,
];
/**
 * Both reversals are in the debits as well: they get a minus and still the referral name.
 */
const REFERRALS: readonly (string | undefined)[] = [
  WALLET_TYPE.WALLET_TOPUP_REFERRER,
  WALLET_TYPE.WALLET_REVERSE_REFERRER,
  WALLET_TYPE.WALLET_TOPUP_REFERREE,
  WALLET_TYPE.WALLET_REVERSE_REFERREE,
];

/** Whether it is shown with a minus. */
export const isDebit = ({ type }: WalletTransaction) => DEBITS.includes(type);

/** Without a sign, which the type gives. */
export const plainAmount = ({ amount }: WalletTransaction) =>
  getRoundedAmount(amount).replace(/^[+-]/, '');

/**
 * An order ID of 0 means that the row belongs to no order.
 */
export const hasOrder = ({ order_id }: WalletTransaction) => safeIntValue(order_id) > 0;

/**
 * Gives an empty text for a date that is invalid or can't be read in the expected format.
 */
export function getWalletFormattedDate(date: Text, withYear: boolean, texts: Texts): string {
  if (!isValidDate(date)) return '';
  const time = readTime(date, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS);
  const { DD_MMM_YYY_H_MM_A, DD_MMM_H_MM_A } = DATE_FORMAT;
  return time.isValid() ? texts.formatDate(time, withYear ? DD_MMM_YYY_H_MM_A : DD_MMM_H_MM_A) : '';
}

/** What a row is called by its kind. */
export function getTransactionName(row: WalletTransaction, texts: Texts): string {
  const { order_id, type } = row;
  // Starts with a space, so that it can follow the verb directly and vanish when there is no
  // order.
  const order = hasOrder(row) ? ` ${texts.FOR_ORDER_ID} ${order_id}` : '';
  if (REFERRALS.includes(type)) return texts.REFERRAL_SCHEME;
  if (type === WALLET_TYPE.DEPOSIT) return `${texts.DEPOSITED_BY} ${texts.YV}${order}`;
  if (type === WALLET_TYPE.REFUND) return texts.REFUNDED + order;
  if (type === WALLET_TYPE.PAYMENT) return texts.PAID + order;
  // Kinds without a text of their own show their raw type.
  return type ?? '';
}

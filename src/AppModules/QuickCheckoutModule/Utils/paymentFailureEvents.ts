import { ANALYTICS_EVENTS as EVENT } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { PAYMENT_TYPE as WAY } from '../QuickCheckoutConstants';

const CHOICES = new Map<unknown, string>([
  [WAY.PARTIAL_PAYMENT, EVENT.PAYMENT_WALLET_CLICK],
  [WAY.CASH, EVENT.PAYMENT_CASH_CLICK],
  [WAY.CARD_FROM_LIST, EVENT.PAYMENT_CARD_CLICK],
  [WAY.CARD, EVENT.PAYMENT_CARD_CLICK],
]);

const FAILURES = new Map<unknown, string>([
  [WAY.PARTIAL_PAYMENT, EVENT.PARTIAL_ORDER_CONFIRMATION_FAIL],
  [WAY.CASH, EVENT.CASH_ORDER_CONFIRMATION_FAIL],
  [WAY.CARD_FROM_LIST, EVENT.CARD_ORDER_CONFIRMATION_FAIL],
  [WAY.CARD, EVENT.NEW_CARD_PAYMENT_ORDER_CONFIRMATION_FAIL],
  [WAY.NEW_CARD, EVENT.NEW_CARD_PAYMENT_ORDER_CONFIRMATION_FAIL],
  [WAY.WALLET, EVENT.WALLET_ORDER_CONFIRMATION_FAIL],
  [WAY.GOOGLE_PAY, EVENT.ANDROID_PAY_ORDER_FAILED],
  [WAY.APPLE_PAY, EVENT.APPLE_PAY_ORDER_FAILED],
]);

/** What analytics calls a way to pay that was chosen. */
export const getPaymentAnalyticsId = (mode: Text): string | undefined => CHOICES.get(mode);

/** The event of a payment that failed in this way. */
export const getAnalyticsPaymentFailureEvent = (mode: Text): string | null =>
  FAILURES.get(mode) ?? null;

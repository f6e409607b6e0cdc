import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { lookOf } from './waysToPay';

/** What analytics calls a way to pay that was chosen. */
export const getPaymentAnalyticsId = (mode: Text): string | undefined =>
  lookOf(mode).chosen ?? undefined;

/** The event of a payment that failed in this way. */
export const getAnalyticsPaymentFailureEvent = (mode: Text): string | null => lookOf(mode).failed;

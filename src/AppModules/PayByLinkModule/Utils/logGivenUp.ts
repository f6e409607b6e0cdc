/*
 * Reports the same cancel event through two channels: logEvent ties it to the payment page's
 * screen, trackEvent gets the event alone.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';

/** The payer has left the bank's page without paying. */
export function logGivenUp() {
  logEvent(ANALYTICS_SCREENS.QC_PAYMENT_PAGE, ANALYTICS_EVENTS.CANCEL_CARD_PAYMENT);
  trackEvent(ANALYTICS_EVENTS.CANCEL_CARD_PAYMENT);
}

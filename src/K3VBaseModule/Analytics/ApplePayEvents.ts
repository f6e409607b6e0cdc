/*
 * Keeps at most one subscription to the native payment sheet's events and passes each event on to
 * analytics with its data as JSON text. The function that ends the subscription is held in `stop`,
 * and starting runs the clean-up first, so a second start doesn't count events twice.
 */
import { onApplePayEvent } from '#/platform/services/applePayEvents';
import { reportFailure } from '#/platform/services/reportFailure';
import { trackEvent } from './trackEvent';

let stop: (() => void) | undefined;

/** Hands on to analytics what the native payment sheet reports, until the clean-up. */
export function initializeApplePayEventTracking(): void {
  cleanupApplePayEventTracking();
  try {
    stop = onApplePayEvent(({ eventName, data }) => {
      // The outer try covers only the subscribing; a listener that is called later needs its own.
      try {
        trackEvent(eventName, { data: JSON.stringify(data ?? {}) });
      } catch (failure) {
        console.error('Segment tracking error:', failure);
        reportFailure(failure);
      }
    });
  } catch (failure) {
    console.error('ApplePayEventEmitter initialization error:', failure);
    reportFailure(failure);
  }
}

export function cleanupApplePayEventTracking(): void {
  try {
    stop?.();
  } catch (failure) {
    console.error('ApplePayEventEmitter cleanup error:', failure);
    reportFailure(failure);
  }
  // Cleared even when stopping has failed, so a later clean-up doesn't call the same function
  // again.
  stop = undefined;
}

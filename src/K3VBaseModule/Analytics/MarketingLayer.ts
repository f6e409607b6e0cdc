import {
  type GeoLocation,
  type MarketingProperties,
  marketing,
} from '#/platform/services/marketing';
import { withoutSecrets } from '../Network/redact';
import { isValidElement, isValidObject } from '../Utils/Guards';
import { ANALYTICS_EVENTS } from './AnalyticsEvents';
import { logEventWithName } from './AnalyticsLog';

export const TPAAnalytics = marketing;
export const TPAAppStatus = { INSTALL: 'install', UPDATE: 'update' } as const;

export const moGeoLoc = (latitude: number, longitude: number): GeoLocation => ({
  latitude,
  longitude,
});

interface DateLike {
  toISOString(): string;
}
const isDateLike = (value: unknown): value is DateLike =>
  isValidObject(value) && 'toISOString' in value && typeof value.toISOString === 'function';

/** Notes in the analytics log that the marketing service could not be told something. */
export const logMarketingFailure = (failure: unknown, details: object = {}): void =>
  logEventWithName(ANALYTICS_EVENTS.FAILED_MOENGAGE_EVENT, { error: String(failure), ...details });

/** Missing values are left out; nothing when a date among them is none. */
export function convertToMoeProperties(properties: object): MarketingProperties | undefined {
  try {
    const held = Object.entries(withoutSecrets(properties) ?? {}).filter(([, value]) =>
      isValidElement(value),
    );
    return {
      attributes: Object.fromEntries(held.filter(([, value]) => !isDateLike(value))),
      dateAttributes: Object.fromEntries(
        held.flatMap(([name, value]) => (isDateLike(value) ? [[name, value.toISOString()]] : [])),
      ),
      isNonInteractive: false,
    };
  } catch (failure) {
    logMarketingFailure(failure);
    return undefined;
  }
}

export function tpaTrackEvent(eventName: string, properties: object = {}, interactive = true) {
  const record = convertToMoeProperties(properties);
  // Without its mark it would count as something that the user did.
  if (!record && !interactive) return;
  TPAAnalytics.trackEvent(eventName, record && { ...record, isNonInteractive: !interactive });
}

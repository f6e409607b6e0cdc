import { trackEvent as trackInHub } from './AnalyticsHub';

/** Tells all analytics services what the user did. The hub writes into the record, so it gets a copy. */
export const trackEvent = (eventName: string, properties: object = {}): void =>
  trackInHub(eventName, { ...properties });

/** For what happened without the user's doing. */
export const trackEventNonInteractiveEvent = (eventName: string, properties: object = {}): void =>
  trackInHub(eventName, { ...properties }, false);

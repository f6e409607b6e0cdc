/**
 * Every header that the app sends. A service on another host than the site's has to allow each of them
 * (`Access-Control-Allow-Headers`), or browsers don't ask it.
 */
export const SENT_HEADERS = [
  'Accept',
  'api-token',
  'Authorization',
  'Content-Type',
  'deviceAcceptLanguage',
  'deviceInfo',
  'deviceScreenResolution',
  'event_ordering',
  'franchise',
  'group_id',
  'includes',
  'language',
  'locale',
  'passport',
  'platform',
  'region',
  'store',
  'time_zone',
] as const;

export type SentHeader = (typeof SENT_HEADERS)[number];

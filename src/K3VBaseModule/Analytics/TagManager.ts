/*
 * Keeps the visitor's consent and shapes the events that go into the tag manager's data layer. The
 * choice lies in the browser's storage and is read anew at each check, so a change counts from the
 * next event on. `pushToDataLayer` doesn't look at consent itself: its caller must ask
 * `isAnalyticsAllowed` first.
 */
import { browserPage } from '#/platform/page/browserPage';
import { dataLayer } from '#/platform/services/dataLayer';
import { isNonEmptyString, isValidObject } from '../Utils/Guards';
import {
  ANALYTICS_STORAGE,
  COOKIES_CONSENT_OBJ,
  COOKIES_CONSENT_VALUES,
  GOOGLE_TRACK_EVENT_CONSTANTS,
  TRACK_EVENT_WITH_ITEM_DATA,
  TRACK_EVENT_WITH_RAW_EVENT_DATA,
} from './TagManagerTables';

const { CONSENT, CONSENTMODE, DEFAULT, GRANTED } = COOKIES_CONSENT_VALUES;

/** Sends a command, as `gtag('consent', 'update', choice)`. */
export const gtag = dataLayer.command;

/** A choice that can't be read counts as none. */
function storedConsent(): object | undefined {
  try {
    // With nothing stored, the text 'null' is parsed to null, which counts as no choice.
    const consent: unknown = JSON.parse(browserPage.readLocal(CONSENTMODE) ?? 'null');
    return isValidObject(consent) ? consent : undefined;
  } catch {
    return undefined;
  }
}

/** Until the visitor has chosen, everything is allowed. */
export function isAnalyticsAllowed(): boolean {
  const consent = storedConsent();
  // A stored choice that lacks the analytics entry counts as a refusal, unlike no choice at all.
  return !consent || (ANALYTICS_STORAGE in consent && consent[ANALYTICS_STORAGE] === GRANTED);
}

/**
 * Only commands have a key '0'. Any consent command counts, an 'update' as well as a 'default'.
 */
export const isDataLayerHasConsent = (): boolean =>
  dataLayer.entries().some((entry) => isValidObject(entry) && '0' in entry && entry[0] === CONSENT);

export function setDefaultConsent(): void {
  const stored = storedConsent();
  // A copy: the shared record may change while the entry waits to be read.
  gtag(CONSENT, DEFAULT, stored ?? { ...COOKIES_CONSENT_OBJ });
  if (!stored) browserPage.writeLocal(CONSENTMODE, JSON.stringify(COOKIES_CONSENT_OBJ));
}

export function pushToDataLayer(eventName: string, properties: object): void {
  const names: Readonly<Record<string, string>> = GOOGLE_TRACK_EVENT_CONSTANTS;
  // An own-key check, so that a name such as 'toString' doesn't find something inherited.
  const event = Object.hasOwn(names, eventName) ? names[eventName] : undefined;
  if (!isNonEmptyString(event)) return;
  // This list holds the tag manager's names, while the raw table below is asked with the app's
  // name. So 'select_item' becomes 'view_item' and clears the old items first.
  if (TRACK_EVENT_WITH_ITEM_DATA.includes(event)) dataLayer.push({ ecommerce: null });
  // `event` comes last, so a property of that name can't replace it.
  if (TRACK_EVENT_WITH_RAW_EVENT_DATA[eventName]) dataLayer.push({ ...properties, event });
  else if (event === GOOGLE_TRACK_EVENT_CONSTANTS.order_success)
    dataLayer.push({ event, enhanced_conversion_data: properties });
  else dataLayer.push({ event, ecommerce: properties });
}

import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { analyticsLog } from '#/platform/services/analyticsLog';
import { crashReports } from '#/platform/services/crashReports';
import { CP_VERSION } from '../Config/AppConfig';
import { withoutSecrets } from '../Network/redact';
import { addUnderscoreToScreenName } from '../Utils/Formatting';
import { isNonEmptyString, isValidObject } from '../Utils/Guards';
import { isWeb } from '../Utils/Platform';
import { ANALYTICS_CATEGORY, ANALYTICS_EVENTS } from './AnalyticsEvents';
import { quietly } from './quietly';
import { isAnalyticsAllowed, pushToDataLayer } from './TagManager';
import { EXPECTED_GTM_EVENTS } from './TagManagerTables';

// Nothing here fails its caller. Event records are changed in place: never pass one that lies in
// the store.

const LONGEST_NAME = 40;

/** A record as an outside service may hold it. */
const shared = (properties: object): object => {
  const kept = withoutSecrets(properties);
  return isValidObject(kept) ? kept : {};
};

function sendFromPhone(eventName: string, category: Text, properties: object): void {
  analyticsLog.logEvent(addUnderscoreToScreenName(eventName).slice(0, LONGEST_NAME), properties);
  if (category === ANALYTICS_CATEGORY.API_ERROR)
    crashReports.recordError(JSON.stringify(properties), 'API ERROR');
}

export function defaultLogEvent(
  screenName: Text,
  eventName: Text,
  category: Text,
  properties: object = {},
): void {
  quietly(() => {
    if (!isNonEmptyString(eventName) || (isWeb() && !isAnalyticsAllowed())) return;
    Object.assign(properties, {
      ...(isNonEmptyString(screenName) && { screen_name: addUnderscoreToScreenName(screenName) }),
      ...(isNonEmptyString(category) && { category }),
    });
    if (!isWeb()) sendFromPhone(eventName, category, shared(properties));
    else if (EXPECTED_GTM_EVENTS.includes(eventName))
      pushToDataLayer(eventName, shared(properties));
  });
}

/** A press or a choice on a screen. */
export const logEvent = (screenName: Text, eventName: Text, properties: object = {}): void =>
  defaultLogEvent(screenName, eventName, ANALYTICS_CATEGORY.CLICK, properties);

export const logEventWithName = (eventName: Text, properties: object = {}): void =>
  defaultLogEvent(undefined, eventName, undefined, properties);

/** Leaves the given record as it is. */
export const logAction = (screenName: Text, action: Text, properties: object = {}): void =>
  defaultLogEvent(screenName, action, ANALYTICS_CATEGORY.CLICK, { ...properties, action });

/** A failed request; it is also reported as a failure. */
export const logError = (eventName: Text, properties: object = {}): void =>
  defaultLogEvent('', eventName, ANALYTICS_CATEGORY.API_ERROR, properties);

export const logBackPress = (screenName: Text): void =>
  logEvent(screenName, ANALYTICS_EVENTS.ICON_BACK);

export function logScreen(screenName: Text): void {
  if (isWeb() || !isNonEmptyString(screenName)) return;
  quietly(() =>
    analyticsLog.logEvent(ANALYTICS_EVENTS.SCREEN_VIEW, {
      category: ANALYTICS_CATEGORY.SCREEN,
      screen_name: addUnderscoreToScreenName(screenName),
      cp_version: CP_VERSION,
    }),
  );
}

/** JSON leaves out just what tells most of an error. */
const reportable = (failure: unknown): unknown =>
  failure instanceof Error
    ? { ...failure, name: failure.name, message: failure.message, stack: failure.stack }
    : (failure ?? null);

/** Reports a failure that the app survives, or something that should not have come to pass. */
export function logNonFatalEvent(failure?: unknown, context: unknown = 'COMMON FATAL'): void {
  if (isWeb()) return;
  try {
    crashReports.recordError(
      JSON.stringify(withoutSecrets(reportable(failure))),
      JSON.stringify(context),
    );
  } catch (next) {
    // Reporting this one would lead back here.
    console.error(next);
  }
}

export function setUserId(id: string | number | null | undefined): void {
  if (!isWeb()) quietly(() => analyticsLog.setUserId(id ? String(id) : ''));
}

export function setUserProperty(name: Text, value: Text): void {
  if (isWeb() || !isNonEmptyString(name) || !isNonEmptyString(value)) return;
  quietly(() => analyticsLog.setUserProperty(name, value));
}

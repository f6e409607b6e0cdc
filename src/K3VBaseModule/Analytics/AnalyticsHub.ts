import { attribution } from '#/platform/services/attribution';
import { reportFailure } from '#/platform/services/reportFailure';
import { AppConfig } from '../Config/AppConfig';
import { withoutSecrets } from '../Network/redact';
import { attachAppDetails, attachWebVersion } from '../Utils/AppDetails';
import { isDebugBuildType, isYumviaApp } from '../Utils/Flavour';
import { isNonEmptyString } from '../Utils/Guards';
import { isWeb } from '../Utils/Platform';
import { ANALYTICS_EVENTS } from './AnalyticsEvents';
import { logEventWithName } from './AnalyticsLog';
import { logMarketingFailure, TPAAnalytics, TPAAppStatus, tpaTrackEvent } from './MarketingLayer';
import { SEGMENT_EVENTS } from './SegmentEvents';

let isStarted = false;

/** Runs work that tells the marketing service something; a failure is noted and goes no further. */
export function guarded(type: string, work: () => void, details: object = {}): void {
  try {
    work();
  } catch (failure) {
    reportFailure(failure);
    logMarketingFailure(failure, { type, ...details });
  }
}

/** Adds the app's version to the record: never pass one that lies in the store. */
export function trackEvent(eventName: string, properties: object = {}, interactive = true): void {
  logEventWithName(eventName, properties);
  const tellServices = () => {
    if (isYumviaApp()) attribution.trackierEvents(eventName, withoutSecrets(properties) ?? {});
    if (isWeb()) attachWebVersion(properties);
    else attachAppDetails(properties);
    tpaTrackEvent(eventName, properties, interactive);
  };
  guarded('trackEvent', tellServices, { event: eventName });
}

/** Starts the marketing service once; an app without a key of its own goes without it. */
export const analyticsInitialize = (key?: string | null): void =>
  guarded('analyticsInitialize', () => {
    const appId = isYumviaApp() ? AppConfig.MOENGAGE_KEY.PROD_KEY : key;
    if (!isNonEmptyString(appId)) {
      TPAAnalytics.disable();
      return;
    }
    if (isStarted) return;
    isStarted = true;
    TPAAnalytics.start(appId);
    TPAAnalytics.startInbox(appId);
    if (isDebugBuildType()) TPAAnalytics.enableLogs();
    if (isYumviaApp()) attribution.initializeTrackier();
    TPAAnalytics.enableAdIdTracking();
  });

/** Opens the link of a campaign that the user presses inside the app. */
export function inAppNotification(
  openLink: (url: string, isLandscapeTabletWeb: boolean) => void,
): void {
  try {
    TPAAnalytics.onCampaignClick(({ action }) => {
      if (action?.navigationType !== ANALYTICS_EVENTS.MOE_DEEPLINKING) return;
      if (isNonEmptyString(action.navigationUrl)) openLink(action.navigationUrl, false);
    });
  } catch (failure) {
    // The app starts all the same; campaigns then open nothing.
    reportFailure(failure);
  }
}

/**
 * Whether a new or updated app was reported; its version is then to be stored. That holds without
 * a marketing service too: the error log sends it, and one that is attached later sees no install.
 */
export function logInstallOrUpdateAnalytics(
  storedVersion: string | null | undefined,
  currentVersion: string,
): boolean {
  let isReported = false;
  guarded('logInstallOrUpdateAnalytics', () => {
    if (storedVersion === currentVersion) return;
    if (storedVersion) {
      TPAAnalytics.setAppStatus(TPAAppStatus.UPDATE);
      trackEvent(SEGMENT_EVENTS.UPDATE, { update: 'true' });
    } else {
      TPAAnalytics.setAppStatus(TPAAppStatus.INSTALL);
    }
    isReported = true;
  });
  return isReported;
}

export const logAppOpenAnalytics = (): void =>
  guarded('logAppOpenAnalytics', () => {
    if (isWeb()) trackEvent(SEGMENT_EVENTS.WEB4_OPENED, { opened: 'TRUE' });
    trackEvent(SEGMENT_EVENTS.APP_OPEN, attachAppDetails({}));
  });

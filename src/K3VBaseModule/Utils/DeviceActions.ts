import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { clipboard } from '#/platform/device/clipboard';
import { triggerHaptic } from '#/platform/device/haptics';
import { canOpenAddress, openAddress } from '#/platform/device/openAddress';
import { shareText } from '#/platform/device/share';
import { sendHttp } from '#/platform/network/http';
import { crashReports } from '#/platform/services/crashReports';
import { ANALYTICS_EVENTS } from '../Analytics/AnalyticsEvents';
import { logEvent } from '../Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '../Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '../Analytics/SegmentEvents';
import { trackEvent } from '../Analytics/trackEvent';
import type { FeatureGateSet } from '../AppState/AppModels';
import { AppConfig } from '../Config/AppConfig';
import { getAppType } from '../Config/Configuration';
import { getHapticFeedbackType } from '../Config/FeatureGates/FeatureGateGetters';
import { OUTSIDE_LINKS, whatsAppURL } from '../Constants/AppConstants';
import { HapticFrom, type HapticSource } from '../Constants/Constants';
import { LOCALIZATION_STRINGS } from '../Localization/LocalizationStrings';
import { forceErrorMessage, showFailedPress, showInfoMessage } from '../Messages/FlashMessages';
import { getCPVersionUserAttributes } from './DeviceInfo';
import { isValidObject, isValidString, safeStringValue, textOrNothing } from './Guards';
import { isAndroid, isIOS, isWeb } from './Platform';
import { getEmail, getPhoneNumber, getUserName } from './ProfileFields';

// Clipboard and sharing

/** Tells whether the text is on the clipboard now. */
export async function writeToClipboard(text: unknown): Promise<boolean> {
  try {
    await clipboard.write(String(text));
    return true;
  } catch {
    // The usual text would blame the connection, which has no part in this.
    const { APP_SOMETHING_WENT_WRONG } = LOCALIZATION_STRINGS;
    forceErrorMessage(APP_SOMETHING_WENT_WRONG, { isRed: true });
    return false;
  }
}

export async function copyToClipboard(
  text: unknown,
  message: string = LOCALIZATION_STRINGS.COPIED,
): Promise<void> {
  // Browsers refuse mostly because the page has lost the focus: an error would come out of nowhere.
  const isWritten = isWeb()
    ? await clipboard.write(String(text)).then(
        () => true,
        () => false,
      )
    : await writeToClipboard(text);
  if (isWritten) showInfoMessage(message, undefined, true);
}

/** Whatever the person does with the sheet, nothing follows from it. Without one the text is copied. */
export async function openShareOption(message = ''): Promise<void> {
  const hasSheet = await shareText(message).catch(() => true);
  if (!hasSheet) await copyToClipboard(message);
}

export const shareMessageToMessageApp = (message = ''): Promise<boolean> =>
  openAddress(`sms:${isAndroid() ? '?' : '&'}body=${encodeURIComponent(message)}`);

export const shareMessageToWhatsApp = (message = ''): Promise<boolean> =>
  openAddress(whatsAppURL + encodeURIComponent(message));

export const openDirectShare = (address: string): Promise<boolean> => openAddress(address);

export const callDialPad = (number: string | number | null | undefined): Promise<boolean> =>
  openAddress(`tel:${safeStringValue(number).replace(/[^\d+,;]/g, '')}`);

// Such an address runs something or reads the device's own files.
const UNSAFE_ADDRESS = /^(?:javascript|vbscript|data|file|content|blob|intent):/i;

/** Opens an address that a web page handed over, so it may be anything. */
export async function callNumber(address: string): Promise<boolean> {
  // Browsers and systems skip blanks and control characters when they read the scheme.
  const visible = Array.from(address, (letter) => (letter > ' ' ? letter : '')).join('');
  return UNSAFE_ADDRESS.test(visible) ? false : openAddress(address);
}

// App store and reviews

const REVIEW_SUFFIX = '?mt=8&action=write-review';

interface StoreLinks {
  readonly iosStoreLink?: string | null;
  readonly androidStoreLink?: string | null;
  readonly trustPilotUrl?: string | null;
  readonly appOrderExperienceRedirectionEnabled?: boolean;
}

/** Opens the app's store page, to write a review or to update the app. */
export async function handleReDirectToStoreReview(
  profile: UserProfile | null | undefined,
  orderId: string | number | null | undefined,
  iosStoreLink: string | null | undefined,
  androidStoreLink: string | null | undefined,
  countryIso: string | null | undefined,
  review = true,
  thumbsUp = false,
): Promise<void> {
  if (review) {
    logEvent(ANALYTICS_SCREENS.ORDER_STATUS, ANALYTICS_EVENTS.RATE_US, {
      name: getUserName(profile),
      emailId: getEmail(profile),
      orderID: safeStringValue(orderId),
    });
  }
  const iosPage = iosStoreLink || AppConfig.IOS_APP_STORE_URL;
  const storePage = isIOS()
    ? iosPage && iosPage + (review ? REVIEW_SUFFIX : '')
    : androidStoreLink || AppConfig.ANDROID_PLAY_STORE_URL;
  if (!isValidString(storePage) || !(await canOpenAddress(storePage))) {
    showFailedPress();
    return;
  }
  // It brings the numbering plans of all countries.
  const { convertProfileResponseToAnalytics } = await import('../Analytics/ProfileAttributes');
  trackEvent(SEGMENT_EVENTS.RATE_APP, {
    ...convertProfileResponseToAnalytics(profile, countryIso),
    ...(thumbsUp && { thumbs_up_clicked: true }),
  });
  if (!(await openAddress(storePage))) showFailedPress();
}

/** Where a person who liked the order is asked to say so. */
export function getOrderExperienceRedirectURL({
  iosStoreLink,
  androidStoreLink,
  trustPilotUrl,
  appOrderExperienceRedirectionEnabled = false,
}: StoreLinks): string | null {
  const iosPage = iosStoreLink || AppConfig.IOS_APP_STORE_URL;
  const androidPage = androidStoreLink || AppConfig.ANDROID_PLAY_STORE_URL;
  if (isIOS()) {
    if (!isValidString(iosPage)) return null;
    return iosPage + (appOrderExperienceRedirectionEnabled ? '' : REVIEW_SUFFIX);
  }
  const page = (isWeb() ? trustPilotUrl : undefined) || androidPage;
  return isValidString(page) ? page : null;
}

// Haptics, crash reports, animations

export function makeHapticFeedback(
  featureGates: FeatureGateSet | null | undefined,
  source: HapticSource,
): void {
  const pattern = getHapticFeedbackType(featureGates, source);
  if (pattern && pattern !== HapticFrom.NONE) triggerHaptic(pattern).catch(() => {});
}

export function setUserDetailsForCrashlytics(profile: UserProfile | null | undefined): void {
  if (!profile) return;
  crashReports.setUserId(isValidString(profile.id) ? String(profile.id) : '');
  crashReports.setAttributes({
    phone: getPhoneNumber(profile),
    email: getEmail(profile),
    name: getUserName(profile),
    app_type: getAppType(),
    cp_version: getCPVersionUserAttributes(),
  });
}

type AnimationMap = object | null | undefined;

const entryOf = (map: AnimationMap, name: string): string | undefined =>
  textOrNothing(map && Object.getOwnPropertyDescriptor(map, name)?.value);

export const getAnimationUrl = (name: string, animations?: AnimationMap): string | undefined =>
  entryOf(animations, name) ?? entryOf(OUTSIDE_LINKS.animations, name);

/** Hands the animation to the callback, or null when there is none to be had. */
export async function fetchAnimationData(
  name: string,
  animations?: AnimationMap,
  callback?: (animation: object | null) => void,
  address?: string | null,
): Promise<void> {
  const url = address || getAnimationUrl(name, animations);
  const animation = url
    ? await sendHttp({ method: 'GET', url }).then(
        ({ data }) => (isValidObject(data) ? data : null),
        () => null,
      )
    : null;
  callback?.(animation);
}

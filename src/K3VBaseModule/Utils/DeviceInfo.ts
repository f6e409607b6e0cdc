/*
 * Describes the device and the installed version, and decides from that version whether an update
 * prompt is due. `deviceInformation` is built once, when the module loads, while `getDeviceInfo`
 * reads the values again on each call. On the web the site's own version stands where the
 * installed app's would be.
 */
import { device } from '#/platform/device/info';
import { CP_VERSION, FRANCHISE_WEB_VERSION } from '../Config/AppConfig';
import { OS_PLATFORM } from '../Constants/Constants';
import { isValidString, safeIntValue } from './Guards';
import { getAppTag, isAndroid, isIOS, isWeb } from './Platform';

/**
 * A longer device name is cut to this length; an empty one becomes "unknown".
 */
const LONGEST_NAME = 40;

/** Goes with baskets and logs, to say where an order was made. */
export const deviceInformation = {
  platform: getAppTag(),
  os: isWeb() ? `${device.osName}_${device.version}` : device.osName,
  browser: isWeb() ? FRANCHISE_WEB_VERSION : device.version,
  device: device.name.slice(0, LONGEST_NAME) || 'unknown',
} as const;

export const getDeviceDetails = async () => deviceInformation;

/**
 * Where neither iOS nor Android is detected, the name the device itself reports is used.
 */
export function getDeviceOS(): string {
  if (isIOS()) return OS_PLATFORM.iOS;
  return isAndroid() ? OS_PLATFORM.ANDROID : device.osName;
}

/** A new record each time: callers add to it. */
export const getDeviceInfo = (): Record<string, unknown> => ({
  os: getDeviceOS(),
  os_version: device.osVersion,
  model: device.model,
  app_version: isWeb() ? FRANCHISE_WEB_VERSION : device.version,
});

/** As the side menu shows it. */
export const getVersionNumber = (isPhone: boolean): string =>
  isPhone && !isWeb()
    ? `${device.version} - ${device.buildNumber} ${CP_VERSION}`
    : FRANCHISE_WEB_VERSION;

export const getCPVersionUserAttributes = (): string =>
  isValidString(CP_VERSION) ? CP_VERSION : 'NA';

/** Versions as "11.21.0"; a part that is missing counts as 0. */
function isNewerThanInstalled(version: string): boolean {
  // Parts are compared as numbers, not as text, so "11.9.0" is older than "11.21.0".
  const installed = device.version.split('.');
  const parts = version.split('.');
  const places = Array.from({ length: Math.max(parts.length, installed.length) }, (_, place) =>
    Math.sign(safeIntValue(parts[place]) - safeIntValue(installed[place])),
  );
  // The first differing part decides: "11.21" against "11.20.5" gives the signs 0, 1, -1, so it is
  // newer. Equal versions leave nothing to find, and the answer is false.
  return places.find((sign) => sign !== 0) === 1;
}

/**
 * Without a version to compare there is no update.
 */
export const isForceUpdateAvailable = (forcedVersion: string | null | undefined): boolean =>
  isValidString(forcedVersion) && isNewerThanInstalled(forcedVersion);

/**
 * The version test is the same as for a forced update; what differs is that a dismissal or a
 * prompt already shown, of either kind, silences this one.
 */
export const isOptionalUpdateAvailable = (
  optionalVersion: string | null | undefined,
  isDismissed?: boolean | null,
  isOptionalPromptShown?: boolean | null,
  isForcedPromptShown?: boolean | null,
): boolean =>
  isForceUpdateAvailable(optionalVersion) &&
  !isDismissed &&
  !isOptionalPromptShown &&
  !isForcedPromptShown;

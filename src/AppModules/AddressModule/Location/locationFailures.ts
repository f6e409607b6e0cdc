/*
 * Recognises a fix that failed because location is off, and leads the user to where it can be
 * switched on. showLocationFailure picks the way: the app's settings page on iOS, a dialog on
 * Android, nothing elsewhere. It returns at once, so the outcome reaches the caller only through
 * the Android callback or an error banner.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { BannerHost } from '#/K3VBaseModule/Messages/banners';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isAndroid, isIOS } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { devicePosition } from '#/platform/device/position';
import { systemSettings } from '#/platform/device/systemSettings';
import { showSystemAlert } from '#/platform/ui/alert';
import { PERMISSION_CONSTANTS } from '../AddressConstants';

/**
 * Messages are compared whole, so one with any extra text isn't recognised. The unknown type lets
 * includes take whatever valueAt finds.
 */
const LOCATION_IS_OFF: readonly unknown[] = [
  PERMISSION_CONSTANTS.NO_GPS_MESSAGE_1,
  PERMISSION_CONSTANTS.NO_GPS_MESSAGE_2,
  PERMISSION_CONSTANTS.NO_GPS_MESSAGE_3,
  PERMISSION_CONSTANTS.NO_GPS_MESSAGE_4,
];

/**
 * Version 27 still gets the app's own page; 28 is the first to get the location page.
 */
const LAST_ANDROID_WITHOUT_LOCATION_PAGE = 27;

/** Whether a fix failed because the device's location is switched off. */
export const checkIfLocationFailure = (failure: unknown): boolean =>
  LOCATION_IS_OFF.includes(valueAt(failure, ['message']));

/** The app's own page of the system's settings. */
export const openSettings = (): Promise<void> => systemSettings.openAppPage();

/** Where Android switches location on. */
export const goToAppSettings = (): Promise<void> =>
  systemSettings.version <= LAST_ANDROID_WITHOUT_LOCATION_PAGE
    ? openSettings()
    : systemSettings.openLocationPage();

export async function showLocationFailureIOS(flashHolder?: BannerHost | null) {
  try {
    await openSettings();
  } catch (failure) {
    // A missing or empty message gives way to the localized text.
    const message = valueAt(failure, ['message']);
    showErrorMessage(message || LOCALIZATION_STRINGS.COULD_NOT_OPEN_SETTING, flashHolder);
  }
}

/**
 * A failed request counts as 'refused' and so calls onRefused; an answer other than 'on' or
 * 'refused' calls neither callback.
 */
export async function showLocationFailureAOS(onEnabled?: () => void, onRefused?: () => void) {
  const answer = await devicePosition
    .askToSwitchOn({
      message: LOCALIZATION_STRINGS.ENABLE_MESSAGE,
      accept: LOCALIZATION_STRINGS.TURN_ON,
      refuse: LOCALIZATION_STRINGS.I_DONT_WANT,
    })
    .catch(() => 'refused');
  if (answer === 'on') onEnabled?.();
  else if (answer === 'refused') onRefused?.();
}

/** Offers the user his system's way to switch location on. */
export function showLocationFailure(onEnabled?: () => void, flashHolder?: BannerHost | null) {
  // onEnabled is passed on for Android alone, since opening the iOS settings page gives no answer
  // about the switch.
  if (isIOS()) void showLocationFailureIOS(flashHolder);
  else if (isAndroid()) void showLocationFailureAOS(onEnabled);
}

export const showMasterLocationDisableAlertForIOS = () =>
  showSystemAlert(
    'Enable location services',
    'Enable location services on your device inside settings -> Privacy -> Location Services ',
    'OK, GOT IT!',
  );

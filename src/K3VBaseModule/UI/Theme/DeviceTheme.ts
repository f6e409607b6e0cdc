import { Appearance } from 'react-native';
import { MMKV_CONSTANTS, THEME_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isDarkPage } from '#/platform/page/pageTheme';
import { mmkvStorage } from '#/platform/storage/mmkvStorage';

const { DARK, LIGHT, AUTO } = THEME_CONSTANTS;

/** What the device itself is set to; nothing when it states no preference. */
export function getColorScheme(): 'light' | 'dark' | undefined {
  const scheme = Appearance.getColorScheme();
  return scheme === 'dark' || scheme === 'light' ? scheme : undefined;
}

const storedChoice = () => mmkvStorage.getString(MMKV_CONSTANTS.DEVICE_THEME);

/** The theme wanted now; what is drawn follows it from the next start. */
export function isDarkTheme(): boolean {
  if (isWeb()) return isDarkPage();
  const choice = storedChoice();
  if (choice === DARK) return true;
  if (choice === LIGHT) return false;
  return getColorScheme() === DARK;
}

export function getInitialTheme(): string | undefined {
  if (isWeb()) return isDarkPage() ? DARK : LIGHT;
  const choice = storedChoice();
  return choice === undefined || choice === AUTO ? getColorScheme() : choice;
}

/** The theme that this run started with. */
export const getAppInitialTheme = getInitialTheme();

export function setDeviceTheme(theme: string) {
  mmkvStorage.setString(MMKV_CONSTANTS.DEVICE_THEME, theme);
}

/*
 * Gathers what the phone tells of itself and the app, read once as the module loads; only the id
 * is fetched on call. What the system can't tell becomes an empty text, though the app's name
 * falls back on the build key.
 */
import {
  applicationId,
  applicationName,
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { DeviceType, deviceName, deviceType, isDevice, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import { buildKeys } from '../../build/buildKeys';
import type { Device } from './types';

export const device: Device = {
  applicationName: applicationName ?? buildKeys.APP_NAME,
  bundleId: applicationId ?? '',
  version: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  model: modelName ?? '',
  name: deviceName ?? '',
  osName: Platform.OS,
  osVersion: osVersion ?? '',
  isTablet: deviceType === DeviceType.TABLET,
  isEmulator: !isDevice,
  locale: Intl.DateTimeFormat().resolvedOptions().locale,
  async uniqueId() {
    // iOS may have no id yet, as after a restart before the first unlock; callers then get an
    // empty text.
    const id = Platform.OS === 'ios' ? await getIosIdForVendorAsync() : getAndroidId();
    return id ?? '';
  },
};

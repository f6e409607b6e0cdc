import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import type { SystemSettings } from './types';

export const systemSettings: SystemSettings = {
  version: Number.parseFloat(String(Platform.Version)),
  openAppPage: () => Linking.openSettings(),
  async openLocationPage() {
    await startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS);
  },
};

import { applicationId } from 'expo-application';
import { Linking, Platform } from 'react-native';

/** Opens the page of the system's settings on which this app may be allowed to notify. */
export async function openNotificationSettings(): Promise<void> {
  if (Platform.OS !== 'android' || !applicationId) return Linking.openSettings();
  return Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: applicationId },
  ]).catch(() => Linking.openSettings());
}

import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import type { OpenMailApp } from './types';

const IN_OWN_WINDOW = 0x10000000;

async function open() {
  if (Platform.OS === 'ios') {
    await Linking.openURL('message://');
    return;
  }
  await startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: IN_OWN_WINDOW,
  });
}

export const openMailApp: OpenMailApp = () =>
  open().then(
    () => true,
    () => false,
  );

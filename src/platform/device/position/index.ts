import {
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  LocationAccuracy,
  watchPositionAsync,
} from 'expo-location';
import { Alert } from 'react-native';
import { PositionFailure, within } from './failures';
import type { DevicePosition, FixOptions, Position, SwitchOnTexts } from './types';

/** The package words its failures differently on each system, so this asks what is the matter. */
async function explainFailure(): Promise<never> {
  if (!(await hasServicesEnabledAsync())) throw new PositionFailure('off');
  const { granted } = await getForegroundPermissionsAsync();
  throw new PositionFailure(granted ? 'unknown' : 'refused');
}

async function find({ isHighAccuracy, showsOwnDialog, triesWhenOff, maximumAgeMs }: FixOptions) {
  if (!triesWhenOff && !(await hasServicesEnabledAsync())) throw new PositionFailure('off');
  return (
    (await getLastKnownPositionAsync({ maxAge: maximumAgeMs })) ??
    getCurrentPositionAsync({
      accuracy: isHighAccuracy ? LocationAccuracy.High : LocationAccuracy.Balanced,
      mayShowUserSettingsDialog: showsOwnDialog,
    })
  );
}

const accepts = ({ message, accept, refuse }: SwitchOnTexts) =>
  new Promise<boolean>((resolve) => {
    const buttons = [
      { text: refuse, onPress: () => resolve(false) },
      { text: accept, onPress: () => resolve(true) },
    ];
    Alert.alert('', message, buttons, { cancelable: true, onDismiss: () => resolve(false) });
  });

export const devicePosition: DevicePosition = {
  fix: (options) => within(options.timeoutMs, find(options).catch(explainFailure)),
  watch(onMove) {
    let isOver = false;
    const tell = (position: Position) => isOver || onMove(position);
    // It rejects where the app may not know the position.
    const begun = watchPositionAsync({ accuracy: LocationAccuracy.Balanced }, tell).catch(
      () => null,
    );
    return {
      cancel() {
        isOver = true;
        begun.then((watching) => watching?.remove());
      },
    };
  },
  isSwitchedOn: () => hasServicesEnabledAsync(),
  async askToSwitchOn(texts) {
    if (!(await accepts(texts))) return 'refused';
    // It rejects when the user leaves the system's own question unanswered.
    await enableNetworkProviderAsync().catch(() => undefined);
    return (await hasServicesEnabledAsync()) ? 'on' : 'off';
  },
};

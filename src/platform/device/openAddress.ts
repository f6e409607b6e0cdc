import { Linking } from 'react-native';
import { reachable } from '../network/reachable';

/** Whether some app on the device takes the address; a browser always says yes. */
export const canOpenAddress = (address: string): Promise<boolean> =>
  Linking.canOpenURL(address).catch(() => false);

/** Hands an address to whatever app opens its kind: browser, mail, telephone. False when none did. */
export const openAddress = (address: string): Promise<boolean> =>
  Linking.openURL(reachable(address)).then(
    () => true,
    () => false,
  );

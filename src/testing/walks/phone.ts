import 'react-native-gesture-handler/jestSetup';
import { Platform } from 'react-native';
import type { App } from '../startApp';
import { watchWebPage } from '../webPage';

/** The page of a payer's bank, while the app shows one. */
export let bankPage: ReturnType<typeof watchWebPage>;

const SOMEWHERE = { isConnected: true, isInternetReachable: true };

/** Stands in for what the whole app needs of a phone. Call it before the app starts. */
export function giveItAPhone() {
  bankPage = watchWebPage('https://secure.paylorn.test/');
  // Frames of a movement are most of what there is to draw, and nobody watches them.
  Object.defineProperty(Platform, 'isDisableAnimations', { value: true });
  jest.doMock('expo-network', () => ({
    addNetworkStateListener: () => ({ remove() {} }),
    getNetworkStateAsync: async () => SOMEWHERE,
  }));
  jest.doMock('expo-application', () => ({
    applicationId: 'test.yumvia',
    applicationName: 'Yumvia',
    nativeApplicationVersion: '99.0.0',
    nativeBuildVersion: '1',
    getAndroidId: () => 'phone',
  }));
  // `startApp` notes the banners in its place.
  jest.doMock('#/K3VBaseModule/Messages/FlashMessageHost', () => ({
    FlashMessageHost: () => null,
  }));
  jest.doMock('#/platform/device/openAddress', () => ({ openAddress: async () => true }));
  jest.doMock('#/platform/ui/animation', () => ({ Animation: () => null }));
  const [MapView, MapCircle, MapLine, MapMarker, MapVehicle] = Array(5).fill(() => null);
  jest.doMock('#/platform/ui/map', () => ({ MapView, MapCircle, MapLine, MapMarker, MapVehicle }));
  jest.doMock('#/platform/ui/picture', () => ({
    ...jest.requireActual('#/platform/ui/picture'),
    measurePicture: () => new Promise(() => {}),
  }));
}

const PUSH_TOKEN = 'phone';

/** From now on the app hears what the back end pushes to this phone, until this is called. */
export async function bringPushes({ service }: App) {
  const { pushService, setPushService } = await import('#/platform/services/push');
  let end = () => {};
  setPushService({
    ...pushService(),
    token: async () => PUSH_TOKEN,
    listen({ onMessage }) {
      const { listen } = service.backEnd.pushes;
      const stop = listen(onMessage, PUSH_TOKEN);
      end = () => void stop();
    },
  });
  return () => end();
}

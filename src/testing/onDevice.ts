/*
 * Mocks the device, then runs `load` in a module registry of its own, so that code which reads
 * screen size, theme or platform while loading sees the given facts. The spies are set first and
 * handed in through the mocked modules. Mock registrations are dropped afterwards, but the spies
 * stay in place when the function returns.
 */
import { Appearance, Dimensions, PixelRatio } from 'react-native';

interface DeviceFacts {
  /**
   * Replaces `PLATFORM_WORD` in the build keys alone; `Platform` of react-native stays as it is.
   */
  readonly word?: 'android' | 'ios' | 'web';
  readonly width?: number;
  readonly height?: number;
  readonly density?: number;
  readonly isTablet?: boolean;
  /** What the device itself is set to. */
  readonly scheme?: 'light' | 'dark';
  /** What the user chose in the app. */
  readonly storedTheme?: string;
  readonly isDarkPage?: boolean;
}

/** Loads modules anew on a device of one's choice: much is fixed when they load. */
export function onDevice<Loaded>(facts: DeviceFacts, load: () => Loaded): Loaded {
  const { word = 'android', width = 375, height = 667, density = 2, isTablet = false } = facts;
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: density, fontScale: 1 });
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(facts.scheme ?? 'light');
  // These must stay the ones that were told about the device.
  const ReactNative = Object.create(jest.requireActual('react-native'), {
    Dimensions: { value: Dimensions },
    PixelRatio: { value: PixelRatio },
    Appearance: { value: Appearance },
  });
  // The isolated modules get this same React, since hooks fail when a component and its renderer
  // hold different copies.
  const React = jest.requireActual('react');
  const { buildKeys } = jest.requireActual('#/platform/build/buildKeys');
  const { device } = jest.requireActual('#/platform/device/info');

  let loaded: Loaded | undefined;
  // The registry lasts only as long as this callback, so `load` has to require its modules
  // synchronously.
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ReactNative);
    jest.doMock('react', () => React);
    jest.doMock('#/platform/build/buildKeys', () => ({
      buildKeys: { ...buildKeys, PLATFORM_WORD: word },
    }));
    jest.doMock('#/platform/device/info', () => ({ device: { ...device, isTablet } }));
    jest.doMock('#/platform/page/pageTheme', () => ({
      isDarkPage: () => facts.isDarkPage ?? false,
    }));
    jest.doMock('#/platform/storage/mmkvStorage', () => ({
      mmkvStorage: { getString: () => facts.storedTheme, setString: jest.fn() },
    }));
    loaded = load();
  });
  // Without this, a later require in the same test file would still get this device's mocks.
  for (const name of [
    'react-native',
    'react',
    '#/platform/build/buildKeys',
    '#/platform/device/info',
  ]) {
    jest.dontMock(name);
  }
  jest.dontMock('#/platform/page/pageTheme');
  jest.dontMock('#/platform/storage/mmkvStorage');
  return loaded as Loaded;
}

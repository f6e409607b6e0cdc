/*
 * Describes the browser in a phone's terms: its name and version come from the user agent, and the
 * id is made up once and then kept in storage.
 */
import { buildKeys } from '../../build/buildKeys';
import { mmkvStorage } from '../../storage/mmkvStorage';
import type { Device } from './types';

const ID = 'deviceId';
/**
 * Held against the window's shorter side, so 768 by 1024 is a tablet either way up, and 390 by 844
 * isn't.
 */
const SMALLEST_TABLET = 600;

const agent = navigator.userAgent;
/**
 * Safari puts its version after the word "Version", which is why that word is turned into its name
 * below.
 */
const [, browser = 'Browser', browserVersion = ''] =
  /(Edg|OPR|Firefox|Chrome|Version)\/([\d.]+)/.exec(agent) ?? [];

export const device: Device = {
  applicationName: buildKeys.APP_NAME,
  bundleId: '',
  version: buildKeys.APP_VERSION ?? '',
  buildNumber: buildKeys.BUILD_NUMBER ?? '',
  model: browser === 'Version' ? 'Safari' : browser,
  name: browser === 'Version' ? 'Safari' : browser,
  osName: buildKeys.PLATFORM_WORD,
  osVersion: browserVersion,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= SMALLEST_TABLET,
  isEmulator: false,
  locale: navigator.language,
  async uniqueId() {
    const known = mmkvStorage.getString(ID);
    if (known) return known;
    // `randomUUID` is missing on pages without TLS.
    const digits = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
      byte.toString(16).padStart(2, '0'),
    );
    // Sixteen bytes give 32 hex digits, as the padding writes 7 as "07".
    const id = digits.join('');
    mmkvStorage.setString(ID, id);
    return id;
  },
};

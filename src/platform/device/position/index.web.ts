import { changePlayedDevice, type PlayedDevice, playedDevice } from '../standIn/playedDevice';
import { showSystemDialog } from '../standIn/systemDialog';
import { PositionFailure, within } from './failures';
import type { DevicePosition, FixOptions, Position } from './types';

const REASONS = ['unknown', 'refused', 'unknown', 'late'] as const;

const browserFix = ({ isHighAccuracy, timeoutMs, maximumAgeMs }: FixOptions) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      // The browser's own record has its fields on the prototype: it can't be copied or stored.
      ({ coords: { latitude, longitude, accuracy }, timestamp }) =>
        resolve({ coords: { latitude, longitude, accuracy }, timestamp }),
      ({ code }) => reject(new PositionFailure(REASONS[code] ?? 'unknown')),
      { enableHighAccuracy: isHighAccuracy, timeout: timeoutMs, maximumAge: maximumAgeMs },
    );
  });

async function playedFix({ isOn, access, fix }: PlayedDevice, { maximumAgeMs }: FixOptions) {
  if (access !== 'granted') throw new PositionFailure('refused');
  if (!isOn) throw new PositionFailure('off');
  if (!fix || fix.ageMs > maximumAgeMs) return new Promise<never>(() => {});
  const { ageMs, ...coords } = fix;
  return { coords, timestamp: Date.now() - ageMs };
}

/** A browser doesn't tell of the system's switch. */
const isSwitchedOn = async () => (await playedDevice())?.isOn ?? 'geolocation' in navigator;

export const devicePosition: DevicePosition = {
  async fix(options) {
    const played = await playedDevice();
    return played ? within(options.timeoutMs, playedFix(played, options)) : browserFix(options);
  },
  isSwitchedOn,
  async askToSwitchOn({ message, accept, refuse }) {
    const pressed = await showSystemDialog({ message, buttons: [refuse, accept] });
    if (pressed !== accept) return 'refused';
    await changePlayedDevice('switchOn');
    return (await isSwitchedOn()) ? 'on' : 'off';
  },
};

import { changePlayedDevice, type PlayedDevice, playedDevice } from '../standIn/playedDevice';
import { showSystemDialog } from '../standIn/systemDialog';
import { PositionFailure, within } from './failures';
import type { DevicePosition, FixOptions, Position } from './types';

const REASONS = ['unknown', 'refused', 'unknown', 'late'] as const;

/** The browser's own record has its fields on the prototype: it can't be copied or stored. */
const plain = ({
  coords: { latitude, longitude, accuracy },
  timestamp,
}: GeolocationPosition): Position => ({
  coords: { latitude, longitude, accuracy },
  timestamp,
});

const browserFix = ({ isHighAccuracy, timeoutMs, maximumAgeMs }: FixOptions) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(plain(position)),
      ({ code }) => reject(new PositionFailure(REASONS[code] ?? 'unknown')),
      { enableHighAccuracy: isHighAccuracy, timeout: timeoutMs, maximumAge: maximumAgeMs },
    );
  });

async function playedFix(
  { isOn, access, fix }: PlayedDevice,
  { maximumAgeMs }: Pick<FixOptions, 'maximumAgeMs'>,
) {
  if (access !== 'granted') throw new PositionFailure('refused');
  if (!isOn) throw new PositionFailure('off');
  if (!fix || fix.ageMs > maximumAgeMs) return new Promise<never>(() => {});
  const { ageMs, ...coords } = fix;
  return { coords, timestamp: Date.now() - ageMs };
}

/** A browser doesn't tell of the system's switch. */
const isSwitchedOn = async () => (await playedDevice())?.isOn ?? 'geolocation' in navigator;

const ANY_AGE = { maximumAgeMs: Number.POSITIVE_INFINITY };

async function startWatch(onMove: (position: Position) => void): Promise<() => void> {
  const played = await playedDevice();
  if (played) {
    // It stands still, so it is told once.
    playedFix(played, ANY_AGE).then(onMove, () => {});
    return () => {};
  }
  if (!('geolocation' in navigator)) return () => {};
  const watching = navigator.geolocation.watchPosition(
    (position) => onMove(plain(position)),
    () => {},
  );
  return () => navigator.geolocation.clearWatch(watching);
}

export const devicePosition: DevicePosition = {
  async fix(options) {
    const played = await playedDevice();
    return played ? within(options.timeoutMs, playedFix(played, options)) : browserFix(options);
  },
  watch(onMove) {
    let isOver = false;
    const begun = startWatch((position) => isOver || onMove(position));
    return {
      cancel() {
        isOver = true;
        begun.then((stop) => stop());
      },
    };
  },
  isSwitchedOn,
  async askToSwitchOn({ message, accept, refuse }) {
    const pressed = await showSystemDialog({ message, buttons: [refuse, accept] });
    if (pressed !== accept) return 'refused';
    await changePlayedDevice('switchOn');
    return (await isSwitchedOn()) ? 'on' : 'off';
  },
};

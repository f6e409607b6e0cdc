import { devicePosition } from '#/platform/device/position';
import type { FixOptions, Position } from '#/platform/device/position/types';

export interface LocationListener {
  /** The device goes on looking; its answer is dropped. */
  cancel(): void;
}

const manager = (options: FixOptions) => ({
  /** Asks for one fix, and calls back once at most. */
  addLocationListener(
    onPosition?: (position: Position) => void,
    onError?: (failure: Error) => void,
  ): LocationListener {
    let isCancelled = false;
    devicePosition.fix(options).then(
      (position) => isCancelled || onPosition?.(position),
      (failure) => isCancelled || onError?.(failure),
    );
    return {
      cancel() {
        isCancelled = true;
      },
    };
  },
});

/** Patient, and content with a fix that the device already has. */
export const LocationManager = manager({
  isHighAccuracy: true,
  showsOwnDialog: false,
  triesWhenOff: false,
  timeoutMs: 20_000,
  maximumAgeMs: 10_000,
});

/** Takes only a new fix, and gives up soon. */
export const AdvanceLocationManager = manager({
  isHighAccuracy: true,
  showsOwnDialog: false,
  triesWhenOff: true,
  timeoutMs: 5000,
  maximumAgeMs: 10,
});

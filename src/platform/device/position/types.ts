export interface Position {
  readonly coords: {
    readonly latitude: number;
    readonly longitude: number;
    /** In metres. */
    readonly accuracy: number | null;
  };
  readonly timestamp: number;
}

export interface FixOptions {
  readonly isHighAccuracy: boolean;
  /** Android may ask the user by itself to switch location on. */
  readonly showsOwnDialog: boolean;
  /** Asks the system although it says that location is off. */
  readonly triesWhenOff: boolean;
  readonly timeoutMs: number;
  /** How old a fix may be that the system still holds. */
  readonly maximumAgeMs: number;
}

export interface SwitchOnTexts {
  readonly message: string;
  readonly accept: string;
  readonly refuse: string;
}

export interface PositionWatch {
  /** From here on it tells nothing more. */
  cancel(): void;
}

export interface DevicePosition {
  /** One fix; rejects with a `PositionFailure`. */
  fix(options: FixOptions): Promise<Position>;
  /** Tells each new position; nothing while the device doesn't know it or the app may not. */
  watch(onMove: (position: Position) => void): PositionWatch;
  /** The system's own switch, whatever this app is allowed. */
  isSwitchedOn(): Promise<boolean>;
  /** Android's dialog. Closing it in any other way than by `accept` is a refusal. */
  askToSwitchOn(texts: SwitchOnTexts): Promise<'on' | 'off' | 'refused'>;
}

import type { OrUnavailable } from '../recorder';

export const INSTALL_MODE = { NEXT_RESTART: 'nextRestart', IMMEDIATE: 'immediate' } as const;
export type InstallMode = (typeof INSTALL_MODE)[keyof typeof INSTALL_MODE];

export type SyncStatus = 'downloading' | 'installing' | 'installed' | 'ignored' | 'unknownError';

export interface SyncOptions {
  readonly installMode: InstallMode;
  /** For scripts that failed to start, where the service can offer them again. */
  readonly rollbackRetryOptions: {
    readonly delayInHours: number;
    readonly maxRetryAttempts: number;
  };
  /** Waited for before the running scripts are ended. */
  readonly beforeRestart: () => Promise<unknown>;
}

/** New scripts without a new app from the store. */
export interface UpdateService {
  /** Keeps the service from going back to the old scripts. */
  notifyReady(): void;
  /** Null when the newest scripts run. */
  check(): Promise<OrUnavailable<{ readonly isMandatory: boolean } | null>>;
  /** Downloads and installs what `check` has found. */
  sync(
    options: SyncOptions,
    onStatus: (status: SyncStatus) => void,
    onProgress: (received: number, total: number) => void,
  ): Promise<OrUnavailable>;
}

import { record } from './recorder';

export const INSTALL_MODE = { NEXT_RESTART: 'nextRestart', IMMEDIATE: 'immediate' } as const;
export type InstallMode = (typeof INSTALL_MODE)[keyof typeof INSTALL_MODE];

export type SyncStatus = 'downloading' | 'installing' | 'installed' | 'ignored' | 'unknownError';

export interface SyncOptions {
  readonly installMode: InstallMode;
  readonly mandatoryInstallMode: InstallMode;
  readonly rollbackRetryOptions: {
    readonly delayInHours: number;
    readonly maxRetryAttempts: number;
  };
}

export interface UpdateService {
  /** Without this word from the new scripts, the service goes back to the old ones. */
  notifyReady(): void;
  getDeploymentKey(): Promise<string>;
  check(deploymentKey: string): Promise<{ readonly isMandatory?: boolean } | null>;
  sync(
    options: SyncOptions,
    onStatus: (status: SyncStatus) => void,
    onProgress: (receivedBytes: number, totalBytes: number) => void,
  ): Promise<void>;
}

/** New scripts without a new app from the store. The service is attached here; until then none come. */
export const updates: UpdateService = {
  notifyReady: () => record('updates', 'notifyReady'),
  getDeploymentKey: async () => '',
  async check(deploymentKey) {
    record('updates', 'check', deploymentKey);
    return null;
  },
  async sync(options) {
    record('updates', 'sync', options);
  },
};

import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  type Manifest,
  reloadAsync,
} from 'expo-updates';
import { UNAVAILABLE } from '../recorder';
import { INSTALL_MODE, type UpdateService } from './types';

/** A manifest carries the `extra` of `app.config.ts` as it was when the update was published. */
const isMandatory = (manifest: Manifest | undefined) =>
  manifest !== undefined &&
  'extra' in manifest &&
  manifest.extra?.expoClient?.extra?.mandatory === true;

/** Whether there is something else to run now: newer scripts, or the app's own again. */
async function download(onProgress: (received: number, total: number) => void) {
  const progress = addUpdatesStateChangeListener(({ context }) => {
    if (context.isDownloading) onProgress(context.downloadProgress, 1);
  });
  try {
    const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
    return isNew || isRollBackToEmbedded;
  } finally {
    progress.remove();
  }
}

export const updates: UpdateService = {
  // The package sees the first screen appear, and takes that for the word.
  notifyReady() {},

  async check() {
    if (!isEnabled) return UNAVAILABLE;
    const { isAvailable, isRollBackToEmbedded, manifest } = await checkForUpdateAsync();
    return isAvailable || isRollBackToEmbedded ? { isMandatory: isMandatory(manifest) } : null;
  },

  // The package has no `rollbackRetryOptions`: scripts that failed to start must be published anew.
  async sync({ installMode, beforeRestart }, onStatus, onProgress) {
    if (!isEnabled) return UNAVAILABLE;
    try {
      onStatus('downloading');
      if (!(await download(onProgress))) {
        onStatus('ignored');
      } else if (installMode === INSTALL_MODE.NEXT_RESTART) {
        onStatus('installed');
      } else {
        onStatus('installing');
        await beforeRestart();
        await reloadAsync();
      }
      return undefined;
    } catch (failure) {
      onStatus('unknownError');
      throw failure;
    }
  },
};

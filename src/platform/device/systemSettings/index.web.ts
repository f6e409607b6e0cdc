import { buildKeys, isLocalRun } from '../../build/buildKeys';
import { playAppState } from '../appState';
import { changePlayedDevice, type DeviceChange } from '../standIn/playedDevice';
import { showSystemDialog } from '../standIn/systemDialog';
import type { SystemSettings } from './types';

const BACK = 'Back to the app';

async function playPage(title: string, message: string, button: string, change: DeviceChange) {
  playAppState('background');
  const pressed = await showSystemDialog({ title, message, buttons: [BACK, button] });
  if (pressed === button) await changePlayedDevice(change);
  playAppState('active');
}

/** As on a phone, the caller doesn't wait for the user to come back. */
async function open(...page: Parameters<typeof playPage>) {
  if (!isLocalRun) throw new Error('A page can’t open the settings of its browser.');
  void playPage(...page);
}

export const systemSettings: SystemSettings = {
  // The phone apps in a browser play a phone of today.
  version: buildKeys.PLATFORM_WORD === 'ios' ? 18 : 35,
  openAppPage: () =>
    open(`Settings › ${buildKeys.APP_NAME}`, 'What this app may use.', 'Allow location', 'allow'),
  openLocationPage: () =>
    open('Settings › Location', 'Holds for all apps.', 'Use location', 'switchOn'),
};

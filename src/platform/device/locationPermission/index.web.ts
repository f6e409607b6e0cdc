import { buildKeys } from '../../build/buildKeys';
import { changePlayedDevice, playedDevice } from '../standIn/playedDevice';
import { showSystemDialog } from '../standIn/systemDialog';
import type { LocationPermission, PermissionStatus } from './types';

const STATUS: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

const ALLOW = 'Allow';
const REFUSE = 'Don’t allow';

/** Safari 15 can't tell, and has to be asked. */
async function readBrowser() {
  const status = await navigator.permissions?.query({ name: 'geolocation' });
  return STATUS[status?.state ?? 'prompt'];
}

const read = async () => (await playedDevice())?.access ?? readBrowser();

/** A browser asks when the position is first read. */
const askBrowser = () =>
  new Promise<PermissionStatus>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'blocked' : 'granted'),
    );
  });

async function ask() {
  const played = await playedDevice();
  if (!played) return askBrowser();
  if (played.access !== 'denied') return played.access;
  const pressed = await showSystemDialog({
    message: `Allow ${buildKeys.APP_NAME} to use this device’s location?`,
    buttons: [REFUSE, ALLOW],
  });
  if (pressed) await changePlayedDevice(pressed === ALLOW ? 'allow' : 'refuse');
  return read();
}

export const locationPermission: LocationPermission = { read, ask };

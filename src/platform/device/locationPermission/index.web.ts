/*
 * Tells and asks for location access in a browser. A played device, if there is one, decides, and
 * its question is a drawn system dialog; otherwise the browser's own permission counts. Reading
 * never brings up a question.
 */
import { buildKeys } from '../../build/buildKeys';
import { changePlayedDevice, playedDevice } from '../standIn/playedDevice';
import { showSystemDialog } from '../standIn/systemDialog';
import type { LocationPermission, PermissionStatus } from './types';

/**
 * `prompt` leaves the question open, so it becomes `denied`, which may be asked again; a browser's
 * own `denied` becomes `blocked`.
 */
const STATUS: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

const ALLOW = 'Allow';
const REFUSE = 'Don’t allow';

/** Safari 15 can't tell, and newer ones may go on saying "prompt" once it is allowed. */
let isAllowed = false;

async function readBrowser() {
  // Without `permissions` the state counts as `prompt`, and `isAllowed` settles it.
  const status = await navigator.permissions?.query({ name: 'geolocation' });
  const state = status?.state ?? 'prompt';
  return state === 'prompt' && isAllowed ? 'granted' : STATUS[state];
}

const read = async () => (await playedDevice())?.access ?? readBrowser();

/** A browser asks when the position is first read. */
async function askBrowser() {
  // Failing to find a position, as after a timeout, still counts as `granted`, since only
  // `PERMISSION_DENIED` speaks of access. The promise never rejects.
  const answer = await new Promise<PermissionStatus>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'blocked' : 'granted'),
    );
  });
  isAllowed = answer === 'granted';
  return answer;
}

async function ask() {
  const played = await playedDevice();
  if (!played) return askBrowser();
  // Only an open question brings up the dialog; `granted` and `blocked` are answered at once.
  if (played.access !== 'denied') return played.access;
  const pressed = await showSystemDialog({
    message: `Allow ${buildKeys.APP_NAME} to use this device’s location?`,
    buttons: [REFUSE, ALLOW],
  });
  // Without a pressed button the played device stays as it was.
  if (pressed) await changePlayedDevice(pressed === ALLOW ? 'allow' : 'refuse');
  return read();
}

export const locationPermission: LocationPermission = { read, ask };

/*
 * Loads Google's script on the first initialize and talks to the client that the script leaves on
 * the global object. The three methods share one pending promise, so a prompt made during loading
 * waits, and follows the initialize that came before it. Without an earlier initialize, prompt and
 * cancel are recorded and do nothing more.
 */
import { settings } from '../build/settings';
import { loadScript } from '../page/loadScript';
import { record } from './recorder';

export interface OneTapAnswer {
  readonly credential?: string;
}

interface OneTapClient {
  initialize(options: Readonly<Record<string, unknown>>): void;
  prompt(onNotification: (notification: unknown) => void): void;
  cancel(): void;
}

let arrival: Promise<OneTapClient | undefined> | undefined;

async function fetchClient() {
  await loadScript(settings.links.oneTapScript).catch(() => {
    // Forgets the failed attempt, so that the next initialize loads the script again.
    arrival = undefined;
  });
  const { google } = globalThis as { google?: { accounts?: { id?: OneTapClient } } };
  return google?.accounts?.id;
}

/** Google's prompt on the site. Its script loads first; without it nothing happens. */
export const oneTap = {
  async initialize(options: Readonly<Record<string, unknown>>) {
    record('oneTap', 'initialize', options);
    arrival ??= fetchClient();
    (await arrival)?.initialize(options);
  },
  async prompt(onNotification: (notification: unknown) => void) {
    record('oneTap', 'prompt');
    (await arrival)?.prompt(onNotification);
  },
  async cancel() {
    record('oneTap', 'cancel');
    (await arrival)?.cancel();
  },
};

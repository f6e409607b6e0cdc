import { record } from './recorder';

export interface OneTapAnswer {
  readonly credential?: string;
}

/** The sign-in client that the web page loads. */
interface OneTapClient {
  initialize(options: Readonly<Record<string, unknown>>): void;
  prompt(onNotification: (notification: unknown) => void): void;
  cancel(): void;
}

function client(): OneTapClient | undefined {
  const { google } = globalThis as { google?: { accounts?: { id?: OneTapClient } } };
  return google?.accounts?.id;
}

export const oneTap = {
  initialize(options: Readonly<Record<string, unknown>>) {
    record('oneTap', 'initialize', options);
    client()?.initialize(options);
  },
  prompt(onNotification: (notification: unknown) => void) {
    record('oneTap', 'prompt');
    client()?.prompt(onNotification);
  },
  cancel() {
    record('oneTap', 'cancel');
    client()?.cancel();
  },
};

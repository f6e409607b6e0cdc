import { type OrUnavailable, record } from './recorder';

export interface OneTapAnswer {
  readonly credential?: string;
}

/** The sign-in client that a deployment's page may load. */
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
  initialize: (options: Readonly<Record<string, unknown>>): OrUnavailable =>
    client() ? void client()?.initialize(options) : record('oneTap', 'initialize', options),
  prompt: (onNotification: (notification: unknown) => void): OrUnavailable =>
    client() ? void client()?.prompt(onNotification) : record('oneTap', 'prompt'),
  cancel: (): OrUnavailable => (client() ? void client()?.cancel() : record('oneTap', 'cancel')),
};

/** A push message as a phone's messaging service delivers it. */
export interface PushMessage {
  readonly id: string;
  readonly notification?: { readonly title?: string; readonly body?: string };
  readonly data?: Readonly<Record<string, string>>;
  /** The one device it is for; every device without it. */
  readonly token?: string;
}

type Listener = (message: PushMessage) => void;

/** Stands in for the messaging service between the back end and the devices. */
export function createPushes() {
  const sent: PushMessage[] = [];
  const listeners = new Set<Listener>();

  const isFor = (token: string | undefined) => (message: PushMessage) =>
    message.token === undefined || token === undefined || message.token === token;

  return {
    send(message: Omit<PushMessage, 'id'>): PushMessage {
      const numbered = { ...message, id: String(sent.length + 1) };
      sent.push(numbered);
      for (const listener of listeners) listener(numbered);
      return numbered;
    },

    /** What a device has missed since the message `after`. */
    since: (after = 0, token?: string) => sent.slice(after).filter(isFor(token)),

    listen(listener: Listener, token?: string) {
      const heard: Listener = (message) => isFor(token)(message) && listener(message);
      listeners.add(heard);
      return () => listeners.delete(heard);
    },
  };
}

export type Pushes = ReturnType<typeof createPushes>;

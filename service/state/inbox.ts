/** `path` is where a mail's link leads, in the phone app as on the site. */
export interface Mail {
  readonly kind: 'mail';
  readonly to: string;
  readonly subject: string;
  readonly text: string;
  readonly path?: string;
}

/** A text message, or what a phone call reads out. */
export interface PhoneMessage {
  readonly kind: 'sms' | 'call';
  readonly to: string;
  readonly text: string;
  readonly code: string;
}

export type InboxMessage = (Mail | PhoneMessage) & { readonly id: number; readonly sentAt: number };

/** Stands in for everybody's mailbox and phone: all that the back end has sent them. */
export function createInbox(now: () => number) {
  const listeners = new Set<(message: InboxMessage) => void>();
  let messages: readonly InboxMessage[] = [];

  function deliver(content: Mail | PhoneMessage) {
    const message = { ...content, id: messages.length + 1, sentAt: now() };
    messages = [message, ...messages];
    for (const listener of listeners) listener(message);
  }

  return {
    /** The newest first. */
    all: () => messages,
    mail: (mail: Omit<Mail, 'kind'>) => deliver({ kind: 'mail', ...mail }),
    phone: (message: PhoneMessage) => deliver(message),
    listen(listener: (message: InboxMessage) => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export type Inbox = ReturnType<typeof createInbox>;

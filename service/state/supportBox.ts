/** What somebody has written to the people behind the app. */
export interface Letter {
  readonly kind: 'feedback' | 'ticket' | 'chat';
  /** An e-mail address or a name; empty when nobody has signed in. */
  readonly from: string;
  readonly text: string;
  /** What came with it, line by line. */
  readonly details: readonly string[];
  /** The data address of a picture. */
  readonly picture?: string;
}

type ReceivedLetter = Letter & { readonly id: number; readonly sentAt: number };

/** Where feedback, tickets and chats arrive. */
export function createSupportBox(now: () => number) {
  let letters: readonly ReceivedLetter[] = [];
  return {
    /** The newest first. */
    all: () => letters,
    put(letter: Letter) {
      letters = [{ ...letter, id: letters.length + 1, sentAt: now() }, ...letters];
    },
  };
}

import { randomUUID } from 'node:crypto';

export const newToken = () => randomUUID().replaceAll('-', '');

/** Why a token holds no longer. */
export type Lapse = 'used' | 'old' | 'unknown';

interface Rules {
  readonly lifetimeMs: number;
  readonly refuse: (lapse: Lapse) => Error;
}

/** Tokens that each stand for something once, for a while. */
export function createOneTimeTokens<Meaning>(now: () => number, { lifetimeMs, refuse }: Rules) {
  const issued = new Map<string, { meaning: Meaning; until: number; isUsed: boolean }>();

  return {
    issue(meaning: Meaning) {
      const token = newToken();
      issued.set(token, { meaning, until: now() + lifetimeMs, isUsed: false });
      return token;
    },

    /** What the token stands for; with that it is used up. */
    take(token: string): Meaning {
      const held = issued.get(token);
      if (!held) throw refuse('unknown');
      if (held.isUsed) throw refuse('used');
      if (held.until <= now()) throw refuse('old');
      held.isUsed = true;
      return held.meaning;
    },
  };
}

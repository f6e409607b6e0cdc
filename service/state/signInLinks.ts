import { badRequest } from '../answers.ts';
import { newToken } from './oneTimeTokens.ts';

interface Link {
  readonly email: string;
  readonly until: number;
  /** The sessions that opened it and that waited for this; each may lose its answer and ask again. */
  openedBy?: number;
  waitedBy?: number;
}

/** The links by which people sign in. Each signs in who opens it, and the device that waits for it. */
export function createSignInLinks(now: () => number) {
  const links = new Map<string, Link>();

  function valid(token: string) {
    const link = links.get(token);
    if (!link) throw badRequest('This link is not valid.');
    if (link.until <= now()) throw badRequest('This link has expired. Please ask for a new one.');
    return link;
  }

  function claim(link: Link, as: 'openedBy' | 'waitedBy', session: number) {
    link[as] ??= session;
    if (link[as] !== session) throw badRequest('This link has been used already.');
    return link.email;
  }

  return {
    issue(email: string, lifetimeMs: number) {
      const token = newToken();
      links.set(token, { email, until: now() + lifetimeMs });
      return token;
    },

    /** Whose address the link proves. */
    open: (token: string, session: number) => claim(valid(token), 'openedBy', session),

    /** The same for the device that waits; refused until somebody has opened the link. */
    wait(token: string, session: number) {
      const link = valid(token);
      if (link.openedBy === undefined) throw badRequest('The link has not been opened yet.');
      return claim(link, 'waitedBy', session);
    },
  };
}

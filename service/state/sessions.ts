import { randomUUID } from 'node:crypto';
import type { TokenAnswer } from '#/K3VBaseModule/Session/SessionModels';
import { CODE, Refusal } from '../answers.ts';
import type { Settings } from '../settings.ts';

const ACCESS_SECONDS = 60 * 60;
const REFRESH_SECONDS = 30 * 24 * 60 * 60;

interface Caller {
  /** Counts sign-ins, so that signing out on one device leaves the others alone. */
  readonly session: number;
  /** Nobody for a device that isn't signed in. */
  readonly customerId: number | null;
}

interface Held extends Caller {
  readonly expires: number;
}

const tokenOf = (authorization = '') => authorization.replace(/^Bearer\s+/i, '').trim();

/** The tokens in use; they expire by the clock that is given. */
export function createSessions(now: () => number, settings: Settings) {
  const accessTokens = new Map<string, Held>();
  const refreshTokens = new Map<string, Held>();

  let sessions = 0;

  const issue = (tokens: Map<string, Held>, caller: Caller, seconds: number) => {
    const token = randomUUID().replaceAll('-', '');
    tokens.set(token, { ...caller, expires: now() + seconds * 1000 });
    return token;
  };

  const find = (tokens: Map<string, Held>, token: string) => {
    const held = tokens.get(token);
    return held && held.expires > now() ? held : undefined;
  };

  const tokenRefused = () =>
    settings.habits().refuses_tokens_by_code
      ? new Refusal(401, CODE.TOKEN_EXPIRED, 'The access token has expired.')
      : new Refusal(401, undefined, 'Access is denied due to invalid access token');

  function held(authorization: string | undefined): Caller {
    const token = tokenOf(authorization);
    if (!token) {
      throw new Refusal(401, CODE.PARAMETER_MISSING, 'The authorization header is required.');
    }
    const caller = find(accessTokens, token);
    if (!caller) throw tokenRefused();
    return caller;
  }

  const issueAccess = (caller: Caller) =>
    issue(accessTokens, caller, settings.habits().ends_tokens_after);

  /** No refresh token: with one, the app would take the device for a signed-in user. */
  const openPublic = () =>
    ({
      token_type: 'Bearer',
      access_token: issueAccess({ session: ++sessions, customerId: null }),
      access_expires_in: ACCESS_SECONDS,
    }) satisfies TokenAnswer;

  const tokensFor = ({ session, customerId }: Caller) =>
    ({
      token_type: 'Bearer',
      access_token: issueAccess({ session, customerId }),
      access_expires_in: ACCESS_SECONDS,
      refresh_token: issue(refreshTokens, { session, customerId }, REFRESH_SECONDS),
      refresh_expires_in: REFRESH_SECONDS,
    }) satisfies TokenAnswer;

  return {
    openPublic,

    openFor: (customerId: number) => tokensFor({ session: ++sessions, customerId }),

    /** New tokens for a refresh token, which is used up. */
    renew(refreshToken: string): TokenAnswer {
      const held = find(refreshTokens, refreshToken);
      refreshTokens.delete(refreshToken);
      if (!held) throw new Refusal(401, CODE.UNKNOWN_CLIENT, 'Please sign in again.');
      return tokensFor(held);
    },

    /** Who calls: a customer, or null for a device that isn't signed in. */
    callerOf: (authorization: string | undefined) => held(authorization).customerId,
    /** Tells one sign-in, or one device, from another. */
    sessionOf: (authorization: string | undefined) => held(authorization).session,

    end(authorization: string | undefined) {
      const ended = accessTokens.get(tokenOf(authorization))?.session;
      for (const tokens of [accessTokens, refreshTokens]) {
        for (const [token, { session }] of tokens) if (session === ended) tokens.delete(token);
      }
    },

    /** Every access token is refused from now on, as if its time had come. */
    expireAccess() {
      accessTokens.clear();
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;

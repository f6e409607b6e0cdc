import type { Context, Hono } from 'hono';
import type { People } from './people.ts';
import type { Pushes } from './pushes.ts';
import type { Sessions } from './sessions.ts';

/** What the endpoints of one running service share. */
export interface BackEnd {
  /** Milliseconds since 1970. */
  readonly now: () => number;
  readonly sessions: Sessions;
  /** Every endpoint that needs a session asks it who is calling. */
  readonly people: People;
  readonly pushes: Pushes;
}

/** `host` is the name that was called: "api.yumvia.test" for "https://api.yumvia.test/…". */
export interface ApiEnvironment {
  readonly Bindings: { readonly host: string };
}

export type Api = Hono<ApiEnvironment>;
export type Call = Context<ApiEnvironment>;

import { createHash } from 'node:crypto';
import { fieldsIn } from './input.ts';

const MOST_KEPT = 500;
const TOKENS = /token|authorization|cookie|secret|captcha/i;
/** Short enough to be found from a digest, so nothing of them is kept. */
const GUESSABLE = /password|cvv|card_?(number|code)|^(otp|pin)$/i;

export interface LoggedRequest {
  readonly method: string;
  readonly host: string;
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  readonly headers: Readonly<Record<string, string>>;
  readonly body: unknown;
  /** Missing while it is being answered, and when it never was. */
  status?: number;
}

/** A token as the log shows it: of no use to anybody, yet two can be told apart. */
export const masked = (token: unknown) =>
  `***${createHash('sha256').update(JSON.stringify(token)).digest('hex').slice(0, 6)}`;

function mask(name: string, value: unknown) {
  if (value === null || value === '') return value;
  if (GUESSABLE.test(name)) return '***';
  return TOKENS.test(name) ? masked(value) : value;
}

const withoutSecrets = <Fields extends object>(fields: Fields): Fields =>
  JSON.parse(JSON.stringify(fields, mask));

/** Nobody can tell where the secrets are in a body that has no fields. */
async function loggedBody(request: Request) {
  const body = await request.clone().text();
  if (!body) return undefined;
  const fields = fieldsIn(body, request.headers.get('content-type'));
  return fields ? withoutSecrets(fields) : `(${body.length} characters)`;
}

/** What was asked of the service lately, for tests and for a look while developing. */
export function createRequestLog() {
  const requests: LoggedRequest[] = [];

  return {
    async note(request: Request, host: string): Promise<LoggedRequest> {
      const { pathname, searchParams } = new URL(request.url);
      const hasBody = !['GET', 'HEAD'].includes(request.method);
      const logged: LoggedRequest = {
        method: request.method,
        host,
        path: pathname.slice(host.length + 1) || '/',
        query: withoutSecrets(Object.fromEntries(searchParams)),
        headers: withoutSecrets(Object.fromEntries(request.headers)),
        body: hasBody ? await loggedBody(request) : undefined,
      };
      requests.push(logged);
      if (requests.length > MOST_KEPT) requests.shift();
      return logged;
    },

    /** Those whose path contains the text, the oldest first. */
    list: (path = ''): readonly LoggedRequest[] =>
      requests.filter((request) => request.path.includes(path)),

    forget() {
      requests.length = 0;
    },
  };
}

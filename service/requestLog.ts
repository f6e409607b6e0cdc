const MOST_KEPT = 500;
const SECRETS = ['password', 'confirm_password', 'card_number', 'cvv'];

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

function readable(text: string): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text, (key, value) => (SECRETS.includes(key) ? '***' : value));
  } catch {
    return text;
  }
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
        query: Object.fromEntries(searchParams),
        headers: Object.fromEntries(request.headers),
        body: hasBody ? readable(await request.clone().text()) : undefined,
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

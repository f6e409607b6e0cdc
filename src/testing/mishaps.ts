import { answerUnder, type Fault } from '../../service/faults';
import type { App } from './startApp';

/** What can happen to one request: a fault, or the end of the app while it waits for the answer. */
const MISHAPS = {
  'is slow': { delayMs: 12_000 },
  fails: { mode: 'error' },
  'is answered with rubbish': { mode: 'garbled' },
  'never arrives': { mode: 'away' },
  'is done, but its answer is lost': { mode: 'lost' },
  'outlives the app': 'end',
} as const satisfies Record<string, Fault | 'end'>;

export type Mishap = keyof typeof MISHAPS;

export const MISHAP_NAMES = Object.keys(MISHAPS) as readonly Mishap[];

const API = '/api.yumvia.test';

/** As "PUT /consumer/cart/*", the same at each run; another host than the API's is named. */
const kindOf = ({ method, url }: Pick<Request, 'method' | 'url'>) =>
  `${method} ${new URL(url).pathname.replace(API, '').replace(/[\da-f]{20,}|\d{4,}/g, '*')}`;

/** Tells which requests the app sends from now on. */
export function noteKinds(app: App): ReadonlySet<string> {
  const kinds = new Set<string>();
  const { fetch } = app.service;
  app.service.fetch = (request: Request) => {
    kinds.add(kindOf(request));
    return fetch(request);
  };
  return kinds;
}

/** The next request of this kind comes to grief, and no other. Tells how far that has come. */
export function befall(app: App, kind: string, mishap: Mishap) {
  const fate = { isMet: false, hasEnded: false };
  const { fetch } = app.service;
  const how = MISHAPS[mishap];
  app.service.fetch = async (request: Request) => {
    if (fate.isMet || kindOf(request) !== kind) return fetch(request);
    fate.isMet = true;
    if (how !== 'end') {
      const answer = await answerUnder(how, () => fetch(request), request.signal);
      if (answer) return answer;
      throw new TypeError('fetch failed');
    }
    await fetch(request);
    fate.hasEnded = true;
    return new Promise(() => {});
  };
  return fate;
}

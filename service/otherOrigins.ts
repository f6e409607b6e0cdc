import { BUILT_IN_SETTINGS } from '../src/platform/build/builtInSettings.ts';
import { isPassedOn } from '../src/platform/build/passedOn.ts';
import { SENT_HEADERS } from '../src/platform/network/sentHeaders.ts';
import { siteOf } from './data/sites.ts';

const { fileStore, links } = BUILT_IN_SETTINGS;
const FILE_HOSTS = [...Object.values(fileStore), links.staticHost].map((url) => new URL(url).host);

/** Any page may send it to any host. */
const FREE = 'accept';
const SENT = SENT_HEADERS.map((name) => name.toLowerCase());
const METHODS = 'GET, HEAD, POST, PUT, PATCH, DELETE';

const refuse = (message: string) => new Response(message, { status: 403 });

/** What keeps an app from asking this in production, where a site's host passes on only what it knows. */
function refusalOf({ method, headers, url }: Request, host: string) {
  const path = new URL(url).pathname.replace(`/${host}`, '');
  if (siteOf(host) && !isPassedOn(path) && !headers.get('accept')?.includes('text/html'))
    return refuse(`A site's host doesn't pass on ${path}: see PASSED_ON.`);
  const names = [...headers.keys()];
  // On their way from a browser come others; within one process all are the app's.
  const hasTravelled = headers.has('host') || headers.has('user-agent');
  const unknown = hasTravelled ? [] : names.filter((name) => !SENT.includes(name));
  if (unknown.length > 0) return refuse(`SENT_HEADERS lacks ${unknown.join(', ')}.`);
  if (!FILE_HOSTS.includes(host)) return undefined;
  const own = names.filter((name) => name !== FREE && SENT.includes(name));
  const isPlain = method === 'GET' && own.length === 0;
  return isPlain
    ? undefined
    : refuse(`A host of plain files takes no ${own.join(', ') || method}.`);
}

/**
 * Holds each request to what a browser lets a page send to another origin: plain files come without
 * leave, and a service allows the app's headers.
 */
export async function acrossOrigins(
  request: Request,
  host: string,
  answer: () => Promise<Response>,
): Promise<Response> {
  const refusal = refusalOf(request, host);
  if (refusal) return refusal;
  const isQuestion = request.method === 'OPTIONS';
  const response = isQuestion ? new Response(null, { status: 204 }) : await answer();
  response.headers.set('access-control-allow-origin', '*');
  if (isQuestion) {
    response.headers.set('access-control-allow-headers', SENT.join(', '));
    response.headers.set('access-control-allow-methods', METHODS);
  }
  return response;
}

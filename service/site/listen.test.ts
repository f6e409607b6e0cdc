/*
 * Runs the service on a real port and sends it raw requests, to check which hosts and origins get
 * an answer and that an abandoned request logs no error. `start` gathers the server and its
 * request helpers in `local`, which is renewed before each test and shut down after it.
 */
import { once } from 'node:events';
import { type OutgoingHttpHeaders, request } from 'node:http';
import { createService } from '../service.ts';
import { listen } from './listen.ts';

const COUNTRY = '/api.yumvia.test/location/initial';
const UPGRADE = { connection: 'upgrade', upgrade: 'websocket' };

let local: Awaited<ReturnType<typeof start>>;

async function start() {
  const service = createService();
  // Port 0 takes any free port. The handler's 204 tells an accepted upgrade from a refused one,
  // whose socket closes without a response.
  const { server, port } = await listen(service, 0, (_request, socket) =>
    socket.end('HTTP/1.1 204 No Content\r\n\r\n'),
  );
  // The empty listener matters when a request is destroyed: an 'error' event that nobody hears
  // would throw.
  const open = (path: string, headers: OutgoingHttpHeaders = {}, method = 'GET') =>
    request({ host: '127.0.0.1', port, path, headers, method, agent: false }).on('error', () => {});
  // `once` rejects if 'error' comes before 'response', which here becomes 'no answer'.
  const statusOf = (...wanted: Parameters<typeof open>) =>
    once(open(...wanted).end(), 'response').then(
      ([answer]) => answer.resume().statusCode,
      () => 'no answer',
    );
  return { service, server, open, statusOf };
}

beforeEach(async () => {
  local = await start();
});
afterEach(() => {
  local.server.close();
  local.server.closeAllConnections();
  jest.restoreAllMocks();
});

test.each([
  [{}, 200],
  [{ host: 'market-site.app.localhost:8080', origin: 'http://app.localhost:8080' }, 200],
  [{ host: '10.0.2.2:8080' }, 200],
  [{ host: 'rebound.example:8080' }, 403],
  [{ host: 'localhost.example' }, 403],
  [{ origin: 'https://stranger.example' }, 403],
  [{ origin: 'http://localhost.example' }, 403],
  [{ origin: 'null' }, 403],
  [{ ...UPGRADE, origin: 'http://app.localhost:8080' }, 204],
  [{ ...UPGRADE, origin: 'https://stranger.example' }, 'no answer'],
])('a request with %j gets %s', async (headers, status) => {
  expect(await local.statusOf(COUNTRY, headers)).toBe(status);
});

test.each([
  ['while it waits for a slow answer', 'GET', {}],
  ['in the middle of its body', 'POST', { 'content-length': 100 }],
])('a request that is abandoned %s prints nothing', async (_when, method, headers) => {
  const printed = jest.spyOn(console, 'error').mockImplementation();
  const answered = jest.spyOn(local.service.local, 'answer');
  // The long delay keeps the GET unanswered until it is destroyed; the POST announces 100 bytes
  // and sends none.
  local.service.local.setFault({ delayMs: 60_000 });

  const abandoned = local.open(COUNTRY, headers, method);
  abandoned.flushHeaders();
  await once(local.server, 'request');
  abandoned.destroy();

  // Waits until the handling has settled, since an error could be logged after the client has
  // gone.
  await expect(answered.mock.results[0]?.value).resolves.toBeDefined();
  expect(printed).not.toHaveBeenCalled();
});

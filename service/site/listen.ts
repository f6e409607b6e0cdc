import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { getRequestListener } from '@hono/node-server';
import type { Hono } from 'hono';

const HOST = '127.0.0.1';

/** "10.0.2.2" is this machine as an Android emulator calls it. */
const OWN_HOST = /^(([a-z0-9-]+\.)*localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?$/i;
const OWN_ORIGIN = /^https?:\/\/(([a-z0-9-]+\.)*localhost|127\.0\.0\.1)(:\d+)?$/i;

/** Any page in the browser can reach this port: by its own script, or by a name that it points here. */
const isOwn = ({ headers: { host = '', origin } }: IncomingMessage) =>
  OWN_HOST.test(host) && (origin === undefined || OWN_ORIGIN.test(origin));

type Upgrade = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

function tryPort(server: Server, port: number) {
  return new Promise<boolean>((resolve, reject) => {
    const refused = (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? resolve(false) : reject(error);
    server.once('error', refused);
    server.listen(port, HOST, () => {
      server.off('error', refused);
      resolve(true);
    });
  });
}

/** Serves the site at `port`, or at the next one that is free; 0 takes any. */
export async function listen(site: Hono, port: number, upgrade?: Upgrade) {
  const answer = getRequestListener(site.fetch);
  const server = createServer((request, response) => {
    if (isOwn(request)) answer(request, response);
    else response.writeHead(403).end('A local run answers only this machine and its pages.');
  });
  server.on('upgrade', (request, socket, head) => {
    if (upgrade && isOwn(request)) upgrade(request, socket, head);
    else socket.destroy();
  });

  let candidate = port;
  while (!(await tryPort(server, candidate))) candidate += 1;
  return { server, port: (server.address() as AddressInfo).port };
}

import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import type { Hono } from 'hono';

const HOST = '127.0.0.1';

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
export async function listen(site: Hono, port: number) {
  const server = createServer(getRequestListener(site.fetch));
  let candidate = port;
  while (!(await tryPort(server, candidate))) candidate += 1;
  return { server, port: (server.address() as AddressInfo).port };
}

/*
 * Two ways to serve a web app with the same methods: from a folder that holds a finished build, or
 * by passing each request on to a running bundler. Both give the page as text and answer requests
 * for files. Only the second takes upgrades, for which it joins the browser's socket to one of its
 * own.
 */
import { readFile } from 'node:fs/promises';
import { connect } from 'node:net';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { WebApp } from './site.ts';

/** A finished web build in a folder. */
export function builtApp(folder: string): WebApp {
  const files = new Hono().use(
    serveStatic({
      root: folder,
      precompressed: true,
      // Their names change with their content.
      onFound: (path, context) => {
        // A file that keeps its name between builds must stay out of these folders, or browsers
        // could show the old one for a year.
        if (/\/(_expo\/static|assets|fonts)\//.test(path)) {
          context.header('Cache-Control', 'public, max-age=31536000, immutable');
        }
      },
    }),
  );
  return {
    page: () => readFile(join(folder, 'index.html'), 'utf8'),
    file: async (request) => files.fetch(request),
  };
}

/** A script that shows in the page why there is no app. */
function complaint(answer: string) {
  // The quoted literal keeps quotes and line breaks in the message from ending the script's
  // string. The new response has status 200, as browsers run no script that comes with a 500.
  const text = JSON.stringify(stripVTControlCharacters(JSON.parse(answer).message));
  const script = `document.body.innerText = ${text}; console.error(${text});`;
  return new Response(script, { headers: { 'content-type': 'text/javascript' } });
}

/** The bundler's development server at `address`. */
export function developedApp(address: string): WebApp {
  const ask = (path: string, request?: Request) => {
    const headers = new Headers(request?.headers);
    headers.set('host', new URL(address).host);
    // It refuses strangers, and what it compresses arrives here unpacked.
    headers.delete('origin');
    headers.set('accept-encoding', 'identity');
    // Fetch demands `duplex` for a streamed body.
    const body = request?.body ? { body: request.body, duplex: 'half' as const } : {};
    return fetch(`${address}${path}`, { method: request?.method, headers, ...body });
  };
  return {
    page: async () => (await ask('/')).text(),
    file: async (request) => {
      const { pathname, search } = new URL(request.url);
      const answer = await ask(pathname + search, request);
      const isEntry = pathname === '/index.ts.bundle';
      return isEntry && answer.status === 500 ? complaint(await answer.text()) : answer;
    },
    upgrade(request, socket, head) {
      const { hostname, port, host } = new URL(address);
      const headers = { ...request.headers, host, origin: address };
      const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
      const bundler = connect(Number(port), hostname, () => {
        // Repeats the browser's handshake by hand. The bytes in `head` were read along with it, so
        // they must go out before the piping starts.
        bundler.write(`GET ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
        bundler.write(head);
        bundler.pipe(socket).pipe(bundler);
      });
      // An error on one side ends the other too; without a listener it would be thrown.
      bundler.on('error', () => socket.destroy());
      socket.on('error', () => bundler.destroy());
    },
  };
}

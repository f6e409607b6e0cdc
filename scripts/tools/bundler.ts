/*
 * Starts Expo's development server on a free port and asks for its status until it answers. What
 * the server prints is kept for the error thrown if it exits first; text that mentions an error or
 * failure is also shown at once.
 */
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { begin, tool, WEB_ENV } from './command.ts';

function freePort() {
  return new Promise<number>((resolve) => {
    // Port 0 lets the system choose; the probe closes before the number is handed on, so the
    // bundler can bind it.
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const address = probe.address();
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : 0));
    });
  });
}

/** Starts the bundler's development server, and answers its address; it ends with this process. */
export async function startBundler() {
  const port = await freePort();
  const child = begin(tool('expo'), ['start', '--port', String(port), '--localhost'], WEB_ENV);
  const said: string[] = [];
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text: string) => {
      said.push(text);
      if (/error|fail/i.test(text)) process.stderr.write(text);
    });
  }

  const address = `http://127.0.0.1:${port}`;
  const isReady = () =>
    fetch(`${address}/status`).then(
      (answer) => answer.ok,
      () => false,
    );
  while (!(await isReady())) {
    if (child.exitCode !== null) throw new Error(`The bundler ended.\n${said.join('')}`);
    await setTimeout(100);
  }
  return address;
}

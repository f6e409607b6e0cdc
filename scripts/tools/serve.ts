import { serveLocally } from '../../service/main.ts';
import { checkEnvironment } from '../../service/site/apps.ts';
import type { WebApp } from '../../service/site/site.ts';

/** Serves until Ctrl-C, and says where. */
export async function serve(webApp: WebApp, wanted: number) {
  const { port } = await serveLocally(webApp, wanted);
  if (wanted !== 0 && port !== wanted) console.log(`Port ${wanted} is taken; using ${port}.`);
  console.log(`\n  Open  http://app.localhost:${port}\n\n  Ctrl-C ends it.`);
}

/** Settings may come from a file of this machine; a wrong one stops the start here, not in the browser. */
export function readEnvironment() {
  try {
    process.loadEnvFile('.env');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
  }
  checkEnvironment();
}

/** A wrong setting or a broken build is told in its own words, without the stack. */
export async function main(work: () => Promise<void>) {
  const end = () => process.exit(0);
  process.on('SIGINT', end).on('SIGTERM', end);
  try {
    await work();
  } catch (error) {
    console.error(`\n${error instanceof Error ? error.message : error}`);
    process.exit(1);
  }
}

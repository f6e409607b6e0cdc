/*
 * Serves the web app on the chosen port, after building it if the sources differ from those of the
 * last build.
 */
import { builtApp } from '../service/site/webApps.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { readOptions } from './tools/options.ts';
import { main, readEnvironment, serve } from './tools/serve.ts';

await main(async () => {
  const { port, out } = readOptions();
  readEnvironment();
  const folder = await buildWeb(out, () => console.log('Building the web app …'));
  await serve(builtApp(folder), port);
});

import { developedApp } from '../service/site/webApps.ts';
import { startBundler } from './tools/bundler.ts';
import { readOptions } from './tools/options.ts';
import { main, readEnvironment, serve } from './tools/serve.ts';

await main(async () => {
  const { port } = readOptions();
  readEnvironment();
  await serve(developedApp(await startBundler()), port);
});

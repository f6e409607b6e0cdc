import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { siteKeysOf } from '../src/platform/build/pageKeys.ts';
import { warnOfTestHosts } from '../src/platform/build/testHosts.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { makeSite } from './tools/makeSite.ts';
import { main } from './tools/serve.ts';

/** The site for a static host, with the keys of `.env`; the environment goes before the file. */
await main(async () => {
  const { OUT = 'dist' } = process.env;
  const file = existsSync('.env') ? parseEnv(readFileSync('.env', 'utf8')) : {};
  const keys = siteKeysOf({ ...file, ...process.env });
  warnOfTestHosts(keys.SETTINGS);
  const built = await buildWeb(OUT, () => console.log('Building the web app …'));
  await makeSite(built, `${built}-site`, keys);
  console.log(`The site is in ${OUT}-site/.`);
  if (keys.APP_TYPE === 'CUSTOMER')
    console.log(
      'Its host can save new visitors a wait by writing the site’s configuration into the page: see docs/hosting.md.',
    );
});

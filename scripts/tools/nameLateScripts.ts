import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import { OPENINGS } from './openings.ts';
import { scriptsOfOpenings } from './packScripts.ts';

/**
 * Runs in the page. The first scripts come first: the others follow once only the last of those is
 * left to run, and arrive while the app starts.
 */
const askFor = (openings: string) => `<script>{
  const { APP_TYPE, PLATFORM_WORD, ROOT } = JSON.parse(document.getElementById('build-keys').textContent);
  const layout = matchMedia('(min-width: 728px) and (orientation: landscape)').matches ? 'wide' : 'narrow';
  const start = document.getElementById('early-screen') ? 'early' : 'blank';
  const path = location.pathname.replace(/(.)\\/$/, '$1');
  const opening = [APP_TYPE, PLATFORM_WORD, layout, start, path].join(' ');
  const names = ${openings}.flatMap(([at, names]) => (at.test(opening) ? names : []));
  if (ROOT === 'app')
    document.querySelector('script[src*="/packages-"]').addEventListener('load', () => {
      for (const name of new Set(names)) {
        const href = '/_expo/static/js/web/' + name + '.js';
        const link = document.createElement('link');
        document.head.append(Object.assign(link, { rel: 'preload', as: 'script', fetchPriority: 'low', href }));
      }
    });
}</script>`;

/**
 * Which scripts an address needs besides the first ones is known beforehand, so the page asks for them:
 * the app would only once it runs.
 */
export function nameLateScripts(folder: string) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const scripts = globSync('_expo/**/*.js', { cwd: folder });
  const texts = scripts.map((name) => readFileSync(join(folder, name), 'utf8'));
  const openings = scriptsOfOpenings(texts).map((paths, index) => {
    const late = new Set(paths.filter((path) => !html.includes(path)));
    const names = [...late].map((path) => parse(path).name);
    return `[${OPENINGS[index]?.at}, ${JSON.stringify(names)}]`;
  });
  const script = askFor(`[${openings}]`);
  writeFileSync(
    page,
    html.replace('</body>', (end) => script + end),
  );
}

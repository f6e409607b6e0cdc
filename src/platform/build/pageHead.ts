import type { BuildKeys } from './buildKeyTable.ts';
import { inScript } from './pageKeys.ts';
import { readSettings } from './readSettings.ts';

// For whoever serves the app's page: what stands in it before the app has started.

/** Shown by search engines and shared links where no script runs; each page has its own texts later. */
const DESCRIPTIONS: Readonly<Record<BuildKeys['APP_TYPE'], (name: string) => string>> = {
  YUMVIA: (name) => `Find takeaways near you and order online with ${name}.`,
  FRANCHISE: (name) => `Find your nearest ${name} and order online.`,
  CUSTOMER: (name) => `See the menu of ${name} and order online.`,
};

/** As a text or an attribute may stand in a page. */
export const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

const meta = (kind: 'name' | 'property', name: string, content: string) =>
  `<meta ${kind}="${name}" content="${escaped(content)}" />`;

/** Fetches what the front page shows beside the app's code; other pages do without it. */
const preload = (files: readonly object[]) =>
  `<script>
      if (location.pathname === '/') {
        for (const file of ${inScript(files)}) {
          const link = document.createElement('link');
          document.head.append(Object.assign(link, { rel: 'preload', ...file }));
        }
      }
    </script>`;

/**
 * The front page's picture, as a local run reaches it if there is one. A takeaway's own is known to the
 * back end only, and a site may have none.
 */
export function frontPicture({ APP_TYPE, SETTINGS, LOCAL_SERVICE }: BuildKeys): string {
  const picture = APP_TYPE === 'CUSTOMER' ? '' : readSettings(SETTINGS).links.locationBanner;
  return LOCAL_SERVICE ? picture.replace('https:/', LOCAL_SERVICE) : picture;
}

/** What previews of a site's links show, and its first picture and heading on the way. */
function headOfSite(keys: BuildKeys, font: string) {
  const { APP_NAME, APP_TYPE } = keys;
  const description = DESCRIPTIONS[APP_TYPE](APP_NAME);
  const lines = [
    meta('name', 'description', description),
    meta('property', 'og:type', 'website'),
    meta('property', 'og:title', APP_NAME),
    meta('property', 'og:description', description),
  ];
  const letters = { as: 'font', type: 'font/woff2', crossOrigin: '', href: font };
  const picture = frontPicture({ ...keys, LOCAL_SERVICE: undefined });
  if (!picture) return [...lines, preload([letters])];
  const banner = { as: 'image', href: frontPicture(keys) };
  return [...lines, meta('property', 'og:image', picture), preload([letters, banner])];
}

/** What the page has in their place: an empty title, and the letters of the front page's heading. */
const OF_BUILD = /<title data-of-build><\/title>\s*<link data-of-build href="([^"]*)" \/>/;

/** The page with its app's name; a site's also has what others read of it. */
export function withHead(page: string, keys: BuildKeys): string {
  const title = `<title data-of-build>${escaped(keys.APP_NAME)}</title>`;
  return page.replace(OF_BUILD, (_, font) => {
    const lines = keys.PLATFORM_WORD === 'web' ? [title, ...headOfSite(keys, font)] : [title];
    return lines.join('\n    ');
  });
}

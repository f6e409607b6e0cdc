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

const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

const meta = (kind: 'name' | 'property', name: string, content: string) =>
  `<meta ${kind}="${name}" content="${escaped(content)}" />`;

/** Fetches the front page's picture beside the app's code; other pages don't show it. */
const preload = (picture: string) =>
  `<script>
      if (location.pathname === '/') {
        const link = document.createElement('link');
        Object.assign(link, { rel: 'preload', as: 'image', href: ${inScript(picture)} });
        document.head.append(link);
      }
    </script>`;

/** What previews of a site's links show, and its first picture on the way. */
function headOfSite({ APP_NAME, APP_TYPE, LOCAL_SERVICE, SETTINGS }: BuildKeys) {
  const description = DESCRIPTIONS[APP_TYPE](APP_NAME);
  const lines = [
    meta('name', 'description', description),
    meta('property', 'og:type', 'website'),
    meta('property', 'og:title', APP_NAME),
    meta('property', 'og:description', description),
  ];
  // A takeaway's own picture is known to the back end only, and a site may have none.
  const picture = APP_TYPE === 'CUSTOMER' ? '' : readSettings(SETTINGS).links.locationBanner;
  if (!picture) return lines;
  const near = LOCAL_SERVICE ? picture.replace('https:/', LOCAL_SERVICE) : picture;
  return [...lines, meta('property', 'og:image', picture), preload(near)];
}

/** The page with its app's name; a site's also has what others read of it. */
export function withHead(page: string, keys: BuildKeys): string {
  const title = `<title data-of-build>${escaped(keys.APP_NAME)}</title>`;
  const lines = keys.PLATFORM_WORD === 'web' ? [title, ...headOfSite(keys)] : [title];
  return page.replace('<title data-of-build></title>', () => lines.join('\n    '));
}

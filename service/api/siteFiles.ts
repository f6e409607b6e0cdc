import { json, notFound } from '../answers.ts';
import type { Api } from '../backEnd.ts';
import { siteByDigest, siteByStyleSheet, siteConfiguration, styleSheet } from '../data/sites.ts';

const text = (body: string, type = 'text/plain') =>
  new Response(body, { headers: { 'content-type': `${type}; charset=utf-8` } });

const siteNamed = (file: string) => {
  const site = siteByDigest(file.replace(/\.json$/, ''));
  if (!site) throw notFound('There is no site with this configuration.');
  return site;
};

const META_TAGS = {
  default: {
    title: 'Order online',
    description: 'Order your favourite dishes for delivery or collection.',
    keywords: 'takeaway, delivery, collection, menu',
  },
};

/** Hosts that send their visitors elsewhere. */
const MOVED: Readonly<Record<string, string>> = { 'old-tavola.test': 'tavola.test' };

/** The public file store: what the ordering sites read before they show anything. */
export function addSiteFiles(api: Api) {
  api.get('/init/config/production/franchise/categoryMetaTags.json', () => json(META_TAGS));
  api.get('/init/config/:environment/franchise/footerLinks/:file', (call) => {
    const { name } = siteNamed(call.req.param('file'));
    return json({
      links: [
        { title: `About ${name}`, url: '/about-us' },
        { title: 'Help', url: 'https://help.yumvia.test/portal/en/home' },
      ],
    });
  });
  for (const folder of ['/init/config/:environment/franchise', '/init/config/:environment']) {
    api.get(`${folder}/:file`, (call) =>
      json(siteConfiguration(siteNamed(call.req.param('file') ?? ''))),
    );
  }

  api.get('/live/:digest/css/responsive.css', (call) => {
    const site = siteByStyleSheet(call.req.param('digest'));
    if (!site) throw notFound('There is no site with this style sheet.');
    return text(styleSheet(site), 'text/css');
  });

  api.get('/domain_redirections/:file', (call) =>
    text(MOVED[call.req.param('file').replace(/\.txt$/, '')] ?? ''),
  );
  api.get('/homepage_redirections/:file', () => text(''));
}

/*
 * Answers the requests a site makes for its files: category texts, footer links, configuration,
 * style sheet and redirections. Configuration and footer files are named by a site's digest, which
 * siteNamed turns back into a site, while the style sheet has its own lookup. Configurations and
 * styles go through the settings at each request.
 */
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { FooterLinks } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { usefulLinksOf } from '../data/footer.ts';
import { CATEGORY_TEXTS } from '../data/seoTexts.ts';
import { siteByDigest, siteByStyleSheet, styleSheet } from '../data/sites.ts';
import type { Api } from '../endpoints.ts';

const text = (body: string, type = 'text/plain') =>
  new Response(body, { headers: { 'content-type': `${type}; charset=utf-8` } });

/**
 * Takes off a final .json and throws for an unknown digest, so the handlers get a real site.
 */
const siteNamed = (file: string) => {
  const site = siteByDigest(file.replace(/\.json$/, ''));
  if (!site) throw notFound('There is no site with this configuration.');
  return site;
};

/** Hosts that send their visitors elsewhere. */
const MOVED: Readonly<Record<string, string>> = { 'old-tavola.test': 'tavola.test' };

/** The public file store: what the ordering sites read before they show anything. */
export function addSiteFiles(api: Api, { settings }: BackEnd) {
  // Has to come before the patterns with :file, which fit this address too and would take
  // categoryMetaTags for a digest.
  api.get('/init/config/production/franchise/categoryMetaTags.json', () =>
    json<ServerRecord>(CATEGORY_TEXTS),
  );
  api.get('/init/config/:environment/franchise/footerLinks/:file', (call) =>
    json<FooterLinks>({ links: usefulLinksOf(siteNamed(call.req.param('file'))) }),
  );
  for (const folder of ['/init/config/:environment/franchise', '/init/config/:environment']) {
    api.get(`${folder}/:file`, (call) =>
      json<WebConfiguration>(settings.site(siteNamed(call.req.param('file') ?? ''))),
    );
  }

  api.get('/live/:digest/css/responsive.css', (call) => {
    const site = siteByStyleSheet(call.req.param('digest'));
    if (!site) throw notFound('There is no site with this style sheet.');
    return text(styleSheet(settings.style(site)), 'text/css');
  });

  // With old-tavola.test.txt the answer is tavola.test; a host outside the table gets an empty
  // text, not a 404.
  api.get('/domain_redirections/:file', (call) =>
    text(MOVED[call.req.param('file').replace(/\.txt$/, '')] ?? ''),
  );
  api.get('/homepage_redirections/:file', () => text(''));
}

import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { BuildKeys } from '../../src/platform/build/buildKeyTable.ts';
import { withHead } from '../../src/platform/build/pageHead.ts';
import { buildKeyBlock, siteDataBlock, withIcon } from '../../src/platform/build/pageKeys.ts';
import { pagePolicy } from '../../src/platform/build/pagePolicy.ts';
import { withEarlyScreen } from '../../src/Web/EarlyScreen/withEarlyScreen.ts';
import type { BackEnd } from '../backEnd.ts';
import { siteOf } from '../data/sites.ts';
import type { Settings } from '../settings.ts';
import { buildKeysOf } from './apps.ts';

/** Where the web app's page and files come from: a finished build, or the bundler. */
export interface WebApp {
  page(path: string): Promise<string>;
  file(request: Request): Promise<Response>;
  /** The bundler pushes changes to the page over sockets. */
  upgrade?(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

const START_PAGE = join(import.meta.dirname, 'start');
const PICTURES = join(import.meta.dirname, '../../public');
const SERVICE_PATH = /^\/(local|[a-z0-9.-]+\.test)(\/|$)/;
/** No page lies below these, so what is missing there is a missing file. */
const FILES_ONLY = /^\/(_expo|assets|fonts|\.well-known)\//;
/** The start page shows each app in a frame. */
const FRAMED_BY = "'self' http://localhost:* http://*.localhost:* http://127.0.0.1:*";

/** A site's page brings what its first picture depends on. */
function siteBlock({ LOCAL_HOST, PLATFORM_WORD }: BuildKeys, host: string, settings: Settings) {
  const site = PLATFORM_WORD === 'web' ? siteOf(LOCAL_HOST) : undefined;
  if (!site || !settings.pages().bring_configuration) return '';
  const store = { host, id: site.storeId, name: site.name };
  return siteDataBlock({ initConfig: settings.site(site), store });
}

/**
 * For an app in a frame of the start page. That has another origin, so it can only ask for a
 * reload; and an app that starts must not take the keyboard from whoever works in the drawer.
 */
const WHEN_FRAMED = `<script>{
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data === 'reload') location.reload();
  });
  const { focus } = HTMLElement.prototype;
  HTMLElement.prototype.focus = function (options) {
    if (document.hasFocus()) focus.call(this, options);
  };
}</script>`;

/** All that a local run serves: the start page, each app on a host of its own, the back end on all. */
export function createSite(service: { fetch: Hono['fetch']; backEnd: BackEnd }, webApp: WebApp) {
  const site = new Hono({
    // The host decides as much as the path.
    getPath: (request) => new URL(request.url).pathname,
  });

  site.use(async ({ req, env }, next) => {
    if (SERVICE_PATH.test(req.path)) return service.fetch(req.raw, env);
    const url = new URL(req.url);
    const keys = buildKeysOf(url, service.backEnd.settings);
    if (!keys) return next();

    const isFile = FILES_ONLY.test(req.path);
    if (isFile || /\.\w+$/.test(req.path)) {
      const file = await webApp.file(req.raw);
      if (isFile || file.status !== 404) return file;
    }
    const blocks =
      buildKeyBlock(keys) +
      siteBlock(keys, url.host, service.backEnd.settings) +
      (req.header('sec-fetch-dest') === 'iframe' ? WHEN_FRAMED : '');
    const built = withHead(withIcon(await webApp.page(req.path), keys), keys);
    const early = await withEarlyScreen(built, keys);
    const page = early.replace('<div id="root">', (root) => blocks + root);
    const headers = new Headers({ 'content-type': 'text/html; charset=utf-8' });
    // As on a real host. A phone's app has no such page, and the bundler's runs what it is sent.
    if (keys.PLATFORM_WORD === 'web' && !webApp.upgrade)
      headers.set('content-security-policy', pagePolicy(page, keys, FRAMED_BY));
    return new Response(page, { headers });
  });

  site.use(serveStatic({ root: START_PAGE }), serveStatic({ root: PICTURES }));
  return site;
}

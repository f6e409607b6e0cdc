import assert from 'node:assert/strict';
import { once } from 'node:events';
import { mkdtempDisposableSync, readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { Page } from 'playwright-core';
import { openBrowser } from '../scripts/tools/chromium.ts';
import { makeSite } from '../scripts/tools/makeSite.ts';
import { createService } from '../service/service.ts';
import { siteKeysOf } from '../src/platform/build/pageKeys.ts';
import { isPassedOn } from '../src/platform/build/passedOn.ts';

const SITE = 'https://yumvia.test';
const HOSTILE = '</title></script><script>throw "$&"</script>';

/** The network as the README has it: the site's host serves the files, the back end all the rest. */
function deploy(page: Page, filePort: number, policy: string) {
  const service = createService();
  return page.route('**', async (route, request) => {
    const { origin, host, pathname, search } = new URL(request.url());
    const { origin: _origin, ...headers } = request.headers();
    const options = { method: request.method(), headers, body: request.postData() };
    const answer = await (origin === SITE && !isPassedOn(pathname)
      ? fetch(`http://127.0.0.1:${filePort}${pathname}`)
      : service.request(`/${host}${pathname}${search}`, options));
    const body = Buffer.from(await answer.arrayBuffer());
    const type = answer.headers.get('content-type') ?? '';
    const isPage = request.isNavigationRequest();
    await route.fulfill({
      status: answer.status,
      headers: { 'content-type': type, ...(isPage && { 'content-security-policy': policy }) },
      body,
    });
  });
}

test('the site starts from a plain file server, and no stand-in runs in it', async () => {
  using folder = mkdtempDisposableSync(join(tmpdir(), 'site-'));
  const root = join(folder.path, 'site');
  const env = { EXPO_PUBLIC_APP_TYPE: 'YUMVIA', EXPO_PUBLIC_APP_NAME: HOSTILE };
  await makeSite(process.env.BUILT_APP ?? 'dist', root, siteKeysOf(env));
  assert.doesNotMatch(readFileSync(join(root, 'index.html'), 'utf8'), /Yumvia<\/title>/);
  const [, policy = ''] = /"(.+)"/.exec(readFileSync(`${root}-policy.conf`, 'utf8')) ?? [];
  const files = new Hono().use(serveStatic({ root }), serveStatic({ root, path: 'index.html' }));
  await using server = serve({ fetch: files.fetch, hostname: '127.0.0.1', port: 0 });
  await once(server, 'listening');

  await using browser = await openBrowser();
  const page = await browser.newPage({ serviceWorkers: 'block' });
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(String(error)));
  page.on('request', (request) => {
    if (request.url().includes('/local/')) complaints.push(request.url());
  });
  page.on('console', (line) => {
    // This browser refuses service workers.
    const isOther = !line.text().includes('Service Worker');
    if (line.type() === 'error' && isOther) complaints.push(line.text());
  });
  await deploy(page, (server.address() as AddressInfo).port, policy);

  await Promise.all([
    // Asked for once the country is known.
    page.waitForResponse((answer) => /\/api\/lookup\/.*policy/.test(answer.url()) && answer.ok()),
    // The first step of the push manager.
    page.waitForEvent('console', (line) => line.text().includes('Service Worker')),
    page.goto(`${SITE}/about-us`),
  ]);
  await page.getByRole('heading').first().waitFor();
  // The page's own texts stand in the place of those for previews.
  const [title, ...more] = await page.locator('meta[property="og:title"]').all();
  assert.match((await title?.getAttribute('content')) ?? '', /^About Us/);
  assert.deepEqual(more, []);
  assert.equal(await page.evaluate(() => 'outsideCalls' in globalThis), false);
  assert.deepEqual(complaints, []);
  // The policy holds: the page's own scripts ran, and no other does.
  await page.evaluate(() => {
    const script = document.createElement('script');
    script.textContent = 'globalThis.intruder = true';
    document.head.append(script);
  });
  assert.equal(await page.evaluate(() => 'intruder' in globalThis), false);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

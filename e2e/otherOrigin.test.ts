/*
 * Checks that the app works when its pages come from one port and its back end answers on another,
 * which a browser treats as a different origin. One service stands behind both servers: `openSite`
 * writes the back end's address into the HTML it hands out, and the page then calls the other port
 * by itself. The test loads a menu, expects no errors on the console, and reads from the service's
 * record which headers the requests carried.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Hono } from 'hono';
import { openBrowser } from '../scripts/tools/chromium.ts';
import { serveLocally } from '../service/main.ts';
import { createService } from '../service/service.ts';
import { listen } from '../service/site/listen.ts';
import { createSite } from '../service/site/site.ts';
import { builtApp } from '../service/site/webApps.ts';

/** A site whose back end answers on another port, so on another origin. */
async function openSite(name: string) {
  const webApp = builtApp(process.env.BUILT_APP ?? 'dist');
  const service = createService();
  // Port 0 lets the system pick a free one. This server starts first, since its port is written
  // into the pages.
  const back = await serveLocally(webApp, 0, service);
  const site = createSite(service, webApp);
  const pages = new Hono().use(async ({ req, notFound }) => {
    // A path such as `/files.shop.test/a.png` gets a 404 here, so such files load only if the page
    // asks the other origin for them.
    if (/^\/[a-z0-9.-]+\.test\//.test(req.path)) return notFound();
    const answer = await site.fetch(req.raw);
    if (!answer.headers.get('content-type')?.includes('text/html')) return answer;
    const keys = `"LOCAL_SERVICE":"http://localhost:${back.port}"`;
    const page = (await answer.text()).replace(/"LOCAL_SERVICE":"[^"]*"/, keys);
    // The headers are made anew, as a length taken from the first answer would not fit the changed
    // text.
    return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
  });
  const front = await listen(pages, 0);
  return {
    service,
    address: `http://${name}.app.localhost:${front.port}`,
    [Symbol.dispose]() {
      for (const { server } of [front, back]) {
        // `close` only stops new connections; those kept alive have to be ended too.
        server.close();
        server.closeAllConnections();
      }
    },
  };
}

test('a site’s files come from another origin without its leave, and its services allow all headers', async () => {
  using site = await openSite('customer-site');
  await using browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
  const complaints: string[] = [];
  page.on('console', (message) => {
    const complaint = `${message.text()} ${message.location().url}`;
    // What only a local run has is for its own origin.
    if (message.type() === 'error' && !complaint.includes('/local/')) complaints.push(complaint);
  });
  await page.goto(`${site.address}/order-now`);
  await page.getByTestId('AK_menu_screen_category').first().waitFor();
  await page.waitForLoadState('networkidle');
  assert.deepEqual(complaints, []);

  const asked = site.service.local.requests();
  const files = asked.filter(({ host }) => host.startsWith('files'));
  // With no files the loop below would pass without checking a thing.
  assert.ok(files.length > 0);
  // A header of the app's own would make the browser ask for leave with a preflight request first.
  for (const { headers } of files) assert.equal(headers['api-token'], undefined);
  assert.ok(asked.some(({ headers }) => headers.deviceinfo));
});

import { errors, type JSHandle, type Page, type Request } from 'playwright-core';
import { type Place, reachIntoApp } from './reachIntoApp.ts';

type Inside = NonNullable<ReturnType<typeof reachIntoApp>>;

/** The stream of pushes never ends, and so isn't counted. */
function openRequestsOf(page: Page) {
  const open = new Map<Request, PromiseWithResolvers<void>>();
  function end(request: Request) {
    open.get(request)?.resolve();
    open.delete(request);
  }
  page.on('request', (request) => {
    if (request.resourceType() !== 'eventsource') open.set(request, Promise.withResolvers());
  });
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  // The browser tells no end of what a frame was still loading when its screen was left.
  page.on('framedetached', (frame) => {
    for (const request of open.keys()) if (request.frame() === frame) end(request);
  });
  return open;
}

/** Goes from route to route inside a running app. */
export async function createWalker(page: Page) {
  const requests = openRequestsOf(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.waitForLoadState('networkidle');
  const inside = (await page.waitForFunction(reachIntoApp)) as JSHandle<Inside>;

  async function settle() {
    do {
      await Promise.all([...requests.values()].map(({ promise }) => promise));
      await inside.evaluate((app) => app.stillness());
    } while (requests.size > 0);
  }

  return {
    settle,
    places: () => inside.evaluate((app) => app.places()),
    routeInFront: () => inside.evaluate((app) => app.routeInFront()),

    async open(place: Place, params: object = {}) {
      const isCallback = ([, value]: [string, unknown]) => typeof value === 'function';
      const entries = Object.entries(params);
      const values = Object.fromEntries(entries.filter((entry) => !isCallback(entry)));
      const callbacks = entries.filter(isCallback).map(([name]) => name);
      const wish = [place, values, callbacks] as const;
      // A stand-in that the route before has laid over the app hides the next ones.
      await page.evaluate(() => document.querySelector('dialog')?.close());
      await inside.evaluate((app, wished) => app.open(...wished), wish);
      await settle();
    },

    /** A screen may take its time, as one does that shows a skeleton first. */
    staysEmpty: () =>
      page
        .waitForFunction((app) => app.showsSomething(), inside, { polling: 100 })
        .then(
          () => false,
          (failure) => failure instanceof errors.TimeoutError || Promise.reject(failure),
        ),
  };
}

import assert from 'node:assert/strict';
import { availableParallelism } from 'node:os';
import { after, describe, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import { FLAVOURS, type Flavour } from '../../service/site/apps.ts';
import { accessibilityFaults } from '../accessibility.ts';
import { type AppOptions, closeBrowser, openApp } from '../openApp.ts';
import { routeSamples } from '../routeSamples.ts';
import { createWalker } from './walker.ts';

after(closeBrowser);

/** Routes that show nothing, or only a spinner, on purpose. */
const EMPTY: readonly string[] = [
  // Frames the site of a takeaway that the app can't serve; no sample is one.
  'takeaway_fall_back_screen',
  // Has a picture only where the country has a promotion.
  'marketing_screen',
  // Stands until the payment that opened it ends.
  'payment_processing_modal',
  // These wait for the address of a payment's page, or hold nothing else.
  'new_card_payment_modal',
  'webview_payment',
  'add_card_webview_screen',
  // Lies below the chat of a site; the phone apps open that page, and have none.
  'chat',
  // Only gives the tab of a site's own page a screen.
  'extra_screen',
  // Stands until the search of the link that opened it moves on.
  'list',
  // These wait for the search that their opener starts.
  'region_based_ta',
  'brands',
  // Has the cuisines of the list that it lies over.
  'top_cuisines_modal',
];

/** The browser logs each refusal as an error. An unknown address asks if it is a short link. */
const EXPECTED_REFUSAL = /status of 404 .*\/takeaway\/shorturl/;

/** For one route. All of them may take as long as a busy machine needs. */
const PATIENCE_MS = 2 * 60_000;

/** What breaks every screen is told without waiting for each of them. */
const ENOUGH_FAULTY_ROUTES = 5;

// The theme is fixed at the start, so the dark one needs a start of its own.
const LAYOUTS = {
  'phone app': {},
  'wide site': { platformWord: 'web' },
  'dark phone app': { theme: 'dark' },
} as const satisfies Record<string, AppOptions>;

const samples: Readonly<Record<string, object | undefined>> = routeSamples;

/** Opens each route that isn't in `visited` yet, and notes where it led and what is wrong, one line each. */
async function walk(options: AppOptions, visited: Map<string, string>, faults: string[]) {
  await using app = await openApp(options);
  const { page, complaints, service } = app;
  const walker = await createWalker(page);
  const failedView = page.getByRole('button', { name: 'Try again' });
  const scan = () => accessibilityFaults(page, { onlyContrast: options.theme === 'dark' });

  async function faultsOfScreen(route: string) {
    if (!EMPTY.includes(route) && (await walker.staysEmpty()))
      return ['the page stays empty, or loading'];
    if ((await failedView.count()) > 0) return ['the failed view shows'];
    if ((await scan()).length === 0) return [];
    // What was still fading in had not its colour yet.
    await walker.settle();
    return scan();
  }

  const newErrors = () => complaints.splice(0).filter((text) => !EXPECTED_REFUSAL.test(text));
  faults.push(...newErrors().map((complaint) => `at the start: ${complaint}`));
  for (let faultyRoutes = 0; faultyRoutes < ENOUGH_FAULTY_ROUTES; ) {
    const place = (await walker.places()).find((candidate) => !visited.has(candidate.join('/')));
    if (!place) break;
    const name = place.join('/');
    visited.set(name, 'not there yet');
    await walker.open(place, samples[place[1] ?? place[0]]);
    const route = (await walker.routeInFront()) ?? '';
    visited.set(name, route);
    const found = [...(await faultsOfScreen(route)), ...newErrors()];
    if (found.length > 0) faultyRoutes += 1;
    faults.push(...found.map((fault) => `${name}: ${fault}`));
  }
  faults.push(...service.local.unknownPaths().map((path) => `no such endpoint: ${path}`));
}

/** Answers once a walk has stayed at one route for too long. */
async function whereItHangs(visited: ReadonlyMap<string, string>) {
  for (let before = -1; before < visited.size; ) {
    before = visited.size;
    await setTimeout(PATIENCE_MS, undefined, { ref: false });
  }
  return [...visited.keys()].at(-1) ?? 'the start';
}

describe('every route shows something that all can read, and nothing fails', {
  concurrency: Math.ceil(availableParallelism() / 3),
}, () => {
  for (const flavour of Object.keys(FLAVOURS) as Flavour[]) {
    for (const [layout, options] of Object.entries(LAYOUTS)) {
      test(`${flavour}, ${layout}`, { timeout: Number.POSITIVE_INFINITY }, async () => {
        const visited = new Map<string, string>();
        const faults: string[] = [];
        async function walkAll() {
          await walk({ flavour, ...options, signedIn: DEMO_EMAIL }, visited, faults);
          await walk({ flavour, ...options }, visited, faults);
        }
        const hangsAt = await Promise.race([walkAll(), whereItHangs(visited)]);
        if (hangsAt) faults.push(`${hangsAt}: the walk gets no further`);
        assert.ok(faults.length === 0, [`${flavour}, ${layout}`, ...faults].join('\n'));
        // One exists only for those who are signed in, the other only for those who aren't.
        for (const route of ['saved_card_details', 'login'])
          assert.equal(visited.get(route), route);
      });
    }
  }
});

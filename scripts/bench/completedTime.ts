import { openApp } from '../../e2e/openApp.ts';
import { type AppName, describeApp } from '../../service/site/apps.ts';
import { type Figure, type Measure, median } from '../tools/figures.ts';

const RUNS = 5;
const ANSWER_MS = 100;

interface Start {
  readonly name: string;
  readonly app: AppName;
  /** The launch is COMPLETED once the last of these has arrived. */
  readonly answers: readonly string[];
  readonly limit: number;
}

const TAKEAWAY_ANSWERS = ['/featuregate/customer.json', '/consumer/store'];
const STARTS: readonly Start[] = [
  { name: 'Marketplace app', app: 'market-phone', answers: ['/featuregate/yumvia.json'], limit: 1 },
  { name: 'Takeaway app', app: 'customer-phone', answers: TAKEAWAY_ANSWERS, limit: 1 },
  // Of this, a second is the site's time to send its visitors elsewhere.
  { name: 'Takeaway site', app: 'customer-site', answers: TAKEAWAY_ANSWERS, limit: 2 },
];

async function secondsToCompleted({ app: name, answers }: Start) {
  const faults = [{ delayMs: ANSWER_MS }];
  // An address of the app's host that doesn't load the app yet.
  await using app = await openApp({ ...describeApp(name), path: '/local/faults', faults });
  const { page } = app;
  await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
  const end = await page.waitForFunction((wanted) => {
    const resources = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const ends = wanted.map(
      (path) => resources.find((resource) => resource.name.includes(path))?.responseEnd ?? 0,
    );
    return ends.every(Boolean) && Math.max(...ends);
  }, answers);
  // What else was asked for gets its answer before the back end closes.
  await page.waitForTimeout(5 * ANSWER_MS);
  return Number(await end.jsonValue()) / 1000;
}

const measure: Measure = async () => {
  const figures: Figure[] = [];
  for (const start of STARTS) {
    const runs: number[] = [];
    for (let run = 0; run < RUNS; run++) runs.push(await secondsToCompleted(start));
    figures.push({
      name: `${start.name}, opening to COMPLETED, each answer ${ANSWER_MS} ms`,
      value: median(runs),
      unit: 's',
      limit: start.limit,
    });
  }
  return figures;
};

export default measure;

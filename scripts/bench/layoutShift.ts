import { type AppOptions, openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import type { Figure, Measure } from '../tools/figures.ts';
import { shown } from '../tools/frames.ts';
import { answerLate, watchForQuiet, watchShifts, worstShift } from '../tools/shifts.ts';
import { MENU } from './checkout.ts';

/** Up to here people take a page for steady. */
const LIMIT = 0.1;
const AT_ONCE = 4;

interface Visit extends AppOptions {
  readonly name: string;
  readonly path: string;
}

const KINDS = [
  { kind: 'phone', platformWord: 'android', width: 390, height: 844 },
  { kind: 'narrow site', platformWord: 'web', width: 390, height: 844 },
  { kind: 'tablet site', platformWord: 'web', width: 820, height: 1180 },
  { kind: 'wide site', platformWord: 'web', width: 1440, height: 900 },
] as const;

/** Where the most comes late: offers, dishes, earlier orders. */
const PAGES: readonly Visit[] = [
  { name: 'front page', path: '/' },
  { name: 'chain’s front page', path: '/', flavour: 'franchise' },
  {
    name: 'takeaway’s front page, signed in',
    path: '/',
    flavour: 'customer',
    signedIn: DEMO_EMAIL,
  },
  { name: 'list', path: '/location/york/YO19TA' },
  { name: 'chain’s list', path: '/location/york/YO19TA', flavour: 'franchise' },
  { name: 'menu', path: MENU.path },
  { name: 'takeaway’s own menu', path: '/order-now', flavour: 'customer' },
];

/** What moves on a page that opens afresh on a slow line. */
async function visit({ path, ...options }: Visit) {
  // Else an address of the app's host that doesn't load the app.
  await using app = await openApp({ ...options, path: '/local/faults' });
  const { page } = app;
  await watchShifts(page);
  await answerLate(page);
  const untilQuiet = watchForQuiet(page);
  await page.goto(new URL(path, page.url()).href, { waitUntil: 'commit' });
  await shown(page.getByRole('heading').or(page.getByRole('textbox'))).waitFor();
  await untilQuiet();
  return await page.evaluate(() => window.shifts);
}

/** The worst of a page's visits; where that is too much, with what moved most. */
async function measurePage({ name, ...page }: Visit): Promise<Figure> {
  let worst: Figure = { name, value: -1, unit: '', limit: LIMIT };
  for (const { kind, ...size } of KINDS) {
    const shifts = await visit({ name, ...page, ...size });
    const value = worstShift(shifts);
    const [largest] = shifts.toSorted((one, other) => other.value - one.value);
    const moved = value > LIMIT ? `: ${largest?.moved.join(', ')}` : '';
    if (value > worst.value)
      worst = { ...worst, value, name: `Shift of ${name} (${kind})${moved}` };
  }
  return worst;
}

const measure: Measure = async () => {
  const left = [...PAGES];
  const figures: Figure[] = [];
  // How fast they are makes no difference here.
  async function work() {
    for (let page = left.shift(); page; page = left.shift()) figures.push(await measurePage(page));
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  return figures;
};

export default measure;

/*
 * Runs the renewal of the page against a small false browser, with a server, a form field, a
 * storage and a reload that only counts. Each test opens its own page, then changes the server's
 * answer or the field and asks whether a reload came. Since the false reload leaves the page
 * running, one test can go through several renewals.
 */
import type * as Renewal from './index.web';

const scriptOf = (build: string) => `/_expo/static/js/web/packages-${build}.js`;
const pageOf = (build: string) => `<script src="${scriptOf(build)}" defer>`;

/** A page of the build "a", whose server answers with what the test puts there. */
function openPage() {
  // The module keeps its holders and the spared form in variables, so each page needs a fresh
  // copy.
  jest.resetModules();
  const server = { answer: async () => pageOf('b') };
  const listeners: Record<string, (event: object) => void> = {};
  const field = { value: '', getClientRects: () => [{}] };
  const stored = new Map<string, string>();
  const reload = jest.fn();
  Object.assign(globalThis, {
    addEventListener: (name: string, listener: () => void) => {
      listeners[name] = listener;
    },
    document: {
      // Only the script of build "a" is in the page, so an answer that names "a" counts as no
      // other build.
      querySelector: (tag: string) => (tag === `script[src="${scriptOf('a')}"]` ? {} : null),
      querySelectorAll: () => [field],
    },
    fetch: async () => ({ text: server.answer }),
    location: { href: 'https://site.test/basket', reload },
    sessionStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, text: string) => void stored.set(key, text),
      removeItem: (key: string) => void stored.delete(key),
    },
  });
  Object.defineProperty(navigator, 'userActivation', {
    value: { hasBeenActive: true },
    configurable: true,
  });
  // Loaded after the globals are set, as the module listens for `input` while it loads.
  const renewal: typeof Renewal = require('./index.web');
  return {
    ...renewal,
    server,
    type(text: string) {
      field.value = text;
      // A value alone isn't enough: the module counts only fields that have told of an input.
      listeners.input?.({ target: field });
    },
    /** Whether the page was loaded anew, for presses where `true` stands and else for screens. */
    async renews(waiting: readonly boolean[] = [false]) {
      reload.mockClear();
      // All calls are made before the first is awaited, so they share one renewal and one reload.
      const ends = waiting.map((isForPress) => renewal.renewPage(isForPress));
      // Outlasts the 5000 ms that a renewal still waits after its reload; otherwise the promises
      // wouldn't end.
      await jest.advanceTimersByTimeAsync(60_000);
      await Promise.all(ends);
      return reload.mock.calls.length === 1;
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('a page is renewed once to each other build of its server', async () => {
  const { renews, server } = openPage();
  // The first renewal stores "b", and the second finds it there and stops.
  expect([await renews(), await renews()]).toEqual([true, false]);
  server.answer = async () => pageOf('c');
  expect([await renews(), await renews()]).toEqual([true, false]);
  server.answer = async () => pageOf('a');
  expect(await renews()).toBe(false);
});

it('a page stays while its server isn’t there, or somebody else answers for it', async () => {
  const { renews, server } = openPage();
  // The refusal comes as the text is read, which the module catches like a failed fetch.
  server.answer = () => Promise.reject(new TypeError('offline'));
  expect(await renews()).toBe(false);
  // Its path has no `/_expo/`, so no build is found in it.
  server.answer = async () => '<script src="/welcome-to-our-hotel.js">';
  expect(await renews()).toBe(false);
  // The failed tries stored nothing, so "b" can still be renewed to.
  server.answer = async () => pageOf('b');
  expect(await renews()).toBe(true);
});

it('what is under way keeps the page, and so does a half-filled form until it is asked again', async () => {
  const { renews, holdPage, type } = openPage();
  const release = holdPage();
  // A held page is refused before the form is looked at, so this doesn't use up the form's one
  // refusal.
  expect(await renews()).toBe(false);
  release();
  type('12 Mill Lane');
  expect([await renews(), await renews()]).toEqual([false, true]);
});

it('only a press is lost with the page: a screen opens again', async () => {
  const { renews, server, takeLostPress } = openPage();
  // One waiting screen among the calls is enough for no lost press to be noted.
  expect([await renews([true, false]), takeLostPress()]).toEqual([true, false]);
  server.answer = async () => pageOf('c');
  // The first answer removes the note, so the second is false.
  expect([await renews([true]), takeLostPress(), takeLostPress()]).toEqual([true, true, false]);
});

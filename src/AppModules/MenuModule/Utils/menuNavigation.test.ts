/*
 * Checks the invitation address for each build, the way to the takeaway's page, the search for the
 * screen below and the choice of the next slot. The press is tried in a started app whose moves
 * are recorded; the rest are plain calls.
 */
import { loadBuild } from '#/testing/loadBuild';
import { startApp } from '#/testing/startApp';
import { findNextSlot } from './findNextSlot';

it.each([
  ['market', 'phone', 'https://app.test/York/tavola/ordernow'],
  ['market', 'site', 'https://site.test/York/tavola/ordernow'],
  ['customer', 'site', 'https://tavola.test/order-now'],
] as const)('the %s %s invites to %s', async (flavour, kind, expected) => {
  loadBuild({ flavour, kind });
  const { getGroupOrderURL } = await import('./menuNavigation');
  // Each build gets the same input with all three hosts in it, so the result shows which one it
  // picks.
  const link = getGroupOrderURL({
    town: 'York',
    slug_name: 'tavola',
    hostName: 'app.test',
    S3Response: { config: { franchise: { domain: 'site.test' } } },
    storeConfig: { host: 'tavola.test' },
  });
  expect(link).toBe(expected);
  expect(getGroupOrderURL({ town: 'York' })).toBeNull();
});

it('the about press refreshes the takeaway, and opens its page once it is known', async () => {
  const app = await startApp();
  const { handleAboutPress } = await import('./menuNavigation');
  const [refresh, showChooser] = [jest.fn(), jest.fn()];
  // An unknown takeaway is still refreshed, but nothing opens. That is why two refreshes are
  // expected at the end and only one call to the chooser.
  handleAboutPress(null, refresh, showChooser);
  expect(app.moves).toEqual([]);
  handleAboutPress(
    { id: 5, name: 'Tavola', town: 'New York', slug_name: 'Tavola' },
    refresh,
    showChooser,
  );
  expect(app.opened()).toContain('takeaway_details');
  expect(JSON.stringify(app.moves)).toContain('"town":"new-york","slug_name":"tavola","storeId":5');
  expect([refresh.mock.calls.length, showChooser.mock.calls]).toEqual([2, [[false]]]);
});

it('the previous screen is no modal', async () => {
  const { getPrevScreenName } = await import('./menuNavigation');
  const below = (...names: string[]) =>
    getPrevScreenName({ getState: () => ({ routes: names.map((name) => ({ name })) }) });
  expect(below('menu_screen', 'item_modal', 'basket')).toBe('menu_screen');
  // With the modal aside one screen is left, and nothing lies below it.
  expect(below('menu_screen', 'item_modal')).toBeNull();
});

it('the next slot is the earliest that is not past', () => {
  // Out of order on purpose. At 19:30 the slot of that very minute still counts and comes before
  // 20:00; at 20:01 all three are past.
  const slots = ['20:00', '18:00', '19:30'].map((time) => ({ value: `2026-06-05 ${time}` }));
  expect(findNextSlot('2026-06-05 19:30', slots)).toBe('7:30 PM');
  expect(findNextSlot('2026-06-05 20:01', slots)).toBeNull();
});

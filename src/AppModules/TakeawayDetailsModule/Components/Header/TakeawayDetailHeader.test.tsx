/*
 * Checks where the links of a takeaway's header lead, in an app started as a site. One page is
 * drawn and then redrawn with isFromReview, so a single run covers both faces of the header. The
 * moves gathered in app during the presses are compared at the end.
 */
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { storeBySlug } from '../../../../../service/data/stores';

const SMASH_YARD = storeBySlug('smash-yard')?.id ?? 0;

it('leads from a takeaway’s page to its reviews and its menu, and from the reviews back', async () => {
  const app = await startApp({ kind: 'site' });
  await showTakeaway(app, SMASH_YARD);
  const { TakeawayDetailHeader } = await import('./TakeawayDetailHeader');
  const store = app.store.getState().appState.storeConfigResponse;
  const page = await drawInApp(app, <TakeawayDetailHeader storeConfigResponse={store} />);
  // A function and not a value, so that it reads the first text again after the redraw.
  const title = () => textsOf(page.toJSON())[0];
  const press = (name: RegExp) =>
    page.fireEvent.press(page.getByRole('link', { name }), { preventDefault() {} });

  expect(title()).toBe('Smash Yard');
  expect(page.queryByRole('link', { name: /About/ })).toBeNull();
  press(/reviews/);
  press(/order now/i);
  page.rerender(<TakeawayDetailHeader storeConfigResponse={store} isFromReview />);
  expect(title()).toBe('Reviews of Smash Yard, York');
  press(/About/);
  const place = { town: 'york', slug_name: 'smash-yard' };
  // Compared as a whole list, so the order of the presses counts and an extra move fails the test
  // too.
  expect(app.moves.map(({ payload }) => [payload?.name, payload?.params])).toEqual([
    ['order_review_all', place],
    ['menu_screen', expect.objectContaining({ ...place, storeConfig: store })],
    ['takeaway_details', { ...place, isFromMenu: true, storeId: SMASH_YARD }],
  ]);
  expect(app.actions.map(({ type }) => type)).toContain('GET_STORE_SETTINGS');
});

/*
 * Draws the not-found screen in a started site app and checks when it may say that a page is
 * unknown. `openAddress` prepares the store, slows the short-link answer and only then draws; the
 * tests dispatch the start-up actions themselves and let time pass in steps.
 */
import { appInitialSetupAction, deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { updateShow404ImageAction } from '#/YumviaApp/LandingPage/LandingActions';

async function openAddress(path: string, name: 'not_found' | 'not_found_404') {
  const app = await startApp({ kind: 'site', page: { path } });
  // Its visitor has been at a wrong address before.
  app.store.dispatch(updateShow404ImageAction(true));
  // Set before the screen is drawn, since its effects may ask for the short link at once. An
  // answer after 3000 ms leaves several checks in between to catch a text shown too early.
  app.service.local.setFault({ path: 'shorturl', delayMs: 3000 });
  const { default: NotFoundScreen } = await import('./NotFoundScreen');
  const route = { key: 'page', name, path };
  const page = await drawInApp(app, <NotFoundScreen navigation={inFront} route={route} />);
  const saysNotFound = () => page.queryByText(enGb.PAGE_NOT_FOUND) !== null;
  return { ...app, ...page, saysNotFound };
}

it.each([
  ['/dinner', /\/offers$/],
  ['/nothing', /^= not_found_404$/],
  ['/no/such/page', /^= not_found_404$/],
  ['/cuisine/pizza', /^cuisine_based_ta_list_screen$/],
])('%s is never called unknown before it leads on', async (path, place) => {
  const app = await openAddress(path, 'not_found');
  await app.act(async () => {
    app.store.dispatch(appInitialSetupAction());
    app.store.dispatch(deepLinkToPage(path));
  });
  // Sixteen rounds, each looking before it waits, so the first draw is checked too and the last
  // look falls at 7500 ms.
  for (let waited = 0; waited < 8000; waited += 500) {
    expect(app.saysNotFound()).toBe(false);
    await app.act(() => app.pass(500));
  }
  expect([app.opened(), ...app.left].join('')).toMatch(place);
});

it('the page for unknown addresses shows at once', async () => {
  // No time passes here: with the flag already set, the route name `not_found_404` is enough for
  // the text to show.
  expect((await openAddress('/404', 'not_found_404')).saysNotFound()).toBe(true);
});

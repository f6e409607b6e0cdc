/*
 * Runs the app against its local service to see what opening a menu does to the recommendations.
 * The tests cover a good answer, a failing one, and an app restarted while the answer is still on
 * its way.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';

const POPULAR = 'menu/popular';

/**
 * `prepare` runs after the configurator and before the menu opens, so a fault set there leaves the
 * start alone and meets the menu's requests.
 */
async function launch(options: Launch, storeId: number, prepare = (_: App) => {}) {
  const app = await startApp(options);
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  prepare(app);
  const menu = await openMenu(app, storeId);
  return { ...app, menu, home: () => app.store.getState().homeState };
}

const TAVOLA = 817431;

test('a menu brings five recommended dishes that can be ordered now', async () => {
  const app = await launch(
    { flavour: 'customer', settings: { 'takeaways.tavola.DUAL_PRICE': 'ENABLED' } },
    TAVOLA,
  );
  const { filteredOurRecommendation: shown, ourRecommendationsResponse: all } = app.home();
  expect(all?.length).toBeGreaterThan(5);
  // Checked before the loop, which would pass without testing anything if `shown` were null or
  // empty.
  expect(shown).toHaveLength(5);
  for (const { id, dualPrice } of shown ?? []) {
    expect(app.menu.menuItemsObject).toHaveProperty(String(id));
    expect(dualPrice).toBeDefined();
  }
  // The records of the store stay as they came.
  expect(all?.[0]).not.toHaveProperty('dualPrice');
});

test.each(['lost', 'error'] as const)(
  'without them (%s) the menu shows all the same',
  async (mode) => {
    const app = await launch({ flavour: 'customer' }, TAVOLA, ({ service }) =>
      service.local.setFault({ mode, path: POPULAR }),
    );
    expect(app.home()).toMatchObject({
      filteredOurRecommendation: null,
      ourRecommendationsLoading: false,
    });
    expect(app.menu.uiFilteredMenu?.length).toBeGreaterThan(0);
    expect(app.banners).toEqual([]);
  },
);

test('an app that was closed while they loaded doesn’t wait for them when it starts again', async () => {
  const app = await startApp({ flavour: 'customer' });
  const areAwaited = ({ store }: App) => store.getState().homeState.ourRecommendationsLoading;
  // The long delay keeps the loading flag raised until the restart; a quick answer would lower it
  // first and the test would prove nothing.
  app.service.local.setFault({ mode: 'normal', delayMs: 8000, path: 'menu' });
  app.store.dispatch(appInitialSetupAction());
  await app.until(() => areAwaited(app));
  expect(areAwaited(await app.restart())).toBe(false);
});

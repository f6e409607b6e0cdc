/*
 * Draws the home of a takeaway's own app and looks for its parts in the visible text. The leg and
 * the drawn page meet in one variable, which open fills with a reader of the page and start
 * empties again.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { drawInApp } from '#/testing/drawInApp';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';

/**
 * Gives an empty text until a page is drawn, so no phrase is found before that.
 */
let says = () => '';

async function open(app: App) {
  const { HomeScreenLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(HomeScreenLazyWrapper);
  const { default: HomeScreen } = await import('#/AppModules/HomeModule/Screens/Home/HomeScreen');
  const page = await drawInApp(app, <HomeScreen />);
  // The road lets time pass by itself.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // Kept as a function because the page is read anew at each call; parts that arrive later are
  // seen too.
  says = () => textsOf(page.toJSON()).join(' ');
}

/** Somebody comes to the home of a takeaway's own app. */
const homeLeg: Leg = {
  async start() {
    says = () => '';
    const app = await startApp({ flavour: 'customer' });
    app.store.dispatch(appInitialSetupAction());
    await app.pass(8000);
    return app;
  },
  goOn: open,
  // Without a part the home shows the others.
  says: () => says().includes('View menu'),
  // Both parts must be shown; one of them alone isn't enough.
  isThere: () => ['Our recommendations', 'Customer reviews'].every((text) => says().includes(text)),
};

breakEveryRequest(homeLeg, {
  requests: ['GET /consumer/store', 'GET /consumer/offer/banner_original', 'GET /consumer/reviews'],
  check() {},
});

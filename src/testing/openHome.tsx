/*
 * Launches the app, brings its state to an opened menu and only then draws the home, inside a
 * profiler. The app's modules are imported after `startApp`, so that they belong to this launch.
 */
import { Profiler } from 'react';
import { CUSTOMER_STORE_ID } from '../../service/data/stores';
import { drawInApp } from './drawInApp';
import { openMenu } from './menus';
import { type Launch, startApp } from './startApp';

/** The home of a takeaway's own app, drawn `count` times, once its data has come. */
export async function openHome(options: Launch = {}, email?: string, count = 1) {
  // A `flavour` in `options` wins, as it is spread last.
  const app = await startApp({ flavour: 'customer', ...options });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  if (email) await app.signIn(email);
  await openMenu(app, CUSTOMER_STORE_ID);
  const { HomeScreenLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(HomeScreenLazyWrapper);
  const { default: HomeScreen } = await import('#/AppModules/HomeModule/Screens/Home/HomeScreen');
  // Called per commit of the whole tree, not per screen: three homes mounted together count once.
  const draws = jest.fn();
  const page = await drawInApp(
    app,
    <Profiler id="home" onRender={draws}>
      {Array.from({ length: count }, (_, at) => (
        <HomeScreen key={at} />
      ))}
    </Profiler>,
  );
  const wait = (ms: number) => page.act(() => app.pass(ms));
  // `draws` already holds the commits of these five seconds, so compare counts from here.
  await wait(5000);
  return { ...page, app, draws, wait };
}

import type { ReactElement, ReactNode } from 'react';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { replaceDrawn } from './drawnPage';
import type { App } from './startApp';

// Or the library, as it loads, would set the test's clock back to the real time.
process.env.RNTL_SKIP_AUTO_DETECT_FAKE_TIMERS = 'true';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/** The handle of a screen that stays in front; a screen takes it as its `navigation`. */
export const inFront: ScreenNavigation = {
  isFocused: () => true,
  canGoBack: () => true,
  goBack() {},
  navigate() {},
  setOptions() {},
  setParams() {},
  addListener: () => () => {},
  getState: () => ({ routes: [] }),
};

/**
 * Draws a component on the app's store, without a navigator: `app.opened()` tells where it leads.
 * Import the component after `startApp()`, and take the queries and `fireEvent` from the answer.
 */
export async function drawInApp(app: App, element: ReactElement) {
  // Each launch has a renderer of its own.
  const library = await import('@testing-library/react-native/pure');
  const { Provider } = await import('react-redux');
  const { LinkingContext, NavigationContainerRefContext, NavigationContext } = await import(
    '@react-navigation/native'
  );
  const { SafeAreaInsetsContext } = await import('react-native-safe-area-context');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>
      <LinkingContext value={{ options: undefined }}>
        <NavigationContainerRefContext value={inFront as never}>
          <NavigationContext value={inFront as never}>
            <SafeAreaInsetsContext value={NO_INSETS}>{children}</SafeAreaInsetsContext>
          </NavigationContext>
        </NavigationContainerRefContext>
      </LinkingContext>
    </Provider>
  );
  replaceDrawn();
  const page = library.render(element, { wrapper });
  replaceDrawn(page.unmount);
  return {
    ...page,
    fireEvent: library.fireEvent,
    within: library.within,
    /** Wrap what changes the store, or lets time pass, while the component is drawn. */
    act: library.act,
  };
}

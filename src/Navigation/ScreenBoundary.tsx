import { type ReactNode, useDeferredValue, useReducer } from 'react';
import { ErrorBoundary } from '#/App/ErrorBoundary';
import { FailedScreen } from '#/K3VBaseModule/Navigation/FailedScreen';
import { StartGate } from './StartGate';

/** A screen that can't be drawn takes nothing else with it. */
export function ScreenBoundary({ children }: { readonly children: ReactNode }) {
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  return (
    <ErrorBoundary key={attempt} canSendLog fallback={<FailedScreen onRetry={tryAgain} />}>
      {children}
    </ErrorBoundary>
  );
}

interface Mounted {
  readonly route: { readonly name: string };
  readonly navigation: { readonly isFocused: () => boolean };
  readonly children: ReactNode;
}

/** What opens below another screen is drawn once that one has been painted. */
const FrontFirst = ({ navigation, children }: Omit<Mounted, 'route'>) =>
  useDeferredValue(true, navigation.isFocused()) && children;

/** What a navigator puts around each of its screens. */
export const screenLayout = ({ route, navigation, children }: Mounted) => (
  <ScreenBoundary>
    <StartGate routeName={route.name}>
      <FrontFirst navigation={navigation}>{children}</FrontFirst>
    </StartGate>
  </ScreenBoundary>
);

/** Around the tabs, which stay when the start fails: each of their screens tells of it. */
export const tabsLayout = ({ navigation, children }: Mounted) => (
  <ScreenBoundary>
    <FrontFirst navigation={navigation}>{children}</FrontFirst>
  </ScreenBoundary>
);

import { type ReactNode, useReducer } from 'react';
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
  readonly children: ReactNode;
}

/** What a navigator puts around each of its screens. */
export const screenLayout = ({ route, children }: Mounted) => (
  <ScreenBoundary>
    <StartGate routeName={route.name}>{children}</StartGate>
  </ScreenBoundary>
);

/** Around the tabs, which stay when the start fails: each of their screens tells of it. */
export const tabsLayout = ({ children }: Mounted) => <ScreenBoundary>{children}</ScreenBoundary>;

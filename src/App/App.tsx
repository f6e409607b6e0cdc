/*
 * Wraps the app in its providers. The error boundary is the innermost, so a crash below shows
 * nothing while keyboard, store and theme stay mounted.
 */
import { MUIThemeProvider } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { KeyboardProvider } from '#/platform/ui/keyboard';
import { AppComponent } from './AppComponent';
import { ErrorBoundary } from './ErrorBoundary';
import { StoreWrapper } from './StoreWrapper';

export const App = () => (
  <KeyboardProvider>
    <StoreWrapper>
      <MUIThemeProvider>
        <ErrorBoundary fallback={null} canSendLog>
          <AppComponent />
        </ErrorBoundary>
      </MUIThemeProvider>
    </StoreWrapper>
  </KeyboardProvider>
);

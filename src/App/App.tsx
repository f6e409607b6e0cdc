import type { ReactNode } from 'react';
import {
  gatewaysConfig,
  getGatewayMerchantId,
  getMerchantIdentifier,
} from '#/AppModules/QuickCheckoutModule/GatewaysConfig';
import { MUIThemeProvider } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { PaymentProvider } from '#/platform/services/paymentProvider';
import { KeyboardProvider } from '#/platform/ui/keyboard';
import { AppComponent } from './AppComponent';
import { ErrorBoundary } from './ErrorBoundary';
import { StoreWrapper } from './StoreWrapper';

/** Only phones pay through the SDK. */
function Payments({ children }: { children: ReactNode }) {
  if (isWeb()) return children;
  const { key } = gatewaysConfig.stripe;
  return (
    <PaymentProvider
      publishableKey={getGatewayMerchantId(key)}
      merchantIdentifier={getMerchantIdentifier(key)}
    >
      {children}
    </PaymentProvider>
  );
}

export const App = () => (
  <Payments>
    <KeyboardProvider>
      <StoreWrapper>
        <MUIThemeProvider>
          <ErrorBoundary fallback={null} canSendLog>
            <AppComponent />
          </ErrorBoundary>
        </MUIThemeProvider>
      </StoreWrapper>
    </KeyboardProvider>
  </Payments>
);

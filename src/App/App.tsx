import type { ReactNode } from 'react';
import {
  gatewaysConfig,
  getGatewayMerchantId,
  getMerchantIdentifier,
} from '#/AppModules/QuickCheckoutModule/GatewaysConfig';
import { MUIThemeProvider } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { PaymentProvider } from '#/platform/services/paymentProvider';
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
    <StoreWrapper>
      <MUIThemeProvider>
        <ErrorBoundary fallback={null} canSendLog>
          <AppComponent />
        </ErrorBoundary>
      </MUIThemeProvider>
    </StoreWrapper>
  </Payments>
);

import { type ReactNode, useEffect } from 'react';
import { record } from './recorder';

interface PaymentProviderProps {
  readonly publishableKey?: string;
  /** Names the merchant to the device's own wallet. */
  readonly merchantIdentifier?: string;
  readonly children: ReactNode;
}

/** Makes the payment SDK known to everything inside; the SDK's own provider is put here. */
export function PaymentProvider({
  publishableKey,
  merchantIdentifier,
  children,
}: PaymentProviderProps) {
  useEffect(() => {
    record('payment SDK', 'provide', { publishableKey, merchantIdentifier });
  }, [publishableKey, merchantIdentifier]);
  return children;
}

import { isLocalRun } from '../../build/buildKeys';
import { byStandIn } from './byStandIn';
import type { PaymentSdk } from './types';

/** The SDK is one for phones. */
const nowhere: PaymentSdk = {
  confirmPlatformPayPayment: async () => ({ error: { code: 'Failed' } }),
};

export const paymentSdk = isLocalRun ? byStandIn : nowhere;

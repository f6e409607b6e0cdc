/*
 * Plays a payment in two steps: the wallet's sheet yields a token, then token and client secret
 * are posted, and the body of the answer becomes the confirmation. Without a token nothing is
 * posted.
 */
import { walletSheets } from '#/platform/services/walletSheets';
import { sendHttp } from '../../network/http';
import { record } from '../recorder';
import type { Confirmation, PaymentSdk } from './types';

const CONFIRMATION = 'https://api.paylorn.test/payment-intents/confirm';

/** A local run plays the SDK with the wallet's sheet, and charges at the local back end. */
export const byStandIn: PaymentSdk = {
  async confirmPlatformPayPayment({ clientSecret, account, sheet }) {
    record('payment SDK', 'confirmPlatformPayPayment', account);
    const terms = { environment: 'TEST', networks: [], authMethods: [], details: {} } as const;
    const result = await walletSheets.open({ ...terms, ...sheet });
    if (!result?.token) {
      // Only the status "cancelled" becomes "Canceled"; a missing result or another status without
      // a token counts as "Failed".
      const code = result?.status === 'cancelled' ? 'Canceled' : 'Failed';
      return { error: { code, message: result?.message } };
    }
    const data = { client_secret: clientSecret, token_data: result.token };
    const answer = await sendHttp({ method: 'POST', url: CONFIRMATION, data });
    return answer.data as Confirmation;
  },
};

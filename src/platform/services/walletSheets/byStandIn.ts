import { record } from '../recorder';
import {
  type AppleRequest,
  CANCELLED,
  failed,
  type SheetResult,
  type SheetTexts,
  type WalletSheets,
} from './types';

const addressOf = ({ wallet, amount, currency = '', merchant = '' }: SheetTexts) =>
  `https://secure.paylorn.test/wallet-sheet?${new URLSearchParams({ wallet, amount, currency, merchant })}`;

/** A browser hands over only the contact details that its sheet was made to ask for. */
function withContact(asked: readonly string[], result: SheetResult): SheetResult {
  const { firstName, lastName, email, phoneNumber, ...rest } = result;
  return {
    ...rest,
    ...(asked.includes('name') && { firstName, lastName }),
    ...(asked.includes('email') && { email }),
    ...(asked.includes('phone') && { phoneNumber }),
  };
}

/** Shows the page of that address over the app, and answers the text that it gives at its end. */
export type Ask = (address: string, title: string) => Promise<string | undefined>;

/** A local run plays both wallets with one sheet of the local back end. */
export function byStandIn(ask: Ask): WalletSheets {
  async function open(sheet: SheetTexts): Promise<SheetResult> {
    const { wallet, amount } = sheet;
    record('wallet sheet', wallet, amount);
    try {
      const answer = await ask(addressOf(sheet), 'Wallet');
      return answer === undefined ? CANCELLED : JSON.parse(answer);
    } catch (failure) {
      return failed('The sheet has not opened.', failure);
    }
  }
  return {
    isReady: async () => true,
    open,
    makeApplePaySheet: (_, request) => ({
      amount: request.amount,
      async open(validate) {
        try {
          await validate(addressOf(request));
        } catch (failure) {
          return failed('Merchant validation failed.', failure);
        }
        const { requiredShippingContactFields = [] } = request.details as AppleRequest;
        return withContact(requiredShippingContactFields, await open(request));
      },
    }),
  };
}

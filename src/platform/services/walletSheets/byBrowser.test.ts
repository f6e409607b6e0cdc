/*
 * Checks both browser wallets against made-up interfaces placed on `globalThis`, where the tested
 * code looks for them. For Google Pay, a shared `loadPaymentData` mock supplies the answers and
 * keeps the requests for comparison. For Apple Pay, `openSheet` fires chosen session events from
 * `begin` and returns the sheet's result beside the list of what the session was told.
 */
import { makeApplePaySheet } from './browserApplePay';
import { byBrowser } from './byBrowser';
import { CANCELLED } from './types';

// Nothing is fetched; `clientFor` then finds the `google` object that `beforeEach` sets.
jest.mock('../../page/loadScript', () => ({ loadScript: async () => {} }));

const request = {
  wallet: 'googlepay',
  environment: 'TEST',
  networks: ['VISA'],
  authMethods: ['PAN_ONLY'],
  amount: '4.60',
} as const;

describe('Google Pay', () => {
  const loadPaymentData = jest.fn();
  class PaymentsClient {
    /**
     * Each `open` makes a new client, so the mock lives outside the class and sees the calls of
     * them all.
     */
    loadPaymentData = loadPaymentData;
  }
  beforeEach(() => {
    Object.assign(globalThis, { google: { payments: { api: { PaymentsClient } } } });
  });

  const parameters = { allowedCardNetworks: ['VISA'] };
  const details = { allowedPaymentMethods: [{ type: 'CARD', parameters }] };
  const open = (additionalInfo: object) =>
    byBrowser.open({ ...request, details: { ...details, additionalInfo } });

  it('asks for the address, for an e-mail only when it is missing, and tells who pays', async () => {
    // The two spaces check that the name is split at a whole run of white space, leaving no empty
    // word between.
    const billingAddress = { name: 'Olive  May Green', phoneNumber: '+44 7700 900123' };
    loadPaymentData.mockResolvedValue({
      email: 'olive@yumvia.test',
      paymentMethodData: { tokenizationData: { token: 'sealed' }, info: { billingAddress } },
    });
    expect(await open({ email: true })).toEqual({
      token: 'sealed',
      email: 'olive@yumvia.test',
      firstName: 'Olive',
      lastName: 'May',
      phoneNumber: billingAddress.phoneNumber,
      billingAddress,
    });
    // Asking for the phone number alone sets no `emailRequired`: it is passed as undefined, which
    // `toEqual` treats as absent. The phone number comes with the address in both calls anyway.
    await open({ phone: true });
    const billingAddressParameters = { format: 'FULL', phoneNumberRequired: true };
    const asked = { ...parameters, billingAddressRequired: true, billingAddressParameters };
    const sent = { allowedPaymentMethods: [{ type: 'CARD', parameters: asked }] };
    expect(loadPaymentData.mock.calls).toEqual([[{ ...sent, emailRequired: true }], [sent]]);
  });

  it('tells a payer who cancels from a failure', async () => {
    loadPaymentData.mockRejectedValueOnce({ statusCode: 'CANCELED' });
    expect(await open({})).toEqual(CANCELLED);
    loadPaymentData.mockRejectedValueOnce({ statusCode: 'DEVELOPER_ERROR' });
    expect(await open({})).toMatchObject({ status: 'failed' });
  });
});

describe('Apple Pay', () => {
  interface Events {
    onvalidatemerchant(event: object): void;
    onpaymentauthorized(event: object): void;
    oncancel(): void;
  }
  /** Opens a sheet in which this happens; answers the result and what the sheet was told. */
  async function openSheet(happens: (session: Events) => void, validate = async () => ({})) {
    const told: unknown[] = [];
    class ApplePaySession {
      static STATUS_SUCCESS = 0;
      static STATUS_FAILURE = 1;
      /**
       * Fires the events at once, inside `begin`, so it works only if the handlers were set
       * before.
       */
      begin() {
        happens(this as unknown as Events);
      }
      completeMerchantValidation = (merchant: unknown) => told.push(merchant);
      completePayment = (status: number) => told.push(status);
    }
    Object.assign(globalThis, { ApplePaySession });
    const sheet = makeApplePaySheet(3, { ...request, wallet: 'applepay', details: {} });
    return [await sheet?.open(validate), told];
  }
  const paymentData = { sealed: true };
  const shippingContact = {
    givenName: 'Olive',
    familyName: 'Green',
    emailAddress: 'o@yumvia.test',
  };
  const payment = { shippingContact, token: { paymentData } };

  // The last column is what the session was told: 0 for success, 1 for failure, nothing after a
  // cancel. The payment `{}` has no token, so reading `paymentData` throws and the sheet is closed
  // with 1.
  it.each([
    [
      'pays',
      (session: Events) => session.onpaymentauthorized({ payment }),
      { token: '{"sealed":true}', firstName: 'Olive', lastName: 'Green', email: 'o@yumvia.test' },
      [0],
    ],
    ['cancels', (session: Events) => session.oncancel(), CANCELLED, []],
    [
      'gives nothing',
      (session: Events) => session.onpaymentauthorized({ payment: {} }),
      { status: 'failed', message: 'Payment authorization failed.' },
      [1],
    ],
  ])('says how it ended when the payer %s', async (_, happens, result, told) => {
    // Results may hold more than is listed, such as `error`, but the list of what was told must
    // match in length.
    expect(await openSheet(happens)).toMatchObject([result, told]);
  });

  it('closes when nobody vouches for the site', async () => {
    const ask = (session: Events) =>
      session.onvalidatemerchant({ validationURL: 'https://a.test' });
    const refuse = async () => Promise.reject(new Error('No'));
    const result = { status: 'failed', message: 'Merchant validation failed.' };
    // The only entry is 1, so no merchant was passed on before the failure.
    expect(await openSheet(ask, refuse)).toMatchObject([result, [1]]);
  });
});

/*
 * Runs one Apple Pay payment in the browser and turns its events into a single `SheetResult`.
 * `makeApplePaySheet` creates the session at once and hands back a sheet whose `open` sets the
 * handlers, begins, and waits. Merchant validation comes first, then authorization or a cancel;
 * whatever resolves the promise first decides the result. Failures of the session are resolved as
 * results too, not rejected.
 */
import { reportFailure } from '../reportFailure';
import {
  type ApplePaySheet,
  CANCELLED,
  failed,
  type SheetRequest,
  type SheetResult,
} from './types';

// What is used here of the browser's own interface.

interface Contact {
  readonly givenName?: string;
  readonly familyName?: string;
  readonly phoneNumber?: string;
  readonly emailAddress?: string;
}

interface Payment {
  readonly shippingContact?: Contact;
  readonly token: { readonly paymentData: unknown };
}

interface Session {
  onvalidatemerchant: (event: { readonly validationURL: string }) => void;
  onpaymentauthorized: (event: { readonly payment: Payment }) => void;
  oncancel: () => void;
  begin(): void;
  completeMerchantValidation(merchant: unknown): void;
  completePayment(status: number): void;
}

interface SessionClass {
  new (version: number, request: object): Session;
  readonly STATUS_SUCCESS: number;
  readonly STATUS_FAILURE: number;
}

/**
 * Without a contact the four contact fields are left out altogether, since spreading undefined
 * adds nothing.
 */
const resultOf = ({ shippingContact: contact, token }: Payment): SheetResult => ({
  token: JSON.stringify(token.paymentData),
  ...(contact && {
    firstName: contact.givenName,
    lastName: contact.familyName,
    phoneNumber: contact.phoneNumber,
    email: contact.emailAddress,
  }),
});

/** A browser refuses what it can't take, such as a page that isn't secure. */
function startSession(Sheet: SessionClass, ...wanted: ConstructorParameters<SessionClass>) {
  try {
    return new Sheet(...wanted);
  } catch (failure) {
    reportFailure(failure);
    return undefined;
  }
}

/** Call it in the press itself: the browser refuses it at any other moment. */
export function makeApplePaySheet(
  version: number,
  { amount, details }: SheetRequest,
): ApplePaySheet | undefined {
  const { ApplePaySession } = globalThis as { ApplePaySession?: SessionClass };
  if (!ApplePaySession) return undefined;
  const { STATUS_SUCCESS, STATUS_FAILURE } = ApplePaySession;
  const session = startSession(ApplePaySession, version, details);
  if (!session) return undefined;

  const open: ApplePaySheet['open'] = (validate) =>
    new Promise((resolve) => {
      const fail = (message: string, error: unknown) => {
        // The `finally` gives the caller its result even if `completePayment` throws; otherwise
        // the promise would stay pending.
        try {
          session.completePayment(STATUS_FAILURE);
        } finally {
          resolve(failed(message, error));
        }
      };
      // The handlers must be in place before `begin`, which sets the events going.
      session.onvalidatemerchant = ({ validationURL }) => {
        // The `catch` stands after the `then`, so it also covers a throw from
        // `completeMerchantValidation`.
        validate(validationURL)
          .then((merchant) => session.completeMerchantValidation(merchant))
          .catch((failure) => fail('Merchant validation failed.', failure));
      };
      session.onpaymentauthorized = ({ payment }) => {
        try {
          // Read before the sheet is told of success: a payment without a token throws here and
          // ends with `STATUS_FAILURE` instead.
          const result = resultOf(payment);
          // The back end charges only now, but the sheet can't wait for it.
          session.completePayment(STATUS_SUCCESS);
          resolve(result);
        } catch (failure) {
          fail('Payment authorization failed.', failure);
        }
      };
      // The payer has closed the sheet already, so there is nothing to complete.
      session.oncancel = () => resolve(CANCELLED);
      try {
        session.begin();
      } catch (failure) {
        fail('Payment failed due to an error.', failure);
      }
    });
  return { amount, open };
}

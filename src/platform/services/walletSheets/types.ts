export type Wallet = 'googlepay' | 'applepay';

/** Which cards the payer may choose. */
export interface CardTerms {
  readonly wallet: Wallet;
  readonly environment: 'TEST' | 'PRODUCTION';
  readonly networks: readonly string[];
  /** How a card may be proved; only Google's wallet asks. */
  readonly authMethods: readonly string[];
}

/** What the payer reads on the sheet. */
export interface SheetTexts {
  readonly wallet: Wallet;
  readonly amount: string;
  readonly currency?: string;
  readonly merchant?: string;
}

export interface SheetRequest extends CardTerms, SheetTexts {
  /** The same in the words of the wallet's own interface. */
  readonly details: object;
}

/** What is read here of a browser's request for Apple Pay. */
export interface AppleRequest {
  readonly requiredShippingContactFields?: readonly string[];
}

export interface SheetResult {
  /** For the gateway, which charges with it. */
  readonly token?: string | null;
  readonly email?: string | null;
  readonly firstName?: string | null;
  readonly lastName?: string | null;
  readonly phoneNumber?: string | null;
  readonly billingAddress?: Readonly<Record<string, unknown>> | null;
  /** "cancelled" by the payer, or "failed". */
  readonly status?: string;
  readonly message?: string;
  readonly error?: unknown;
}

/** A browser's sheet for Apple Pay. Its amount can't be changed any more. */
export interface ApplePaySheet {
  readonly amount: string;
  /** `validate` gets the address at which the merchant is vouched for, and answers how. */
  open(validate: (address: string) => Promise<unknown>): Promise<SheetResult>;
}

/** Google Pay and Apple Pay. Whoever cancels gets a result that says so, never a failure. */
export interface WalletSheets {
  isReady(terms: CardTerms): Promise<boolean>;
  /** Null when the wallet has given nothing. */
  open(request: SheetRequest): Promise<SheetResult | null>;
  /** Browsers make this one only in a press, so it is made ahead; phones have none. */
  makeApplePaySheet(version: number, request: SheetRequest): ApplePaySheet | undefined;
}

export const CANCELLED: SheetResult = {
  status: 'cancelled',
  message: 'Payment was cancelled by the user.',
};

export const failed = (message: string, error?: unknown): SheetResult => ({
  status: 'failed',
  message,
  error,
});

/*
 * Types the calls that wait behind the check, and the state kept while one waits. The map from
 * call name to fields is the source of the rest: names, waiting pairs and state are derived from
 * it. A call added there also needs an entry in each table mapped over the names, or the build
 * fails.
 */
import type {
  EmailLookupFields,
  ForgotPasswordFields,
  LoginFields,
  LoginLinkFields,
  SignUpFields,
} from '#/AppModules/AuthModule/AuthModels';
import type { SendOtpParams, VerifyOtpParams } from '#/AppModules/ProfileModule/OtpActions';
import type { PaidOrder } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';

/** The calls that a person must be behind, each with its fields. */
export interface GuardedFields {
  readonly LOGIN: LoginFields;
  readonly SIGNUP: SignUpFields;
  readonly EMAIL: EmailLookupFields;
  readonly SENTOTP: SendOtpParams;
  readonly VERIFYOTP: VerifyOtpParams;
  readonly FORGOTPASSWORD: ForgotPasswordFields;
  readonly GUEST_CASH_ORDER_PAYMENT: {
    readonly order: PaidOrder;
    readonly overridePaymentType?: string;
    readonly isLandscapeTabletWebDevice?: boolean;
  };
  readonly GIFTCARD: { readonly setGiftCardCode: string };
  readonly MAGICLINK: LoginLinkFields;
}

export type GuardedCall = keyof GuardedFields;

/** A call that waits for the check. */
export type Waiting<Call extends GuardedCall = GuardedCall> = {
  /**
   * Indexing the mapped type by its own keys yields a union with one member per call, so
   * 'GIFTCARD' can't be paired with login fields.
   */
  readonly [Kind in Call]: {
    readonly reCaptchaTypeOfApi: Kind;
    readonly reCaptchaParams: GuardedFields[Kind];
  };
}[Call];

interface NoneWaiting {
  readonly reCaptchaTypeOfApi: null;
  readonly reCaptchaParams: null;
}

/**
 * Name and fields are null together, so testing the name also narrows the fields.
 */
export type ReCaptchaState = (Waiting | NoneWaiting) & {
  readonly isReCaptchaOpen: boolean;
  readonly reCaptchaToken: string | null;
  readonly networkIpAddress: string | null;
  /** Milliseconds since the epoch. */
  readonly reCaptchaInitiatedDateTime: number | null;
};

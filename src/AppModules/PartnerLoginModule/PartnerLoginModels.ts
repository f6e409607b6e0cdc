export interface PartnerAnswer {
  readonly data?: {
    readonly isCredentialsValid?: boolean;
    /** The partner's service has some for the takeaway, right or wrong. */
    readonly isCredentialsExist?: boolean;
  };
  readonly message?: string;
}

/** Where the partner's form is opened from. */
export const PARTNER_LOGIN_MODAL_FROM = {
  PARTNER_LOGIN_SCREEN: 'partnerLogin',
  PARTNER_INTEGRATIONS_SCREEN: 'integrations',
  PARTNER_CHECKOUT_SCREEN: 'checkout',
} as const;

export type PartnerLoginFrom =
  (typeof PARTNER_LOGIN_MODAL_FROM)[keyof typeof PARTNER_LOGIN_MODAL_FROM];

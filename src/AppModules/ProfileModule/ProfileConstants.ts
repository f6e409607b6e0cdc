/** Who keeps a saved card. */
export const PAYMENT_METHOD = { OPTOMANY: 'OPTOMANY', STRIPE: 'STRIPE' } as const;

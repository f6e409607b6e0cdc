/** Who keeps a saved card. */
export const PAYMENT_METHOD = { OPTOMANY: 'OPTOMANY', STRIPE: 'STRIPE' } as const;

/** The server keeps this as first or last name of a profile that has none. */
export const NONAME = 'NoName';

/** Phones have a wallet sheet of their own. */
export const canBrowserUseApplePay = (): boolean => false;

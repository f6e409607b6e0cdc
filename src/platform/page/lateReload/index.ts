/** Phones have no reload. */
export const followLateReload = () => {};

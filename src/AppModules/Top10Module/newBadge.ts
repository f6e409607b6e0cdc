export const NEW_BAGDE_EXPIRE_DATE = '2025-07-30';

/** The top-10 lists are called new until the start of that day, by the device's clock. */
export const isNewBadgeExpired = (): boolean =>
  Date.now() > new Date(`${NEW_BAGDE_EXPIRE_DATE}T00:00`).getTime();

/** What the way from an order to the profile and back needs; it ends with the app. */
export const profileVisit: {
  /** An earlier order is being placed again. */
  isFromReOrder?: boolean;
} = {};

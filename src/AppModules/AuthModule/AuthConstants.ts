/** Codes with which a sign-in pop-up of the web fails. */
export const FIREBASE_AUTH_ERRORS = {
  POPUP_CLOSED_BY_USER: 'auth/popup-closed-by-user',
  EXPIRED_POPUP_REQUEST: 'auth/cancelled-popup-request',
  POPUP_BLOCKED: 'auth/popup-blocked',
  NETWORK_REQUEST_FAILED: 'auth/network-request-failed',
} as const;

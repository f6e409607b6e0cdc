/** Seconds before its end from which a token counts as expired. */
export const SESSION_EXPIRE_BEFORE_CHECK = 60;

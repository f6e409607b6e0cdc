/** A browser has none, and complains when it is asked. */
export const nativeDriver = false;

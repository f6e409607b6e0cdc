/** A guest's or customer's order that was placed just now may take the server this long to find. */
export const MOST_ATTEMPTS = 5;
export const RETRY_AFTER_MS = 3000;

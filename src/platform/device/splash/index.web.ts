/** A browser has no picture that covers the app while it starts. */
export const splash = { keep: () => {}, hide: () => {} };

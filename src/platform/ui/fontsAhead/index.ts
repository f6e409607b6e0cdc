/** Fetches fonts before a text needs them. A phone's app has all of its own. */
export const fetchFonts = (_families: readonly string[]): void => {};

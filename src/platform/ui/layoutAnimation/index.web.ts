/** A browser lays out at once. */
export const animateNextLayout = () => {};

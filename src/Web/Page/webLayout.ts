/** How much of a wide page its centred column takes. */
export const CENTER_WIDTH = '88%';

/** Around the cross in the sheet's corner. Beyond the edge, it would let the whole sheet be scrolled aside. */
export const CLOSE_SLOP = { top: 5, right: 12, bottom: 30, left: 30 };

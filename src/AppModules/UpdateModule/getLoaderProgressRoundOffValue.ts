/** The part that has arrived, in steps of a tenth; 0 while the whole is not known. */
export const getLoaderProgressRoundOffValue = (received = 0, total = 0) =>
  total === 0 ? 0 : Math.round((received / total) * 10) / 10;

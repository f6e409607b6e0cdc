import { EARLIER_PREDICTIONS, type Prediction } from '../data/matches.ts';

/** What customers expect of the matches: one guess of each for every order. */
export function createPredictions() {
  const predictions = [...EARLIER_PREDICTIONS];
  return {
    /** The newest first. */
    of: (customerId: number | undefined) =>
      predictions.filter((prediction) => prediction.customerId === customerId).reverse(),
    isTaken: (orderId: string, matchId: number) =>
      predictions.some((one) => one.orderId === orderId && one.matchId === matchId),
    add: (prediction: Prediction) => void predictions.push(prediction),
  };
}

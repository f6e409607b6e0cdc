export interface Prediction {
  readonly customerId: number;
  readonly orderId: string;
  readonly matchId: number;
  readonly scores: readonly [teamA: number, teamB: number];
}

/** What customers expect of the matches: one guess for each order. */
export function createPredictions() {
  const predictions: Prediction[] = [];
  return {
    of: (customerId: number | undefined) =>
      predictions.filter((prediction) => prediction.customerId === customerId),
    isTaken: (orderId: string) => predictions.some((prediction) => prediction.orderId === orderId),
    add: (prediction: Prediction) => void predictions.push(prediction),
  };
}

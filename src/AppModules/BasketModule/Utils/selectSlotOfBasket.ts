import type { RootState } from '#/App/rootReducer';

/** For when the basket is ordered; null is as soon as possible. */
export const selectSlotOfBasket = ({ basketState }: RootState): string | null =>
  basketState.basketPreorderSlot || null;

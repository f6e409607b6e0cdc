import type { ReactNode } from 'react';

/** What the home hands to its other layout, which draws and presses the same things. */
export interface HomeParts {
  readonly viewOfferbanners: () => ReactNode;
  readonly renderCurrentOrder: () => ReactNode;
  readonly takeawayCloseBanner: () => ReactNode;
  /** With the questions about the basket. */
  readonly viewMenuButton: () => ReactNode;
  readonly handleReOrderButtonClick: () => void;
  readonly handleOrderTypePress: () => void;
}

import type { ReactNode } from 'react';
import { TwoColumnLayout } from '#/K3VBaseModule/UI/CustomUI/TwoColumnLayout/TwoColumnLayout';

interface BasketLayoutProps {
  readonly main: ReactNode;
  readonly aside: ReactNode;
  /** Where the basket stops while the page scrolls. */
  readonly top?: number;
  readonly showMain?: boolean;
  readonly showFooter?: boolean;
}

/** A wide page with the basket beside its main content. */
export const BasketLayout = ({ main, aside, ...layout }: BasketLayoutProps) => (
  <TwoColumnLayout {...layout} main={() => main} aside={() => aside} />
);

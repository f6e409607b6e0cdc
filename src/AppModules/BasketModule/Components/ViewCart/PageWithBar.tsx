import type { ReactNode } from 'react';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isBarFloating } from './isBarFloating';

interface PageWithBarProps {
  /** The basket's, where the page has one. */
  readonly bar: ReactNode;
  readonly children: ReactNode;
}

/** Where the bar floats it comes first: by keyboard, hundreds of dishes would lie before it. */
export function PageWithBar({ bar, children }: PageWithBarProps) {
  const isFirst = isBarFloating(useScreenModes());
  return (
    <>
      {isFirst && bar}
      {children}
      {!isFirst && bar}
    </>
  );
}

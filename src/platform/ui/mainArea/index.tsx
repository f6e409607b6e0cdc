import type { MainAreaProps } from './types';

/** A phone's own stack leads the screen reader from screen to screen. */
export const MainArea = ({ children }: MainAreaProps) => children;

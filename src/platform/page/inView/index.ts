import type { UseInView } from './types';

/** Only a page scrolls as a whole. */
export const useInView: UseInView = () => ({ ref: null, isInView: true });

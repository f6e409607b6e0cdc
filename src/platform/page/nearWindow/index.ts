import type { UseNearWindow } from './types';

/** Phones draw long pages as lists, which see to it themselves. */
export const useNearWindow: UseNearWindow = () => ({ ref: null, isNear: true });

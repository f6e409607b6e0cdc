import { nativeDriver } from '#/platform/ui/nativeDriver';

/**
 * For each move of an animation that never ends. Lists draw their later rows between the
 * animations that count as interactions, so they would wait for this one forever.
 */
export const inLoop = { isInteraction: false, useNativeDriver: nativeDriver } as const;

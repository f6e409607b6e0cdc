/** Longer than a finger or a mouse button stays down. */
const PRESS_MS = 300;

/**
 * For what a field shows when it is left: often it is left by a press on something below, which
 * must not move away under the finger.
 */
export const afterPress = (work: () => void) => setTimeout(work, PRESS_MS);

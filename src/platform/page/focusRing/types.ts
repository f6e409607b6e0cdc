/**
 * Where a box around the focused control would cut its ring off, the control draws it inside. Answers
 * how to stop.
 */
export type KeepRingInSight = () => () => void;

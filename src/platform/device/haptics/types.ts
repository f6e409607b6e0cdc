/** Patterns are named as the country's settings name them, "impactLight" or "notificationSuccess". */
export type TriggerHaptic = (pattern: string) => Promise<void>;

import type { LiveActivities } from './types';

export const liveActivities = (): LiveActivities | undefined => undefined;

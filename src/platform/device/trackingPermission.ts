import { record } from '../services/recorder';

/** iOS asks the person whether other firms may follow him; the system's prompt is attached here. */
export const askTrackingPermission = () => record('tracking permission', 'request');

export { endFailedCheck } from './Workers/endFailedCheck';
export { sendGuardedCall } from './Workers/sendGuardedCall';
export { watchCheck } from './Workers/watchCheck';

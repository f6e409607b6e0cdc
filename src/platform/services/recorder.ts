import { isLocalRun } from '../build/buildKeys';

/** What each operation of a service without an SDK answers in a production build. */
export const UNAVAILABLE = 'unavailable';
export type OrUnavailable<Answer = undefined> = Answer | typeof UNAVAILABLE;

export interface OutsideCall {
  readonly service: string;
  readonly operation: string;
  readonly details: readonly unknown[];
}

const calls: OutsideCall[] = [];
const MOST_KEPT = 500;

/**
 * Stands where an outside firm's SDK is to be attached. A local run notes what the service was
 * told; an operation with an answer reads `record(…) ?? localAnswer`.
 */
export function record(service: string, operation: string, ...details: unknown[]): OrUnavailable {
  if (!isLocalRun) return UNAVAILABLE;
  calls.push({ service, operation, details });
  if (calls.length > MOST_KEPT) calls.shift();
  return undefined;
}

export const recordedCalls = (service?: string): readonly OutsideCall[] =>
  service === undefined ? calls : calls.filter((call) => call.service === service);

export function forgetRecordedCalls() {
  calls.length = 0;
}

// For a developer's console.
if (isLocalRun) Object.assign(globalThis, { outsideCalls: recordedCalls });

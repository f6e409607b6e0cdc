export interface OutsideCall {
  readonly service: string;
  readonly operation: string;
  readonly details: readonly unknown[];
}

const calls: OutsideCall[] = [];
const MOST_KEPT = 500;

/** Notes what an outside firm's service was told; a real SDK is attached where this is called. */
export function record(service: string, operation: string, ...details: unknown[]) {
  calls.push({ service, operation, details });
  if (calls.length > MOST_KEPT) calls.shift();
}

export const recordedCalls = (service?: string): readonly OutsideCall[] =>
  service === undefined ? calls : calls.filter((call) => call.service === service);

export function forgetRecordedCalls() {
  calls.length = 0;
}

// For a developer's console.
Object.assign(globalThis, { outsideCalls: recordedCalls });

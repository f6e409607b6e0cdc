import { reportFailure } from '#/platform/services/reportFailure';

/** Analytics misses one event; what it was to tell of, such as an order that is paid, goes on. */
export function quietly(work: () => void): void {
  try {
    work();
  } catch (failure) {
    reportFailure(failure);
  }
}

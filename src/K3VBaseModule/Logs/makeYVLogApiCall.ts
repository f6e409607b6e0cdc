import type { newCardPaymentLogAction } from './LogActions';

/** The service that took these records is gone: they are dropped here, at the one place to attach a new one. */
export function* makeYVLogApiCall(
  _record: Omit<ReturnType<typeof newCardPaymentLogAction>, 'type'>,
) {}

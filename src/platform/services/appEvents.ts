/*
 * Passes shopping events and user details to the shared recorder under one service name and hands
 * back whatever the recorder returns. Nothing is checked or altered on the way, so null and absent
 * fields arrive there as given.
 */
import { record } from './recorder';

const SERVICE = 'app events';

export interface ShoppingDetails {
  readonly currency?: string | null;
  readonly itemCount?: string | null;
  readonly orderId?: string | null;
  readonly paymentInfo?: string | null;
  readonly orderValue?: string | null;
}

export interface AppEventsUser {
  readonly email?: string | null;
  readonly firstName?: string | null;
  readonly lastName?: string | null;
  readonly phone?: string | null;
}

/** The social network's app events; its SDK is attached here. */
export const appEvents = {
  logEvent: (
    name: 'added to cart' | 'initiated checkout' | 'purchased',
    details: ShoppingDetails,
  ) => record(SERVICE, 'logEvent', name, details),
  setUserId: (id: string) => record(SERVICE, 'setUserId', id),
  setUserData: (user: AppEventsUser) => record(SERVICE, 'setUserData', user),
};

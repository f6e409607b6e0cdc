/*
 * Tells the app events service about the steps of an order and about the user. Each call runs
 * inside `quietly`, so an order goes on when the service throws. Ids, counts and texts pass
 * through `textOf` first, which gives the order events one form.
 */
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { type AppEventsUser, appEvents } from '#/platform/services/appEvents';
import { isValidElement, isValidString } from '../Utils/Guards';
import { quietly } from './quietly';

type Id = string | number | null | undefined;

/**
 * The number 2 becomes '2', while a missing value becomes null and not the text 'undefined', so
 * the field stays in the record.
 */
const textOf = (value: Id): string | null => (isValidElement(value) ? String(value) : null);

export const fbAddtoCart = (currency: Text, itemCount: Id, orderId?: Id): void =>
  quietly(() =>
    appEvents.logEvent('added to cart', {
      currency: textOf(currency),
      itemCount: textOf(itemCount),
      orderId: textOf(orderId),
    }),
  );

export const fbInitiateCheckout = (orderId: Id, currency: Text, paymentInfo: Text): void =>
  quietly(() =>
    appEvents.logEvent('initiated checkout', {
      orderId: textOf(orderId),
      currency: textOf(currency),
      paymentInfo: textOf(paymentInfo),
    }),
  );

export const fbOrderPlaced = (
  currency: Text,
  paymentInfo: Text,
  orderId: Id,
  itemCount: Id,
  orderValue?: Id,
): void =>
  quietly(() =>
    appEvents.logEvent('purchased', {
      currency: textOf(currency),
      paymentInfo: textOf(paymentInfo),
      orderId: textOf(orderId),
      itemCount: textOf(itemCount),
      orderValue: textOf(orderValue),
    }),
  );

/**
 * An id that fails the check makes no call at all, so passing undefined doesn't clear a user who
 * was set before.
 */
export const fbUserId = (id: Id): void =>
  quietly(() => {
    if (isValidString(id)) appEvents.setUserId(String(id));
  });

export const fbsetUserData = (user: AppEventsUser): void =>
  quietly(() => appEvents.setUserData(user));

/*
 * Compares a pre-order status in upper case with YES; whatever isn't a string gives false.
 */
import { BOOL_CONSTANT } from '#/AppModules/AddressModule/AddressConstants';

export const isPreOrderAvailableForDelivery = (preorderStatus: unknown): boolean =>
  typeof preorderStatus === 'string' && preorderStatus.toUpperCase() === BOOL_CONSTANT.YES;

export const isPreOrderAvailableForCollection = isPreOrderAvailableForDelivery;

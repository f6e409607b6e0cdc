/*
 * Turns a list of cuisines, each a plain string or an object with a name, into comma-separated
 * text.
 */
import { isNonEmptyString, isValidObject, safeArray } from '#/K3VBaseModule/Utils/Guards';

const nameOf = (cuisine: unknown): unknown =>
  isValidObject(cuisine) ? Reflect.get(cuisine, 'name') : cuisine;

export const cuisinesText = (cuisines: unknown): string =>
  safeArray(cuisines).map(nameOf).filter(isNonEmptyString).join(', ');

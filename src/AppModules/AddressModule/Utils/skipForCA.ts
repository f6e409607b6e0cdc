import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** The app of one takeaway skips a check for which it doesn't have the value yet. */
export const skipForCA = (value: unknown): boolean => isCustomerApp() && !isValidElement(value);

import { isValidElement, isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';

const DELIVERY = 'delivery';

export const getDefaultOrderType = (value: unknown): string =>
  isValidNotEmptyString(value) ? value : DELIVERY;

/** The order type in use, or the default where none was chosen. */
export const getOrderTypeForBasket = (current: string | null | undefined, fallback: unknown) =>
  isValidElement(current) ? current : getDefaultOrderType(fallback);

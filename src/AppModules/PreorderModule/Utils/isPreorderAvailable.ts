/*
 * Tells whether an order type can be ordered ahead: the type must be valid, and so must the entry
 * under it.
 */
import type { Missing, ServerRecord, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

interface Question {
  readonly orderType: Text;
  /** By order type: its first date with slots. */
  readonly nextNearBySlot: ServerRecord | Missing;
}

export const isPreorderAvailable = ({ orderType, nextNearBySlot }: Question): boolean =>
  isValidElement(orderType) && isValidElement(nextNearBySlot?.[orderType]);

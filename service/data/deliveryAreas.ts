import { kilometres, type Point } from './geography.ts';
import type { StoreRecord } from './stores.ts';

const NEAR_KILOMETRES = 4;
/** A takeaway is listed, and delivers, this far from its door. */
export const REACH_KILOMETRES = 12;

/** The terms on which a takeaway delivers to one area, in its own currency. */
export interface DeliveryArea {
  readonly charge: number;
  readonly minimumOrder: number;
  /** The charge falls away for a subtotal above this. */
  readonly freeAbove?: number;
  readonly minutes: number;
  /** A driver of an outside service brings it, and takes no cash. */
  readonly hasOutsideDriver: boolean;
}

const toCents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * What delivery to a point costs; nothing where the takeaway doesn't go. Its card shows the terms
 * of the near area. Whatever quotes or charges for delivery asks here.
 */
export function deliveryArea(takeaway: StoreRecord, to: Point): DeliveryArea | undefined {
  const distance = kilometres([takeaway.lat, takeaway.lng], to);
  if (!takeaway.show_delivery || distance >= REACH_KILOMETRES) return undefined;
  const { charge, minimum_order } = takeaway.delivery;
  const minutes = Number(takeaway.delivery_time);

  if (distance < NEAR_KILOMETRES) {
    return {
      charge,
      minimumOrder: minimum_order,
      freeAbove: minimum_order * 3,
      minutes,
      hasOutsideDriver: takeaway.assign_driver_through !== 'STORE',
    };
  }
  return {
    charge: toCents(charge + minimum_order / 4),
    minimumOrder: minimum_order * 2.5,
    minutes: minutes + 15,
    hasOutsideDriver: true,
  };
}

import { EVENT_TYPE } from '../EventOrderConstants';

/** The event is on, and serves its orders while it lasts. */
export const isOrderNowEvent = (eventType: string | null | undefined): boolean =>
  eventType === EVENT_TYPE.ORDER_NOW;

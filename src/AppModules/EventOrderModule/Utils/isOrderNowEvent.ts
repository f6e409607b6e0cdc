/** The event is on, and serves its orders while it lasts. */
export const isOrderNowEvent = (eventType: string | null | undefined): boolean =>
  eventType === 'ORDER NOW';

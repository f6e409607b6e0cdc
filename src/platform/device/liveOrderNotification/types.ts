/** The part of the Android shell's module that keeps a notification of the running orders. */
export interface LiveOrderNotification {
  /** The orders as JSON. */
  triggerLiveOrderPushNotification(orders: string): void;
}

type Value = string | number | null | undefined;

/** What an order's live activity shows, in the order in which the module takes it. */
export type LiveOrderArguments = readonly [
  id: string | -1,
  orderType: Value,
  duration: Value,
  status: Value,
  orderMode: Value,
  statusText: Value,
  dynamicStatusText: Value,
  orderPlacedOn: Value,
  deliveryTime: Value,
  deliveryPin: Value,
  deliveryPinText: Value,
];

/** The module of the iOS shell that shows running orders on the lock screen. */
export interface LiveActivities {
  startLiveOrderTracking(...order: LiveOrderArguments): void;
  removeLiveActivity(...order: LiveOrderArguments): void;
  /** Takes all of them away. */
  appIsTerminated(): void;
}

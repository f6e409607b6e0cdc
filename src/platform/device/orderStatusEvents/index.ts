import { NativeEventEmitter, NativeModules } from 'react-native';

/** Calls back with an order's id when its live activity reports it; only the iOS shell does. Returns how to stop. */
export function followOrderStatus(listener: (orderId: string | number) => void): () => void {
  const shell = NativeModules.LiveActivityEventEmitter;
  if (!shell) return () => {};
  const subscription = new NativeEventEmitter(shell).addListener('OrderStatus', (orderId) =>
    listener(orderId as string | number),
  );
  return () => subscription.remove();
}

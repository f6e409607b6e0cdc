/*
 * Subscribes through the native module where the build has one, and otherwise on React Native's
 * device-wide emitter, under the same event name. Each call makes its own subscription, which the
 * returned function removes.
 */
import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';

export interface ApplePayEvent {
  readonly eventName: string;
  readonly data?: object | null;
}

/** Hears what the native payment sheet reports; the answer ends that. */
export function onApplePayEvent(listener: (event: ApplePayEvent) => void): () => void {
  const { ApplePayToken } = NativeModules;
  const name = 'ApplePayEvent';
  const subscription = ApplePayToken
    ? new NativeEventEmitter(ApplePayToken).addListener(name, (event) =>
        listener(event as ApplePayEvent),
      )
    : DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

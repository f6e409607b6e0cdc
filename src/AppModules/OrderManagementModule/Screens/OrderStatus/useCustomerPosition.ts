import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { hasLocationPermission } from '#/AppModules/AddressModule/Location/locationAccess';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { onAppStateChange } from '#/platform/device/appState';
import { devicePosition } from '#/platform/device/position';
import { CHECK_ORDER_TYPE } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';

interface Point {
  readonly latitude: number;
  readonly longitude: number;
}

/** Follows the device where that is allowed already; nobody is asked. */
function startWatch(onMove: (point: Point) => void): () => void {
  let isWanted = true;
  let watch: ReturnType<typeof devicePosition.watch> | undefined;
  hasLocationPermission().then((isAllowed) => {
    if (isAllowed && isWanted) watch = devicePosition.watch(({ coords }) => onMove(coords));
  });
  return () => {
    isWanted = false;
    watch?.cancel();
  };
}

/** Begins anew with every return to the page; on phones it goes on while others lie above it. */
function useOwnPosition(isWanted: boolean): Point | null {
  const [own, setOwn] = useState<Point | null>(null);
  const isFocused = useIsFocused();
  const stop = useRef<() => void>(undefined);
  useEffect(() => {
    if (!isWanted || !isFocused) return;
    function start() {
      stop.current?.();
      stop.current = startWatch(setOwn);
    }
    start();
    // It may have been allowed in the system's settings meanwhile.
    const stopListening = onAppStateChange((state) => state === 'active' && start());
    return () => {
      stopListening();
      if (isWeb()) stop.current?.();
    };
  }, [isWanted, isFocused]);
  useEffect(() => () => stop.current?.(), []);
  return own;
}

const isOf = ({ sending }: OrderRecord, type: string) => isSameString(sending, type);

/** Where the customer is: at the address of a delivery, or on the way to what he collects. */
export function useCustomerPosition(order: OrderRecord) {
  const isCollected = isOf(order, CHECK_ORDER_TYPE.ORDER_TYPE_COLLECTION);
  const isDelivered =
    isOf(order, CHECK_ORDER_TYPE.ORDER_TYPE_TO) ||
    isOf(order, CHECK_ORDER_TYPE.ORDER_TYPE_DELIVERY);
  const own = useOwnPosition(isCollected);
  const { latitude, longitude } = (isDelivered ? order : own) ?? {};
  return useMemo(
    () => ({ customer_lat: latitude, customer_long: longitude }),
    [latitude, longitude],
  );
}

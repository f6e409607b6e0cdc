import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';

const LEAST_MOVE = 6;
const FAR_ENOUGH = 80;
const FAST_ENOUGH = 0.6;
/** Longer than a sheet takes to leave, so it only comes back where the owner keeps it open. */
const PATIENCE = 350;

/** Lets a finger pull a sheet down; far or fast enough closes it. */
export function useSheetDrag(onClose: () => void) {
  const close = useSteady(onClose);
  const [drag] = useState(() => {
    const offset = new Animated.Value(0);
    const comeBack = (delay = 0) => glide(offset, 0, 180, delay).start();
    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > LEAST_MOVE && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        const isClosed = dy > FAR_ENOUGH || (dy > LEAST_MOVE && vy > FAST_ENOUGH);
        if (isClosed) close();
        comeBack(isClosed ? PATIENCE : 0);
      },
      onPanResponderTerminate: () => comeBack(),
    });
    return { handlers: responder.panHandlers, style: { transform: [{ translateY: offset }] } };
  });
  return drag;
}

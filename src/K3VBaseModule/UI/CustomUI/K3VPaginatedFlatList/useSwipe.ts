import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';

export interface SwipeRules {
  /** How far a swipe to the left opens a row; its sign doesn't matter. */
  readonly rightOpenValue?: number;
  readonly leftOpenValue?: number;
  readonly disableLeftSwipe?: boolean;
  readonly disableRightSwipe?: boolean;
  /** The share of the way that is enough to open or close, in hundredths. */
  readonly swipeToOpenPercent?: number;
  readonly swipeToClosePercent?: number;
}

interface SwipeEvents {
  readonly onBegin: () => void;
  readonly onOpen: () => void;
  readonly onClose: () => void;
}

const LEAST_MOVE = 8;

/** Moves a row sideways with the finger and lets it rest either open or closed. */
export function useSwipe(rules: SwipeRules, events: SwipeEvents) {
  const latest = useRef({ rules, events });
  useEffect(() => {
    latest.current = { rules, events };
  });

  const [swipe] = useState(() => {
    const offset = new Animated.Value(0);
    let restsAt = 0;
    let wasOpenAtTouch = false;

    function settle(to: number) {
      restsAt = to;
      glide(offset, to, 180).start();
      const { onOpen, onClose } = latest.current.events;
      (to === 0 ? onClose : onOpen)();
    }

    function limits() {
      const { rightOpenValue = 0, leftOpenValue = 0, ...rest } = latest.current.rules;
      return {
        lowest: rest.disableLeftSwipe ? 0 : -Math.abs(rightOpenValue),
        highest: rest.disableRightSwipe ? 0 : Math.abs(leftOpenValue),
      };
    }

    function place(moved: number) {
      const { lowest, highest } = limits();
      return Math.min(highest, Math.max(lowest, restsAt + moved));
    }

    function release(moved: number) {
      const { swipeToOpenPercent = 50, swipeToClosePercent = 50 } = latest.current.rules;
      const { lowest, highest } = limits();
      const end = place(moved);
      const open = (restsAt || end) < 0 ? lowest : highest;
      const needed = (restsAt === 0 ? swipeToOpenPercent : swipeToClosePercent) / 100;
      const isEnough = Math.abs(end - restsAt) >= Math.abs(open) * needed && end !== restsAt;
      settle(isEnough === (restsAt === 0) ? open : 0);
    }

    const responder = PanResponder.create({
      // Also towards a side that doesn't open: the row's content would take it for a press.
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > LEAST_MOVE && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderGrant: () => latest.current.events.onBegin(),
      onPanResponderMove: (_, { dx }) => offset.setValue(place(dx)),
      onPanResponderRelease: (_, { dx }) => release(dx),
      onPanResponderTerminate: () => settle(restsAt),
      onPanResponderTerminationRequest: () => false,
    });
    return {
      offset,
      handlers: responder.panHandlers,
      close: () => settle(0),
      noteTouch() {
        wasOpenAtTouch = restsAt !== 0;
      },
      /** A swipe that has just opened the row ends with the same event as a tap. */
      closeIfTouchedOpen() {
        if (wasOpenAtTouch && restsAt !== 0) settle(0);
      },
      open: () => settle(limits().lowest || limits().highest),
    };
  });
  return swipe;
}

/*
 * Turns a horizontal drag over a row of stars into ratings. Each star's layout event notes where
 * it begins, the start of a drag measures the row, and each move counts the stars begun left of
 * the finger.
 */
import { type RefObject, useState } from 'react';
import { type LayoutChangeEvent, PanResponder, type View } from 'react-native';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';

/**
 * A drag must pass 8 sideways and over twice its vertical way, so taps and scrolling stay free.
 */
const LEAST_MOVE = 8;

/** Tells of each star that the finger reaches as it moves along a row of them. */
export function useStarSwipe(
  row: RefObject<React.ComponentRef<typeof View> | null>,
  isEnabled: boolean,
  onReach: (rating: number) => void,
) {
  const isOn = useSteady(() => isEnabled);
  const reach = useSteady(onReach);
  // Created once per component; the steady functions above let it follow new props.
  const [swipe] = useState(() => {
    /** Where each star begins in the row. */
    const starts: number[] = [];
    let rowLeft: number | undefined;
    let reached: number | undefined;

    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        isOn() && Math.abs(dx) > LEAST_MOVE && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderGrant: () => {
        reached = undefined;
        rowLeft = undefined;
        row.current?.measureInWindow((left) => {
          rowLeft = left;
        });
      },
      onPanResponderMove: (_, { moveX }) => {
        if (rowLeft === undefined) return;
        const place = moveX - rowLeft;
        // With starts 0, 55, 110 and place 60 this gives 2; left of the row it still gives 1.
        const rating = Math.max(1, starts.filter((start) => start <= place).length);
        if (rating === reached) return;
        reached = rating;
        reach(rating);
      },
      onPanResponderTerminationRequest: () => false,
    });
    return {
      handlers: responder.panHandlers,
      noteStar: (rating: number) => (event: LayoutChangeEvent) => {
        starts[rating - 1] = event.nativeEvent.layout.x;
      },
    };
  });
  return swipe;
}

import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { arriving, motionStyle } from '../K3VModalWrapper/motions';
import { MODAL_SIZE, MODAL_SIZE_APP, MODAL_TYPES, type ModalType } from './modalKinds';

interface ModalBoxProps {
  /** False in a narrow window: only the content shows, and stays mounted when the window turns. */
  readonly isDrawn: boolean;
  readonly type: ModalType;
  readonly style: StyleProp<ViewStyle>;
  readonly refreshes: boolean;
  readonly smallestWidth?: number;
  readonly children: ReactNode;
}

const SMALLEST_WIDTH = 360;

/** Shares of the frame, so the box follows a window that changes its size. */
function sizeOf(type: ModalType, minWidth: number): ViewStyle {
  const sizes = isWeb() ? MODAL_SIZE : MODAL_SIZE_APP;
  const { widthDiff, heightDiff } = sizes[type] ?? sizes[MODAL_TYPES.WEB_MODAL_REGULAR];
  const height = typeof heightDiff === 'number' ? (`${heightDiff * 100}%` as const) : heightDiff;
  return {
    width: `${widthDiff * 100}%`,
    minWidth,
    // A low window or large letters must not cut the buttons off.
    [type === MODAL_TYPES.AUTO ? 'minHeight' : 'height']: height,
    maxHeight: '100%',
  };
}

const useStyles = makeStyles((colors) => ({
  undrawn: { display: 'contents' },
  box: {
    borderRadius: 10,
    ...dialogSurface(colors),
    overflow: 'hidden',
  },
}));

/** The box of a modal screen in a wide window. */
export function ModalBox({
  isDrawn,
  type,
  style,
  refreshes,
  smallestWidth = SMALLEST_WIDTH,
  children,
}: ModalBoxProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    const arrival = Animated.timing(progress, {
      toValue: 1,
      duration: 200,
      easing: arriving,
      useNativeDriver: nativeDriver,
    });
    arrival.start(({ finished }) => finished && setHasArrived(true));
    return () => arrival.stop();
  }, [progress]);
  return (
    <Animated.View
      key={refreshes && hasArrived ? 'refreshed' : 'first'}
      style={
        isDrawn
          ? [
              styles.box,
              type === MODAL_TYPES.OTHERS ? style : sizeOf(type, smallestWidth),
              motionStyle('zoomIn', progress, height),
            ]
          : styles.undrawn
      }
    >
      {children}
    </Animated.View>
  );
}

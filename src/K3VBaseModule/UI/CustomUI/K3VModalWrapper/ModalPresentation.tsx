/*
 * Keeps a native modal mounted from opening until its leaving animation has ended. `isOpen` is
 * what the caller wants and `isShown` what is still on the screen; an effect compares them and
 * runs one shared `progress` value towards 1 or 0. That value drives both the backdrop's opacity
 * and the content's motion. When it has reached 0, `hide` unmounts the modal and tells the caller.
 */
import { memo, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Modal,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { FlashMessageHost } from '#/K3VBaseModule/Messages/FlashMessageHost';
import { BACKDROP } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { useBrowserBack } from '#/platform/page/browserBack';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { BlurFill } from '../BlurFill/BlurFill';
import { arriving, leaving, type Motion, motionStyle } from './motions';
import { usePageLock } from './usePageLock';

/**
 * Of these only `onShow` reaches the native modal as given: `animationType` picks a motion, and
 * the other two are set to fixed values.
 */
type PlainModalProps = Pick<
  ModalProps,
  'animationType' | 'statusBarTranslucent' | 'supportedOrientations' | 'onShow'
>;

export interface ModalPresentationProps extends PlainModalProps {
  readonly isVisible?: boolean;
  /** The plain modal's word for the same; `isVisible` wins. */
  readonly visible?: boolean;
  /**
   * Has no effect, as the modal is always drawn transparent.
   */
  readonly transparent?: boolean;
  /** Where the content stands: in the middle, with a margin, unless told otherwise. */
  readonly style?: StyleProp<ViewStyle>;
  /**
   * Wins over `animationType`. Leaving plays the same motion backwards.
   */
  readonly animationIn?: Motion;
  readonly animationInTiming?: number;
  readonly animationOutTiming?: number;
  readonly hasBackdrop?: boolean;
  readonly backdropColor?: string;
  /**
   * Doesn't apply to `customBackdrop`, which fades in to its own full strength.
   */
  readonly backdropOpacity?: number;
  /** Takes the whole backdrop's place, presses included. */
  readonly customBackdrop?: ReactNode;
  readonly onBackdropPress?: () => void;
  /** The system's back button, or Esc. */
  readonly onRequestClose?: () => void;
  /**
   * Wins over `onRequestClose` where both are given.
   */
  readonly onBackButtonPress?: () => void;
  /** Called once the modal is gone from the screen. */
  readonly onModalHide?: () => void;
  readonly 'aria-label'?: string;
  readonly children?: ReactNode;
}

/** What the caller cleared on closing stays drawn until it has left the screen. */
const Held = memo(
  ({ children }: { isOpen: boolean; children: ReactNode }) => children,
  (_, { isOpen }) => !isOpen,
);

/**
 * A type that isn't listed, such as 'none', ends up as 'zoomIn', as does no type.
 */
const MOTION_OF: Record<string, Motion> = { fade: 'fadeIn', slide: 'slideInUp' };

/** Shows its content over the page: quick to come, quicker to leave. */
export function ModalPresentation({
  isVisible,
  visible = false,
  transparent: _always,
  style,
  animationType,
  animationIn = MOTION_OF[animationType ?? ''] ?? 'zoomIn',
  animationInTiming = 200,
  animationOutTiming = 150,
  hasBackdrop = true,
  backdropColor = BACKDROP,
  backdropOpacity = 1,
  customBackdrop,
  onBackdropPress,
  onRequestClose,
  onBackButtonPress,
  onModalHide,
  'aria-label': label,
  children,
  ...modal
}: ModalPresentationProps) {
  const { height } = useWindowDimensions();
  const isOpen = isVisible ?? visible;
  const [isShown, setIsShown] = useState(isOpen);
  // Set during render, so React renders again at once and the modal mounts without an empty commit
  // first. There is no counterpart for closing: `isShown` must stay true until `hide`, or the
  // content would vanish without its animation.
  if (isOpen && !isShown) setIsShown(true);
  const [progress] = useState(() => new Animated.Value(0));
  // Follows `isShown`, so the page stays locked while the modal is leaving.
  usePageLock(isShown);
  const onBack = onBackButtonPress ?? onRequestClose;
  // Browser back is taken over only while open and only if someone handles it.
  useBrowserBack(isOpen && onBack !== undefined, () => onBack?.());

  const hide = useEffectEvent(() => {
    setIsShown(false);
    onModalHide?.();
  });
  // Reads the latest timings without making them a reason to animate again. Reopening halfway out
  // starts a new animation on the same value, which stops the old one with `finished` false;
  // `hide` is then skipped and the modal stays.
  const move = useEffectEvent((after?: () => void) =>
    Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: isOpen ? animationInTiming : animationOutTiming,
      easing: isOpen ? arriving : leaving,
      useNativeDriver: nativeDriver,
    }).start(({ finished }) => finished && after?.()),
  );
  // A modal that mounts closed does nothing here, so `onModalHide` isn't called for it. After
  // `hide` the effect runs once more and stops at the same test.
  useEffect(() => {
    if (isShown) move(isOpen ? undefined : hide);
  }, [isOpen, isShown]);

  if (!isShown) return null;
  // Scales the fade to the wanted strength: halfway in, with an opacity of 0.7, the backdrop
  // stands at 0.35.
  const dim = progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] });
  // The caller's props are spread first, so that the fixed ones below win.
  return (
    <Modal
      {...modal}
      {...{ 'aria-label': label }}
      visible
      transparent
      animationType="none"
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => onBack?.()}
    >
      {hasBackdrop && (
        <Animated.View
          style={[StyleSheet.absoluteFill, { opacity: customBackdrop ? progress : dim }]}
        >
          {customBackdrop ?? <BlurFill blurColor={backdropColor} onPress={onBackdropPress} />}
        </Animated.View>
      )}
      <Animated.View
        style={[
          styles.layer,
          motionStyle(animationIn, progress, height),
          !isOpen && styles.leaving,
        ]}
      >
        <View style={[styles.frame, style, !isOpen && styles.leaving]}>
          <Held isOpen={isOpen}>{children}</Held>
        </View>
      </Animated.View>
      <FlashMessageHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, pointerEvents: 'box-none' },
  // A second press on its button must not count again.
  leaving: { pointerEvents: 'none' },
  // Beside the content, presses reach the backdrop.
  frame: { flex: 1, margin: 20, justifyContent: 'center', pointerEvents: 'box-none' },
});

import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { BACKDROP } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { fixedToWindow, wideFrame } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useDialogFocus } from '#/platform/ui/dialogFocus';
import { stackOptions } from '#/platform/ui/stackNavigator';
import { BlurFill } from '../BlurFill/BlurFill';
import { usePageLock } from '../K3VModalWrapper/usePageLock';
import { ModalBox } from './ModalBox';
import { MODAL_STYLE, MODAL_TYPES, type ModalType } from './modalKinds';

export interface ModalWrapperProps {
  /** Size of the box in a wide window. */
  readonly webType?: ModalType;
  /** Place of the content on an upright screen. */
  readonly mobileType?: ModalType | '' | null;
  /** False leaves room for the status bar on an upright screen. */
  readonly isSafeArea?: boolean;
  /** False leaves a press beside the content without effect. */
  readonly onBackdropPress?: boolean;
  /** Calls `backDropPressAction` in place of going back. */
  readonly customBackDropPress?: boolean;
  readonly backDropPressAction?: (() => void) | null;
  /** False draws the content without a box around it. */
  readonly container?: boolean;
  /** Size of the box of kind "others". */
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** Of the box of any other kind. */
  readonly smallestWidth?: number;
  /** Mounts the content afresh once it has arrived, for what measures itself on mounting. */
  readonly refreshOnAnimationEnd?: boolean;
  /** By which a screen reader announces the dialog. */
  readonly 'aria-label'?: string;
  readonly children?: ReactNode;
}

const wholeWindow = isWeb() && fixedToWindow;

/** The frame of a modal screen: a box over the page in a wide window, else a sheet or a whole screen. */
export function ModalWrapper({
  webType = MODAL_TYPES.WEB_MODAL_REGULAR,
  mobileType = MODAL_TYPES.FULL_SCREEN,
  isSafeArea = true,
  onBackdropPress = true,
  customBackDropPress = false,
  backDropPressAction,
  container = true,
  containerStyle,
  smallestWidth,
  refreshOnAnimationEnd = false,
  'aria-label': label,
  children,
}: ModalWrapperProps) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const isWide = useIsWide();
  const place = isWide ? undefined : MODAL_STYLE[mobileType ?? ''];
  const isDialog = isWide || place !== undefined;

  function leave() {
    if (customBackDropPress && backDropPressAction) backDropPressAction();
    else handleSafeGoBack(navigation);
  }
  const dialog = useDialogFocus(isDialog, leave);
  usePageLock(isWide);
  // The frame dims the page; with the route's own backdrop it would be nearly black.
  useLayoutEffect(() => {
    if (isDialog) navigation.setOptions(stackOptions({ backdrop: 'transparent' }));
  }, [isDialog, navigation]);

  const backdrop = isDialog && (
    <BlurFill blurColor={BACKDROP} onPress={onBackdropPress ? leave : undefined} />
  );
  // A phone keeps its layout.
  const isBoxed = container && (isWide || isWeb());
  const content = isBoxed ? (
    <ModalBox
      isDrawn={isWide}
      type={webType}
      style={containerStyle}
      smallestWidth={smallestWidth}
      refreshes={refreshOnAnimationEnd}
    >
      {children}
    </ModalBox>
  ) : (
    children
  );
  if (!isWide) {
    return (
      <View
        ref={dialog}
        role={isDialog ? 'dialog' : undefined}
        aria-modal={isDialog || undefined}
        aria-label={label}
        style={[
          styles.upright,
          place,
          mobileType === MODAL_TYPES.BOTTOM_SHEET && [StyleSheet.absoluteFill, wholeWindow],
          { paddingTop: isSafeArea ? 0 : top },
        ]}
      >
        {backdrop}
        {content}
      </View>
    );
  }
  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={label}
      style={[styles.wide, isWeb() && wideFrame]}
    >
      {backdrop}
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  upright: { flex: 1 },
  wide: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

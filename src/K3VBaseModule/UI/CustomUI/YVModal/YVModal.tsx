/*
 * Shows a box over the page, in the middle or at the bottom edge, with an optional title, the
 * caller's content and a round close button. Whether it is visible is the caller's state: a press
 * beside it, the close button and the system's own request all end in the same callback, and the
 * dialog goes when the caller then changes `isVisible`. The box sits in a view that makes room for
 * the keyboard.
 */
import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StatusBar,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isLandscapeDevice, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { CloseButton } from '../CloseButton/CloseButton';
import { K3VModalWrapper } from '../K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '../K3VText/K3VText';

interface YVModalProps extends Pick<TestIdProps, 'screenName'> {
  readonly isVisible: boolean;
  /**
   * It must set `isVisible` to false; nothing in here hides the dialog by itself.
   */
  readonly requestClose: () => void;
  /** False keeps the dialog when someone presses beside it. */
  readonly dialogCancelable?: boolean;
  readonly title?: string | null;
  readonly titleId?: string;
  /** For a dialog that shows no title. */
  readonly 'aria-label'?: string;
  /**
   * False takes away only the button. The system's request to close, such as Android's back
   * button, still reaches `requestClose`.
   */
  readonly showClose?: boolean;
  readonly closeId?: string;
  /** At the bottom of the screen in the phone app. */
  readonly mobileBottomPosition?: boolean;
  /** At the bottom everywhere. */
  readonly bottomPosition?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/**
 * Shared by the button and the title's right padding, so that a long title doesn't run under the
 * button. Change both through this one value.
 */
const CLOSE_SIZE = 38;

// A site's window may be lower than the form, so there the box scrolls whole.
const scrolling = (isWeb() ? { overflowY: 'auto' } : {}) as ViewStyle;

/**
 * The `box-none` of `keyboard` lets presses beside the box through to the backdrop, though that
 * view spans the full width. `content` may shrink on devices, so that a scrolling child fits under
 * the height limit; on the web it keeps its height and the box scrolls instead. `boxAtBottom`
 * squares the two corners that touch the screen's edge, so it has to follow `box` in the style
 * list.
 */
const useStyles = makeStyles((colors) => ({
  frame: { margin: 0, paddingHorizontal: 15, paddingVertical: 30, alignItems: 'center' },
  atBottom: { justifyContent: 'flex-end', paddingHorizontal: 0, paddingVertical: 0 },
  keyboard: { width: '100%', maxHeight: '100%', alignItems: 'center', pointerEvents: 'box-none' },
  box: {
    width: '100%',
    maxWidth: 445,
    maxHeight: '100%',
    ...scrolling,
    ...dialogSurface(colors, '0 11px 15px rgba(0, 0, 0, 0.2)'),
    ...(isLandscapeDevice
      ? { borderRadius: 10, paddingVertical: 25, paddingHorizontal: 20 }
      : { borderRadius: 18, paddingVertical: 30, paddingHorizontal: 15 }),
  },
  boxAtBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: {
    width: '95%',
    paddingRight: CLOSE_SIZE,
    marginTop: -10,
    marginBottom: 10,
    color: colors.black,
    ...typography('BOLD', 20),
  },
  close: {
    position: 'absolute',
    top: 10,
    right: 8,
    zIndex: 1,
    ...circle(CLOSE_SIZE),
    backgroundColor: colors.grey,
  },
  content: { flexShrink: isWeb() ? 0 : 1, paddingTop: 10 },
}));

/** A dialog for short forms and free content, clear of the on-screen keyboard. */
export function YVModal({
  isVisible,
  requestClose,
  dialogCancelable = true,
  title,
  titleId = 'title',
  'aria-label': label,
  showClose = true,
  closeId,
  screenName,
  mobileBottomPosition = false,
  bottomPosition = false,
  style,
  children,
}: YVModalProps) {
  const styles = useStyles();
  // With only `mobileBottomPosition` set, a phone gets a box that slides up from the bottom, while
  // the site still gets one that zooms in at the middle.
  const isAtBottom = bottomPosition || (mobileBottomPosition && !isWeb());
  // The keyboard offset adds 30 to the status bar's height: 24 gives 54, and where the platform
  // reports no height it is just 30. An empty title falls back to the `aria-label`, so the dialog
  // keeps a name for screen readers.
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      style={[styles.frame, isAtBottom && styles.atBottom, style]}
      animationIn={isAtBottom ? 'fadeInUp' : 'zoomIn'}
      onBackdropPress={dialogCancelable ? requestClose : undefined}
      onRequestClose={requestClose}
      aria-label={title || label}
    >
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={(StatusBar.currentHeight ?? 0) + 30}
        style={styles.keyboard}
      >
        <View style={[styles.box, isAtBottom && styles.boxAtBottom]}>
          {title ? (
            <K3VText
              screenName={screenName}
              id={titleId}
              role="heading"
              aria-level={2}
              style={styles.title}
            >
              {title}
            </K3VText>
          ) : null}
          <View style={styles.content}>{children}</View>
          {showClose && (
            <CloseButton
              screenName={screenName}
              id={closeId}
              size={18}
              style={styles.close}
              onPress={requestClose}
            />
          )}
        </View>
      </KeyboardAvoidingView>
    </K3VModalWrapper>
  );
}

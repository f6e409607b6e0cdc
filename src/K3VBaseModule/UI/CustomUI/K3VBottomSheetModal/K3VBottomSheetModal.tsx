/*
 * Draws a modal sheet that slides up from the bottom, with an optional title, a body and two
 * buttons. The backdrop, the close button, the drag and the wrapper's own close request are all
 * handed one function, which calls requestClose. The sheet keeps no visibility of its own, so it
 * stays until the caller turns isVisible off. The two answers run only their own handlers, so a
 * caller who wants the sheet gone after an answer must see to that there.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { SheetHandle } from '../BottomSheet/SheetHandle';
import { useSheetDrag } from '../BottomSheet/useSheetDrag';
import { CloseButton } from '../CloseButton/CloseButton';
import { K3VModalWrapper } from '../K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { useBottomSheetStyles } from './useBottomSheetStyles';

interface K3VBottomSheetModalProps {
  readonly isVisible: boolean;
  readonly requestClose?: () => void;
  readonly title?: string | null;
  /**
   * This and the other two style props stay together in `looks` and are laid over the sheet's own
   * styles, so their values win.
   */
  readonly titleWrapperStyle?: StyleProp<ViewStyle>;
  readonly description?: string | null;
  readonly descriptionTextStyle?: StyleProp<TextStyle>;
  readonly descriptioWrapperStyle?: StyleProp<ViewStyle>;
  /** The body in place of the description. */
  readonly customView?: ReactNode;
  /**
   * Both buttons are drawn whatever is passed; a missing text leaves its button without a label.
   */
  readonly negativeButtonText?: string;
  readonly negativeButtonClicked?: () => void;
  readonly positiveButtonText?: string;
  readonly positiveButtonClicked?: () => void;
  readonly negativeButtonId?: string;
  readonly positiveButtonId?: string;
  readonly screenName?: string;
  readonly onModalHide?: () => void;
}

/** A question at the bottom of the screen, with two answers side by side. */
export function K3VBottomSheetModal({
  isVisible,
  requestClose,
  title,
  description,
  customView,
  negativeButtonText,
  negativeButtonClicked,
  positiveButtonText,
  positiveButtonClicked,
  negativeButtonId = VIEW_ID.MODAL_NEGATIVE_BUTTON,
  positiveButtonId = VIEW_ID.MODAL_POSITIVE_BUTTON,
  screenName = 'Modal',
  onModalHide,
  ...looks
}: K3VBottomSheetModalProps) {
  const colors = useColors();
  const styles = useBottomSheetStyles();
  // Wrapped so that a missing requestClose makes closing do nothing instead of failing.
  const close = () => requestClose?.();
  const drag = useSheetDrag(close);
  // A description that fails this check draws no text, and the title then goes without its extra
  // padding below.
  const hasDescription = isValidString(description);

  // Built once and placed in one of two rows: beside the title if there is one, otherwise beside
  // the body. The two conditions exclude each other, so one close button shows in either case.
  const closeButton = (
    <CloseButton
      screenName={screenName}
      id={VIEW_ID.DELETE_POPUP_MODAL_CLOSE_ICON}
      size={20}
      style={styles.close}
      onPress={close}
    />
  );
  // Shown only where customView is null or undefined. A customView of false counts as given and
  // leaves the body empty, even with a description.
  const text = hasDescription ? (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.MODAL_DESCRIPTION_TEXT}
      style={[styles.description, looks.descriptionTextStyle]}
    >
      {description}
    </K3VText>
  ) : null;

  // The modal is announced by its title, or by its description where the title is empty. With
  // neither, the label is left out instead of being an empty string.
  return (
    <K3VModalWrapper
      visible={isVisible}
      style={styles.frame}
      animationIn="slideInUp"
      animationInTiming={250}
      animationOutTiming={250}
      onBackdropPress={close}
      onRequestClose={close}
      onModalHide={onModalHide}
      aria-label={title || description || undefined}
    >
      <Animated.View {...drag.handlers} style={[styles.sheet, drag.style]}>
        <SheetHandle />
        {title ? (
          <View style={[styles.row, looks.titleWrapperStyle]}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.MODAL_TITLE_TEXT}
              role="heading"
              aria-level={2}
              style={[styles.title, hasDescription && styles.titleOverText]}
            >
              {title}
            </K3VText>
            {closeButton}
          </View>
        ) : null}
        <View style={[styles.row, looks.descriptioWrapperStyle]}>
          {customView ?? text}
          {!title && closeButton}
        </View>
        <View style={styles.buttons}>
          <K3VTouchableOpacity
            screenName={screenName}
            id={negativeButtonId}
            style={styles.button}
            onPress={negativeButtonClicked}
          >
            <K3VText style={[styles.label, { color: brandText(colors) }]}>
              {negativeButtonText}
            </K3VText>
          </K3VTouchableOpacity>
          <K3VTouchableOpacity
            screenName={screenName}
            id={positiveButtonId}
            style={[styles.button, { backgroundColor: colors.primaryColor }]}
            onPress={positiveButtonClicked}
          >
            <K3VText style={[styles.label, { color: colors.buttonTextColor }]}>
              {positiveButtonText}
            </K3VText>
          </K3VTouchableOpacity>
        </View>
      </Animated.View>
    </K3VModalWrapper>
  );
}

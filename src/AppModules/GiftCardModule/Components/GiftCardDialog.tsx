/*
 * Frames any content as a modal card with a close button, a heading and a scrolling body. It keeps
 * no state of its own: the cross and the wrapper's backdrop action both call `onClose`, and the
 * caller has to take the dialog away. Taps that a child handles still work while the keyboard is
 * open, so a button needs no second press.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import {
  ModalWrapper,
  type ModalWrapperProps,
} from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useGiftCardPopupStyle } from '../Styles/GiftCardPopupStyle';

/**
 * These two props are passed to `ModalWrapper` untouched; the rest of its setup is fixed here.
 */
interface GiftCardDialogProps extends Pick<ModalWrapperProps, 'webType' | 'onBackdropPress'> {
  /**
   * Serves as the visible heading and as the modal's accessible label.
   */
  readonly title: string;
  readonly titleId: string;
  readonly closeId: string;
  readonly onClose: () => void;
  readonly children: ReactNode;
}

/** A card in the middle of the page, with its cross at the top right. It stays above the keyboard. */
export function GiftCardDialog({
  title,
  titleId,
  closeId,
  onClose,
  children,
  ...frame
}: GiftCardDialogProps) {
  const styles = useGiftCardPopupStyle();
  // Narrow screens get the placing and container styles; wide ones drop both and style the
  // scrolled content instead.
  const isWide = useIsWide();
  // The ids of the cross and the title are therefore filed under the basket screen, whoever opens
  // the dialog.
  const screenName = SCREEN_NAME.BASKET_SCREEN;
  return (
    <ModalWrapper
      {...frame}
      mobileType={MODAL_TYPES.WEB_MODAL_REGULAR}
      containerStyle={styles.wideBox}
      customBackDropPress
      backDropPressAction={onClose}
      aria-label={title}
    >
      <KeyboardAvoidingView behavior="padding" style={!isWide && styles.place}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={isWide ? undefined : styles.container}
          contentContainerStyle={[styles.content, isWide && styles.wideContainer]}
        >
          <CloseButton
            screenName={screenName}
            id={closeId}
            size={22}
            style={styles.closeIcon}
            onPress={onClose}
          />
          <K3VText
            screenName={screenName}
            id={titleId}
            role="heading"
            aria-level={2}
            style={styles.title}
          >
            {title}
          </K3VText>
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </ModalWrapper>
  );
}

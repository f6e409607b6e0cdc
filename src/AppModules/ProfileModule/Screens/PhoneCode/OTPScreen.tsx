/*
 * Lays out the card in which a code is typed and shows what usePhoneCode says of it. That hook
 * gets the route's params and returns the title, the error, the code and the handlers; this screen
 * adds the focus and the layout. Typed text goes to the hook through type and comes back as code,
 * so the field shows what the hook accepted and not simply what was typed. The close button and
 * the backdrop share one handler.
 */
import { useEffect, useRef } from 'react';
import { KeyboardAvoidingView, type TextInputInstance, type TextStyle, View } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { FormMessage } from '#/K3VBaseModule/UI/Form/FormMessage';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { VIEW_ID } from '../../ProfileViewIds';
import { OTPResendButton } from './OTPResendButton';
import { useCodeStyles } from './useCodeStyles';
import { digitsIn, usePhoneCode } from './usePhoneCode';

const SCREEN = SCREEN_OPTIONS.OTP_SCREEN.route_name;
/**
 * In milliseconds, from the mount or the closing of the check until the field takes the focus.
 */
const FOCUS_AFTER = 200;

// The line below shows the focus. Plain, as the browser's own would win over a registered style.
const withoutOutline: TextStyle = { outlineWidth: 0 };

/** The check that a person types takes the focus; the field gets it back. */
function useFieldFocus() {
  const field = useRef<TextInputInstance>(null);
  const isCheckOpen = useAppSelector(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  // Runs at mount and at each change of isCheckOpen. If the check opens 150 ms after the mount,
  // the cleanup stops the timer before its 200 ms are over, so the field can't take the focus away
  // from the check. The same cleanup stops it when the screen goes.
  useEffect(() => {
    if (isCheckOpen) return;
    // The field is looked up when the timer fires, not when it is set; the ref is null while no
    // input is mounted, and then nothing happens.
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, [isCheckOpen]);
  return field;
}

/** Proves a phone number by the code that was sent to it. */
export default function OTPScreen({ route }: ScreenProps<'otp_screen_modal'>) {
  const styles = useCodeStyles();
  const isWide = useIsWide();
  const field = useFieldFocus();
  // When isUnsent changes, so does the key of the resend button, which is then mounted afresh with
  // a new countdown: 0 s if no code went out, so that it can be asked for at once, or undefined,
  // which falls back to the button's own 30 s. Without the key the old countdown would live on.
  const { title, error, isUnsent, code, length, kind, isOverLimit, type, resend, close } =
    usePhoneCode(route.params);
  usePageLock(true);
  // The field's length counts digits alone, so with a length of 6 the text "482 913" still fits
  // although it has seven characters. Once the limit of tries is exceeded the field can't be
  // edited and the resend button is gone, which leaves closing. Without an error a single space is
  // shown, so the message below the field is never empty.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.WEB_MODAL_REGULAR}
      customBackDropPress
      backDropPressAction={close}
      aria-label={title}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.place}>
        <View style={[styles.card, !isWide && styles.narrowCard]}>
          <K3VText
            screenName={SCREEN}
            id={VIEW_ID.VERIFY_NUMBER_TEXT}
            role="heading"
            aria-level={1}
            style={styles.title}
          >
            {title}
          </K3VText>
          <K3VView
            screenName={SCREEN}
            id={VIEW_ID.OTP_TEXT_INPUT}
            style={[styles.frame, error ? styles.frameInError : undefined]}
          >
            <K3VTextInput
              screenName={SCREEN}
              id={VIEW_ID.OTP_TEXT_INPUT}
              inputRef={field}
              aria-label={title}
              value={code}
              onChangeText={type}
              keyboardType="numeric"
              inputMode="numeric"
              textContentType="oneTimeCode"
              autoComplete="one-time-code"
              maxLength={length}
              lengthOf={(text) => digitsIn(text).length}
              editable={!isOverLimit}
              style={[styles.code, isOverLimit && styles.codeOverLimit, withoutOutline]}
            />
          </K3VView>
          <FormMessage screenName={SCREEN} id={VIEW_ID.OTP_ERROR_MSG_TEXT} style={styles.error}>
            {error ?? ' '}
          </FormMessage>
          {!isOverLimit && (
            <OTPResendButton
              key={isUnsent ? 'unsent' : 'sent'}
              second={isUnsent ? 0 : undefined}
              screenName={SCREEN}
              type={kind}
              onPress={resend}
            />
          )}
          <CloseButton
            screenName={SCREEN}
            id={VIEW_ID.RESET_VERIFY_OTP}
            size={20}
            style={styles.close}
            onPress={close}
          />
        </View>
      </KeyboardAvoidingView>
    </ModalWrapper>
  );
}

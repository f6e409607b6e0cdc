/*
 * Takes a coupon code and offers buttons whose meaning depends on the last answer: apply and
 * remove as a rule, sign in and close where the refusal asks for signing in. The entry keeps the
 * typed text itself and reads loading and refusal from the store, while the host supplies the
 * error text and the handlers. Opening, typing and applying clear the stored refusal, so that a
 * message doesn't outlast the code it was about.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance, View } from 'react-native';
import { useAllergyInstructionModalStyle } from '#/AppModules/MenuModule/Styles/AllergyInstructionModalStyle';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { YVModal } from '#/K3VBaseModule/UI/CustomUI/YVModal/YVModal';
import { FormMessage } from '#/K3VBaseModule/UI/Form/FormMessage';
import { validAlphaNumericRegex } from '#/K3VBaseModule/Utils/InputText';
import { resetErrorResponseForCoupon } from '../../BasketCheckoutActions';
import { COUPON_NEEDS_SIGNIN_ERROR_CODE, SCREEN_NAME } from '../../BasketConstants';
import { VIEW_ID } from '../../BasketViewIds';

interface CouponEntryProps {
  /** The code on the basket, or "". */
  readonly coupon: string;
  readonly errorText: string;
  readonly handleApplyCoupon: (code: string) => void;
  readonly onRemove: () => void;
  readonly onCloseHandler: () => void;
}

const screenName = SCREEN_NAME.BASKET_SCREEN;
const LONGEST_CODE = 15;
/**
 * Measures what remains after filtering, so separators don't use up the limit: "tasty-10" counts
 * as 7 and not as 8.
 */
const lengthOfCode = (text: string) => validAlphaNumericRegex(text).length;
/** The dialog has arrived by then; before, a phone would drop the focus. */
const FOCUS_AFTER_MS = 150;

/** Lives as long as the dialog is open, so each opening starts with the applied code. */
function CouponEntry(props: CouponEntryProps) {
  const { coupon, errorText, onCloseHandler } = props;
  const styles = useAllergyInstructionModalStyle();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const input = useRef<TextInputInstance>(null);
  // The field keeps the text as it was typed, and the filtered code is what gets submitted:
  // "tasty-10" stays visible while "tasty10" is handed over.
  const [typed, setTyped] = useState(coupon);
  const code = validAlphaNumericRegex(typed);
  // A code that has just been applied closes the dialog; it mustn't change its buttons on the way.
  const [hadCoupon] = useState(coupon !== '');
  const isLoading = useAppSelector((state) => state.basketState.isCouponLoading);
  const isRefused = useAppSelector((state) => Boolean(state.basketState.lookupCouponErrorResponse));
  // Number() makes the comparison work whether the code is held as a number or as a string.
  const needsSignIn = useAppSelector(
    ({ basketState }) =>
      Number(basketState.lookupCouponErrorResponseCode) === COUPON_NEEDS_SIGNIN_ERROR_CODE,
  );
  // A refusal from an earlier opening is still in the store and would show at once, so it is
  // cleared first. The cleanup drops the timer when the dialog closes before it fires.
  useEffect(() => {
    dispatch(resetErrorResponseForCoupon());
    const timer = setTimeout(() => input.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [dispatch]);

  // The refusal belongs to the text before the change. Clearing it also turns SIGN IN and CLOSE
  // back into the usual buttons.
  function type(text: string) {
    setTyped(text);
    dispatch(resetErrorResponseForCoupon());
  }
  // Serves the button and the keyboard's done key alike, so where signing in is asked for, both
  // lead there instead of sending the code again.
  function submit() {
    if (!needsSignIn) {
      // A second refusal is said too.
      dispatch(resetErrorResponseForCoupon());
      // An empty code is passed on too. The host answers it with an error of its own.
      props.handleApplyCoupon(code);
      return;
    }
    // The redirect to the basket is dispatched before the sign-in opens, and this dialog closes
    // last.
    dispatch(redirectRouteAction('basket'));
    handleNavigation('social_login_modal', { hideGuest: true });
    onCloseHandler();
  }
  /** Where only signing in is missing, an applied coupon stays. */
  function leave() {
    // The refused code isn't the one on the basket: with FIVER applied and MEMBERS asking for a
    // sign-in, closing must leave FIVER alone, and onRemove would take it off.
    if (needsSignIn) dispatch(resetErrorResponseForCoupon());
    else props.onRemove();
    onCloseHandler();
  }
  // Both buttons share these props. "as const" keeps "outlined" a literal type instead of widening
  // it to string.
  const button = {
    screenName,
    mode: 'outlined',
    uppercase: true,
    style: styles.deleteButton,
    buttonTextStyle: styles.deleteButtonText,
  } as const;
  // The first button shows while signing in is asked for, or while a coupon that was there at the
  // opening is still there. In a dialog that was opened empty, a code that has just been applied
  // doesn't bring up REMOVE.
  return (
    <>
      <K3VTextInput
        inputRef={input}
        screenName={screenName}
        id={VIEW_ID.COUPON_CODE_TEXT_INPUT}
        aria-label={texts.ENTER_COUPON_CODE}
        value={typed}
        maxLength={LONGEST_CODE}
        lengthOf={lengthOfCode}
        autoCapitalize="characters"
        returnKeyType="done"
        // The focus stays, for a correction.
        submitBehavior="submit"
        onChangeText={type}
        onSubmitEditing={submit}
        style={[
          styles.textInput,
          styles.couponCode,
          code !== '' && styles.textInputWrapperWithValue,
          isRefused && styles.textInputError,
        ]}
      />
      <FormMessage screenName={screenName} id={VIEW_ID.ERROR_TEXT} style={styles.errorStyle}>
        {errorText}
      </FormMessage>
      <View style={styles.bottomButton}>
        {(needsSignIn || (hadCoupon && coupon !== '')) && (
          <K3VButton
            {...button}
            id={VIEW_ID.REMOVE_BUTTON}
            title={needsSignIn ? texts.CLOSE : texts.REMOVE}
            onPress={leave}
          />
        )}
        <K3VButton
          {...button}
          id={VIEW_ID.APPLY_BUTTON}
          title={needsSignIn ? texts.SIGN_IN : texts.APPLY}
          loading={isLoading}
          onPress={submit}
        />
      </View>
    </>
  );
}

/** Where a coupon's code is typed, applied and taken off. */
export function CouponTextFieldComponentModal({
  isCouponModal,
  ...entry
}: CouponEntryProps & { readonly isCouponModal: boolean }) {
  const { ENTER_COUPON_CODE } = useTexts();
  // Used by the modal and by the entry, so the keyboard goes down after signing in or removing as
  // well. When an applied code closes the dialog, the host does so directly and this isn't run.
  function close() {
    entry.onCloseHandler();
    Keyboard.dismiss();
  }
  // In the entry below, onCloseHandler has to follow the spread, because the later prop wins. The
  // other way round, the entry would get the host's handler and leave the keyboard up.
  return (
    <YVModal
      isVisible={isCouponModal}
      requestClose={close}
      title={ENTER_COUPON_CODE}
      titleId={VIEW_ID.ENTER_COUPON_TEXT}
      closeId={VIEW_ID.CLOSE_ICON}
      screenName={screenName}
      mobileBottomPosition
    >
      <CouponEntry {...entry} onCloseHandler={close} />
    </YVModal>
  );
}

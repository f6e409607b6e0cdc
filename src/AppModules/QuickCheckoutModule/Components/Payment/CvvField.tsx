/*
 * Takes the security code for the saved card and shows one line of error below the field. The code
 * and the digits-only flag live with the caller, while a refused code is marked in the store.
 * Typed text comes back from CvvInput to change, which either raises the flag or passes the code
 * on and clears both errors. Through the ref the caller can focus the field or report a refusal to
 * the form.
 */
import { type Ref, useId, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { Keyboard, View } from 'react-native';
import { showCVVErrorAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Form } from '#/K3VBaseModule/UI/Form/Form';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { CvvError } from './CvvError';
import { CvvInput } from './CvvInput';
import { usePaymentCardStyle } from './paymentCardStyle';
import { useCvvForm } from './useCvvForm';

const screenName = 'checkout';
/** The page scrolls to the field and its error by this id. */
export const CVV_ELEMENT_ID = 'checkout_cvv';

export interface CvvState {
  readonly cvv: string;
  readonly setCvv: (cvv: string) => void;
  /** Something else than a digit was typed. */
  readonly numbersOnlyCvvError: boolean;
  readonly setNumbersOnlyCvvError: (isWrong: boolean) => void;
}

export interface CvvHandle {
  focusCvv(): void;
  /** Call it with the change that marks the code as wrong. */
  refuse(): void;
}

/** The security code of the checkout's saved card. */
export function CvvField({
  ref,
  cvv,
  setCvv,
  numbersOnlyCvvError,
  setNumbersOnlyCvvError,
}: CvvState & { readonly ref?: Ref<CvvHandle> }) {
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const input = useRef<TextInputInstance>(null);
  const isPaying = useAppSelector(({ basketState }) => basketState.showOrderProcessingLoader);
  const isRefused = useAppSelector(({ basketState }) => basketState.showCVVError);
  const errorId = useId();
  const refusal = isRefused ? texts.PLEASE_ENTER_VALID_CVV : undefined;
  // The hint about digits goes before the refusal when both hold. The chosen text reaches the
  // form, the input and the line below, so the three agree.
  const fault = numbersOnlyCvvError ? texts.ONLY_NUMBERS_ALLOWED : refusal;
  const { form, refuse } = useCvvForm(fault);
  // Has no list of dependencies, so the handle is made anew after each render and holds the refuse
  // function of the latest one.
  useImperativeHandle(ref, () => ({ focusCvv: () => input.current?.focus(), refuse }));

  // Text with anything but digits is dropped and the old code stays: with "12" entered, "12a"
  // raises the flag and leaves "12". "123" then clears the flag and is stored. An empty text has
  // no wrong character, so the field can be cleared.
  function change(next: string) {
    if (/\D/.test(next)) {
      setNumbersOnlyCvvError(true);
      return;
    }
    if (numbersOnlyCvvError) setNumbersOnlyCvvError(false);
    setCvv(next);
    // Any accepted change takes back the refusal, since the refused code is no longer the one in
    // the field. The early return above leaves the refusal in the store.
    dispatch(showCVVErrorAction(false));
  }

  return (
    <View id={CVV_ELEMENT_ID}>
      <Form form={form} onSubmit={Keyboard.dismiss}>
        <View style={styles.cvv}>
          <CvvInput
            inputRef={input}
            screenName={screenName}
            id={VIEW_ID.CVV_TEXT_INPUT}
            label={texts.CVV}
            cvv={cvv}
            onChangeCvv={change}
            isEditable={!isPaying}
            style={styles.cvvInput}
            fault={fault}
            errorId={errorId}
          />
        </View>
      </Form>
      {fault && <CvvError nativeID={errorId} screenName={screenName} text={fault} />}
    </View>
  );
}

import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { View } from 'react-native';
import { showCVVErrorAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { CvvError } from './CvvError';
import { CvvInput } from './CvvInput';
import { usePaymentCardStyle } from './paymentCardStyle';

const screenName = 'checkout';

export interface CvvState {
  readonly cvv: string;
  readonly setCvv: (cvv: string) => void;
  /** Something else than a digit was typed. */
  readonly numbersOnlyCvvError: boolean;
  readonly setNumbersOnlyCvvError: (isWrong: boolean) => void;
}

export interface CvvHandle {
  focusCvv(): void;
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
  useImperativeHandle(ref, () => ({ focusCvv: () => input.current?.focus() }));

  function change(next: string) {
    if (/\D/.test(next)) {
      setNumbersOnlyCvvError(true);
      return;
    }
    if (numbersOnlyCvvError) setNumbersOnlyCvvError(false);
    setCvv(next);
    dispatch(showCVVErrorAction(false));
  }

  const error = numbersOnlyCvvError ? texts.ONLY_NUMBERS_ALLOWED : texts.PLEASE_ENTER_VALID_CVV;
  const hasError = numbersOnlyCvvError || Boolean(isRefused);
  return (
    <View>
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
          aria-invalid={hasError}
        />
      </View>
      {hasError && <CvvError screenName={screenName} text={error} />}
    </View>
  );
}

/*
 * Asks for the security code of the selected card and offers the button that pays with it. The
 * code, its fault and the paying flag belong to the payment object from the parent; this component
 * decides when to focus the field and when to forget the code. A change of card clears the code at
 * once and moves the focus to the field a little later.
 */
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { Keyboard, View } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { CvvError } from '#/AppModules/QuickCheckoutModule/Components/Payment/CvvError';
import { CvvInput } from '#/AppModules/QuickCheckoutModule/Components/Payment/CvvInput';
import { PayButton } from '#/AppModules/QuickCheckoutModule/Components/Payment/PayButton';
import { usePaymentCardStyle } from '#/AppModules/QuickCheckoutModule/Components/Payment/paymentCardStyle';
import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Form } from '#/K3VBaseModule/UI/Form/Form';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import type { LinkPayment } from '../../Screens/PayLink/useLinkPayment';

const screenName = SCREEN_NAME.PBL_SCREEN;
const FOCUS_AFTER_MS = 600;

interface CardPaymentComponentProps {
  readonly paymentType: string;
  /** What the card pays. */
  readonly balance: number;
  /**
   * Shared with the parent, which reads the same code when onCardPayClick fires.
   */
  readonly payment: LinkPayment;
  readonly onCardPayClick: () => void;
}

/** The chosen card's security code, and the button that pays by it. */
export function CardPaymentComponent({
  paymentType,
  balance,
  payment,
  onCardPayClick,
}: CardPaymentComponentProps) {
  const { cvv, fault, form, isPaying, onChangeText, clearCvv } = payment;
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const input = useRef<TextInputInstance>(null);
  const timer = useTimer();
  // Links the fault text under the row with the input it is about.
  const errorId = useId();
  // Selects the id alone, so other changes to the card object don't restart the effects below.
  const cardId = useAppSelector((state) => state.orderManagementState.selectedCardId?.id);

  // Reads the code of the moment when the timer fires. A plain closure would keep the one from
  // before the card changed and hand the old card's code back 600 ms after it was cleared.
  const askForCode = useEffectEvent(() => {
    input.current?.focus();
    onChangeText(cvv);
  });
  useEffect(() => {
    timer.start(FOCUS_AFTER_MS, () => askForCode());
    // Stops a pending focus when the card changes again or the component goes away.
    return timer.stop;
  }, [cardId, timer]);

  // A code holds for one card and one attempt.
  const forget = useEffectEvent(() => clearCvv());
  useEffect(() => {
    // Runs on mount, on a new payment type or card, and when a payment ends. While one is running
    // the code stays, and a card changed meanwhile is dealt with once isPaying turns false.
    if (!isPaying) forget();
  }, [paymentType, cardId, isPaying]);

  // The field and the button are locked during a payment. The title shows two decimals, so a
  // balance of 12.5 reads 12.50.
  return (
    <>
      <View style={[styles.row, { marginTop: 8 }]}>
        <View style={{ width: 130 }}>
          <Form form={form} onSubmit={Keyboard.dismiss}>
            <CvvInput
              inputRef={input}
              screenName={screenName}
              id={VIEW_ID.CVV_TEXT_INPUT}
              label={texts.CVV}
              cvv={cvv}
              onChangeCvv={onChangeText}
              isEditable={!isPaying}
              style={styles.cvvInput}
              fault={fault}
              errorId={errorId}
            />
          </Form>
        </View>
        <View style={{ flex: 1 }}>
          <PayButton
            isPBL
            type={paymentType}
            title={`${texts.PAY} ${balance.toFixed(2)}`}
            disabled={isPaying}
            onPress={onCardPayClick}
          />
        </View>
      </View>
      {fault && <CvvError nativeID={errorId} screenName={screenName} text={fault} />}
    </>
  );
}

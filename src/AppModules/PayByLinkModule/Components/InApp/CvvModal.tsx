/*
 * Opens a dialog that takes a card's security code and hands it to the parent. The code lives in
 * this component's state: typing goes through change, and both pay and cancel empty it, so an
 * attempt never starts with the code of the one before. Whether the dialog is visible is up to the
 * parent, which is told through requestClose when the customer gives up.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { CvvInput } from '#/AppModules/QuickCheckoutModule/Components/Payment/CvvInput';
import { SHORTEST_CVV } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { PAYMENT_TYPE_LOG } from '#/AppModules/QuickCheckoutModule/QuickCheckoutEvents';
import { getLogPaymentClicks } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Form, useForm } from '#/K3VBaseModule/UI/Form/Form';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

/**
 * Local ids of this dialog; the one of the input also goes into the payment log.
 */
const VIEW_ID = {
  VERIFY_CARD_TEXT: 'verify_card_text',
  CVV_TEXT_INPUT: 'cvv_text_input',
  PAY_BUTTON: 'pay_button',
  CANCEL_BUTTON: 'cancel_button',
} as const;

interface CvvModalProps {
  readonly isVisible: boolean;
  readonly payClicked: (cvv: string) => void;
  readonly cancelClicked: () => void;
  /**
   * Called just before cancelClicked, for the cancel button, a press beside the dialog and the
   * system's close request alike.
   */
  readonly requestClose: () => void;
  /** False keeps it when somebody presses beside it. */
  readonly dialogCancelable?: boolean;
  /**
   * Replaces the default error text; an empty string falls back to the default. The error flag
   * itself comes from showError.
   */
  readonly errorMsg?: Text;
  readonly screenName?: string;
}

/** Asks for the card's security code when its bank wants it. */
export function CvvModal({
  isVisible,
  payClicked,
  cancelClicked,
  requestClose,
  dialogCancelable = true,
  errorMsg,
  screenName = 'Verify Card',
}: CvvModalProps) {
  const styles = useStyles();
  const { primaryColor } = useColors();
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const [cvv, setCvv] = useState('');
  // Set by pressing pay and cleared by typing, so nobody is told off for a code that is still half
  // typed.
  const [showError, setShowError] = useState(false);
  const form = useForm();

  function change(text: string) {
    // Drops everything but digits, so a pasted '12 3a' becomes '123' and the length below counts
    // digits alone.
    const digits = text.replace(/\D/g, '');
    setCvv(digits);
    // Takes the error away as soon as the code is long enough; a shorter one leaves the flag as it
    // was.
    if (digits.length >= SHORTEST_CVV) setShowError(false);
  }
  function pay() {
    // Judged on the code as it stood at the press, before it is emptied below.
    setShowError(cvv.length < SHORTEST_CVV);
    form.refuse();
    payClicked(cvv);
    // Bypasses change, so an error raised above stays visible over the emptied field until enough
    // digits are typed again. The parent already has the code, since the state change doesn't
    // touch the value passed to it.
    setCvv('');
    // Read at the time of the press, and the entry holds the field's id, not the code.
    if (getLogPaymentClicks(getState()))
      dispatch(sendYvErrorLog(`${PAYMENT_TYPE_LOG}${VIEW_ID.CVV_TEXT_INPUT}`));
  }
  // Also handles the wrapper's close request, which dialogCancelable does not switch off; that
  // flag governs the press on the backdrop.
  function cancel() {
    requestClose();
    cancelClicked();
    setCvv('');
  }
  // Submitting from the keyboard just puts the keyboard away; paying takes a press of the button.
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      aria-label={texts.VERIFY_CARD}
      onRequestClose={cancel}
      onBackdropPress={dialogCancelable ? cancel : undefined}
    >
      <View style={styles.box}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.VERIFY_CARD_TEXT}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {texts.VERIFY_CARD}
        </K3VText>
        <Form form={form} onSubmit={Keyboard.dismiss}>
          <CvvInput
            screenName={screenName}
            id={VIEW_ID.CVV_TEXT_INPUT}
            label={texts.ENTER_CVV}
            required
            autoFocus
            cvv={cvv}
            onChangeCvv={change}
            error={showError}
            errorText={errorMsg || texts.PLEASE_ENTER_VALID_CVV}
          />
        </Form>
        <View style={styles.buttons}>
          <K3VButton
            mode="outlined"
            screenName={screenName}
            id={VIEW_ID.CANCEL_BUTTON}
            title={texts.CANCEL}
            style={styles.button}
            onPress={cancel}
          />
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.PAY_BUTTON}
            title={texts.PAY}
            color={primaryColor}
            style={styles.button}
            onPress={pay}
          />
        </View>
      </View>
    </K3VModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    gap: 16,
    padding: 20,
    borderRadius: 8,
    ...dialogSurface(colors),
  },
  title: { ...typography('SEMI_BOLD', 18), textAlign: 'center', color: colors.textMain },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
}));

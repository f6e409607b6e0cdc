/*
 * Provides the rows of the payment type selection modal. OptionRow is the general one: it lays out
 * a radio or check box, a picture and a label, and makes the whole row one press target.
 * PaymentTypeOption builds on it for a known way to pay, working out the picture and label and
 * passing that way back on a press. Neither keeps a selection; the checked state comes in through
 * props, and a press only calls the handler.
 */
import type { ReactNode } from 'react';
import { PaymentMark } from '#/AppModules/QuickCheckoutModule/Components/Payment/PaymentMark';
import { getOptionPBLLabel } from '#/AppModules/QuickCheckoutModule/Utils/paymentLabels';
import { getOptionImageLabel } from '#/AppModules/QuickCheckoutModule/Utils/paymentMarks';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

const screenName = 'payment_type_selection_modal';

interface OptionRowProps {
  readonly id: string;
  readonly label: string;
  readonly isChecked: boolean;
  /**
   * A check box stands for a choice that can be combined with another, and a radio for one among
   * several; this sets both the drawn mark and the role told to assistive technology.
   */
  readonly isCheckBox?: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  /** The way's icon or mark. */
  readonly children: ReactNode;
}

/** One way to pay, among others or, as a check box, beside one. */
export function OptionRow({
  id,
  label,
  isChecked,
  isCheckBox = false,
  disabled = false,
  onPress,
  children,
}: OptionRowProps) {
  const styles = useStyles();
  // A checked box takes the primary colour and an unchecked one the grey, whereas RadioMark is
  // told of the checked and disabled states and colours itself.
  const { primaryColor, textGrey } = useColors();
  // The label serves as the accessible name too, so a screen reader hears the same text that is
  // shown, including a balance that the caller has put in it.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={id}
      role={isCheckBox ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      aria-label={label}
      disabled={disabled}
      style={styles.row}
      onPress={onPress}
    >
      {isCheckBox ? (
        <K3VIcon
          icon={isChecked ? FONT_ICON.CHECKBOX_CHECKED : FONT_ICON.CHECKBOX_UNCHECKED}
          size={25}
          color={isChecked ? primaryColor : textGrey}
          style={styles.box}
        />
      ) : (
        <RadioMark isChecked={isChecked} isGreyed={disabled} />
      )}
      {children}
      <K3VText
        screenName={screenName}
        id="card_details_text"
        style={[styles.label, disabled && styles.disabled]}
      >
        {label}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

interface PaymentTypeOptionProps {
  readonly paymentType: Way;
  /** Of the wallet's own row. */
  readonly walletBalance?: string;
  /**
   * Whether the row is checked; it becomes isChecked in OptionRow.
   */
  readonly status: boolean;
  readonly disable?: boolean;
  /**
   * May be left out: undefined is passed on as it is, and OptionRow's default then makes the row a
   * radio.
   */
  readonly isCheckBox?: boolean;
  readonly onPress: (paymentType: Way) => void;
}

export function PaymentTypeOption({
  paymentType,
  walletBalance,
  status,
  disable = false,
  isCheckBox,
  onPress,
}: PaymentTypeOptionProps) {
  const { black, textGrey } = useColors();
  const texts = useTexts();
  // As in PaymentTypeIcon, a string names a font icon and anything else leaves the drawing to
  // PaymentMark. Only the font icon turns grey here when the row is disabled.
  const icon = getOptionImageLabel(paymentType, false);
  const label = getOptionPBLLabel(texts, paymentType);
  // The balance is added when it is given at all, so a label "Wallet" with "4.50" reads "Wallet
  // (4.50)", and "0.00" is shown just the same. The arrow function binds the way, so one handler
  // can serve many rows.
  return (
    <OptionRow
      id={`option_${paymentType}`}
      label={walletBalance === undefined ? label : `${label} (${walletBalance})`}
      isChecked={status}
      isCheckBox={isCheckBox}
      disabled={disable}
      onPress={() => onPress(paymentType)}
    >
      {typeof icon === 'string' ? (
        <K3VIcon icon={icon || null} size={25} color={disable ? textGrey : black} />
      ) : (
        <PaymentMark type={paymentType} />
      )}
    </OptionRow>
  );
}

/**
 * The label may shrink, so a long one wraps beside the mark and picture and doesn't push past the
 * row's edge.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52 },
  box: { marginHorizontal: 5 },
  label: { ...typography('SEMI_BOLD', 15, 20), flexShrink: 1, color: colors.textMain },
  disabled: { color: colors.textGrey },
}));

/*
 * Draws one line for a way to pay: an icon or drawn mark, a label and, for a shared payment, the
 * amount left for the card. The way comes from the caller, whereas the selected card and the
 * wallet balance are read from the store, so the line follows both without new props. It takes no
 * presses; the parent row handles those.
 */
import { View } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { PaymentMark } from '#/AppModules/QuickCheckoutModule/Components/Payment/PaymentMark';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { getOptionPBLLabel } from '#/AppModules/QuickCheckoutModule/Utils/paymentLabels';
import { getOptionImageLabel } from '#/AppModules/QuickCheckoutModule/Utils/paymentMarks';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';

const screenName = SCREEN_NAME.PBL_SCREEN;

interface PaymentTypeIconProps {
  readonly paymentType: Text;
  /** What a card has to add, where the wallet pays a part. */
  readonly showWalletRemaining?: number | null;
}

/** A way to pay, with its icon. */
export function PaymentTypeIcon({ paymentType, showWalletRemaining = null }: PaymentTypeIconProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { black } = useColors();
  // Handed to getOptionPBLLabel along with the way, so the label can depend on which card is
  // selected.
  const card = useAppSelector((state) => state.orderManagementState.selectedCardId);
  const balance = useAppSelector(selectWalletBalance);
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render, with or without a way.
  if (!paymentType) return null;

  // Carries the way, so two lines in one tile, such as wallet and card, get different ids.
  const id = `${VIEW_ID.PBL_PAYMENT}_${paymentType}`;
  // A string is a font icon's name, and an empty one is turned into null for K3VIcon. Any other
  // result means that PaymentMark draws the way from its type.
  const icon = getOptionImageLabel(paymentType, false, true);
  const label = getOptionPBLLabel(texts, paymentType, card, true);
  // Only the wallet's label gets the balance in brackets, with 0 standing in for a missing one.
  // The remaining amount is tested against null and not for truth, so a remainder of 0 still shows
  // as 0.00; 15 shows as 15.00.
  return (
    <View style={styles.line}>
      {typeof icon === 'string' ? (
        <K3VIcon screenName={screenName} id={id} icon={icon || null} size={25} color={black} />
      ) : (
        <PaymentMark type={paymentType} screenName={screenName} id={id} />
      )}
      <View style={styles.texts}>
        <K3VText screenName={screenName} id={VIEW_ID.PBL_PAYMENT_TYPE} style={styles.label}>
          {paymentType === PAYMENT_TYPE.WALLET
            ? `${label} (${getRoundedAmount(balance || 0)})`
            : label}
        </K3VText>
        {showWalletRemaining !== null && (
          <K3VText
            screenName={screenName}
            id={VIEW_ID.PBL_REMAINING_WALLET_ID}
            style={styles.remaining}
          >
            {texts.formatString(texts.PAY_REMAINING_VALUE, showWalletRemaining.toFixed(2))}
          </K3VText>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  texts: { flexShrink: 1 },
  label: { ...typography('BOLD', 15, 20), color: colors.textMain },
  remaining: { ...typography('REGULAR', 13, 18), color: colors.textGrey },
}));

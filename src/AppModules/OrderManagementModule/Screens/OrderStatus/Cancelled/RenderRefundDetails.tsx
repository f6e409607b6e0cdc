import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { OrderRecord } from '../../../OrderManagementModels';
import { VIEW_ID } from '../../../OrderManagementViewIds';
import { REFUND_OPTION } from '../../../OrderScreenConstants';
import { useOrderStatusStyles } from '../../../Styles/OrderStatusStyles';
import { openWalletTransfer, transferableRefund } from '../../../Utils/openWalletTransfer';
import { getRefundAdditionalMessage } from '../../../Utils/refundTexts';
import { useOrderCurrency } from '../../../Utils/useOrderCurrency';
import {
  selectIsRefundUndecided,
  selectRefundOption,
  useRefundText,
} from '../../../Utils/useRefundText';
import { BarButton } from './BarButton';

interface RefundDetailsProps {
  readonly screenName: string;
  readonly orderDetails: OrderRecord;
  /** Sends the refund there. */
  readonly handleRefundClick: (destination: string) => void;
}

/** Asks where the money is to go. */
function RefundChoice({ screenName, orderDetails, handleRefundClick }: RefundDetailsProps) {
  const styles = useStyles();
  const shared = useOrderStatusStyles();
  const texts = useTexts();
  const symbol = useOrderCurrency(orderDetails);
  const terms = useAppSelector(selectRefundOption)?.terms_and_condition_message;
  const isSending = useAppSelector((state) => state.orderManagementState.isRefundMethodSending);
  const splitNote = convertMessageToAppLanguage(getRefundAdditionalMessage(symbol, orderDetails));
  const note = convertMessageToAppLanguage(terms);
  return (
    <>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.HOW_YOU_WANT_REFUND_TEXT}
        style={styles.question}
      >
        {texts.REFUND_QUESTION}
      </K3VText>
      {splitNote && (
        <K3VText
          screenName={screenName}
          id={VIEW_ID.HOW_YOU_WANT_REFUND_PARTIAL_PAYMENT_TEXT}
          style={styles.text}
        >
          {splitNote}
        </K3VText>
      )}
      <View style={styles.buttons} aria-busy={isSending}>
        <BarButton
          screenName={screenName}
          id={VIEW_ID.CARD_BUTTON}
          title={texts.CARD.toUpperCase()}
          style={[shared.refundCardButton, styles.outlined]}
          textStyle={shared.refundCardButtonText}
          disabled={isSending}
          onPress={() => handleRefundClick(REFUND_OPTION.CARD)}
        />
        <BarButton
          screenName={screenName}
          id={VIEW_ID.WALLET_BUTTON}
          title={texts.YUMVIAWALLET}
          style={shared.refundButton}
          textStyle={shared.refundButtonText}
          disabled={isSending}
          onPress={() => handleRefundClick(REFUND_OPTION.WALLET)}
        />
      </View>
      <K3VText screenName={screenName} id={VIEW_ID.REFUND_MESSAGE_TEXT} style={styles.heading}>
        {texts.REFUND_INFO}
      </K3VText>
      {note && (
        <K3VText screenName={screenName} id={VIEW_ID.REFUND_NOTE_TEXT} style={styles.note}>
          <K3VText style={shared.refundNoteStarText}>*</K3VText>
          {note}
        </K3VText>
      )}
    </>
  );
}

/** Says where the money goes, once the receipt tells how much that is. */
function RefundMessage({ screenName, orderDetails }: RefundDetailsProps) {
  const styles = useStyles();
  const shared = useOrderStatusStyles();
  const texts = useTexts();
  const store = useAppStore();
  const { message, canMove } = useRefundText(orderDetails, useOrderCurrency(orderDetails));
  if (!message) return null;
  const text = (
    <K3VText screenName={screenName} id={VIEW_ID.REFUNDED_TO_WALLET_MSG_TEXT} style={styles.text}>
      {message}
      {canMove && ' '}
      {canMove && <K3VText style={styles.link}>{texts.CLICKING_HERE}</K3VText>}
    </K3VText>
  );
  if (!canMove) return <View style={shared.refundSuccessContainer}>{text}</View>;
  return (
    <K3VTouchableOpacity
      role="link"
      style={shared.refundSuccessContainer}
      onPress={() => openWalletTransfer(store, transferableRefund(orderDetails))}
    >
      {text}
    </K3VTouchableOpacity>
  );
}

/** What becomes of the money of an order that wasn't paid in cash. */
export const RenderRefundDetails = (props: RefundDetailsProps) =>
  useAppSelector(selectIsRefundUndecided) ? (
    <RefundChoice {...props} />
  ) : (
    <RefundMessage {...props} />
  );

const useStyles = makeStyles((colors) => ({
  question: { ...typography('BOLD', 16), textAlign: 'center', color: colors.textMain },
  text: { ...typography('REGULAR', 14), textAlign: 'center', color: colors.textMain },
  heading: { ...typography('BOLD', 14), textAlign: 'center', color: colors.textMain },
  note: { ...typography('REGULAR', 12), textAlign: 'center', color: colors.textGrey },
  link: { color: colors.blue, textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', gap: 10 },
  // On wide pages it stands on grey.
  outlined: { backgroundColor: colors.white },
}));

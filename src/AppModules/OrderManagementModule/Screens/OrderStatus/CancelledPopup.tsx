import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { useOrderCurrency } from '../../Utils/useOrderCurrency';
import { useRefundText } from '../../Utils/useRefundText';

const ids = {
  screenName: SCREEN_NAME.ORDER_STATUS_SCREEN,
  id: VIEW_ID.CANCEL_ORDER_MODAL,
};

interface CancelledPopupProps {
  readonly order: OrderRecord;
  readonly onClose: () => void;
  /** Leads to where the wallet's money can go on to the card. */
  readonly onTransfer: () => void;
}

/** Tells of a cancellation that came while the order was looked at. */
export function CancelledPopup({ order, onClose, onTransfer }: CancelledPopupProps) {
  const styles = useStyles();
  const { modalContainer } = useOrderStatusStyles();
  const texts = useTexts();
  const languageKey = useAppSelector(selectLanguageKey);
  const isVisible = useAppSelector((state) => state.orderManagementState.showCancelPopup);
  const { message, canMove } = useRefundText(order, useOrderCurrency(order));

  const body = () => (
    <View style={styles.body}>
      <K3VText {...ids} style={styles.text}>
        {convertMessageToAppLanguage(order.cancel_reason_message_v2, languageKey)}
      </K3VText>
      {message !== '' && (
        <K3VText {...ids} style={styles.text}>
          {message}
          {canMove && ' '}
          {canMove && (
            <K3VText {...ids} role="link" style={styles.link} onPress={onTransfer}>
              {texts.CLICKING_HERE}
            </K3VText>
          )}
        </K3VText>
      )}
    </View>
  );
  return (
    <K3VModal
      isVisible={isVisible}
      dialogCancelable={false}
      modalContainerStyle={modalContainer}
      screenName={ids.screenName}
      titleId={ids.id}
      title={texts.ORDER_CANCELLED_BY_TAKEAWAY}
      customView={body}
      positiveButtonText={texts.OKAY}
      positiveButtonClicked={onClose}
      requestClose={onClose}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  body: { gap: 12, marginTop: 10, marginBottom: 20 },
  text: { ...typography('REGULAR', 14, 21), textAlign: 'center', color: colors.textMain },
  link: { color: colors.blue, textDecorationLine: 'underline' },
}));

/*
 * Shows a dialog with the replaced items of an order and, below them, a box that tells of the
 * refund and leads to help. The list and the refund amount both draw on the receipt in the store,
 * which counts only if its id matches the order's. Visibility belongs to the parent: the backdrop,
 * the system's close request, the close button and the help box all just call onClose.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VStyledText } from '#/K3VBaseModule/UI/CustomUI/K3VStyledText/K3VStyledText';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { getSubstitutedItemsRefundAmount } from '../../Utils/substitutions';
import { useItemSubstitutedInfoStyle } from './itemSubstitutedInfoStyle';
import { SubstitutedLines } from './SubstitutedLines';

export interface ItemSubstitutedInfoPopupProps {
  readonly isVisible: boolean;
  /**
   * Chooses the centred panel that zooms in; otherwise a sheet slides up from the bottom edge.
   */
  readonly isLandscapeWebMode?: boolean;
  readonly onClose: () => void;
  /**
   * Runs from a timer after onClose, so it must not rely on the popup still being open.
   */
  readonly onHelpClicked: () => void;
  readonly screenName: string;
  readonly orderId?: LooseNumber | null;
}

/**
 * In milliseconds, between the call that closes the popup and the one that asks for help.
 */
const HELP_DELAY = 2;
const BACKDROP_OPACITY = 0.7;

/** The held receipt may still be another order's. */
const useReceiptOf = (orderId: ItemSubstitutedInfoPopupProps['orderId']) =>
  useAppSelector((state) => {
    // Hands on the selected receipt itself or null and builds no new object, so a store change
    // that leaves the receipt alone gives the same result.
    const receipt = selectReceiptResponse(state);
    return isSameId(receipt?.id, orderId) ? receipt : null;
  });

/**
 * The whole box takes the press, though only its last words are styled as a link.
 */
function RefundSummary({ onClose, onHelpClicked, ...props }: ItemSubstitutedInfoPopupProps) {
  const { screenName, orderId } = props;
  const styles = useItemSubstitutedInfoStyle();
  const texts = useTexts();
  const receipt = useReceiptOf(orderId);
  // The refund sentence appears only above 0; otherwise just the offer of help remains. A symbol
  // "€" and an amount of 4.5 are joined as "€4.5", and a missing symbol leaves the bare number.
  const amount = getSubstitutedItemsRefundAmount(receipt);
  function askForHelp() {
    // Closing comes first, and help follows in a later task, once this press has been handled. The
    // timer isn't tied to the component's life, so help is still asked for if closing unmounts the
    // popup.
    onClose();
    trackEvent(SEGMENT_EVENTS.SUBSTITUTED_ORDER_HELP_CLICKED, { orderId });
    setTimeout(onHelpClicked, HELP_DELAY);
  }
  return (
    <K3VTouchableOpacity style={styles.refund} onPress={askForHelp}>
      <K3VText screenName={screenName} id={VIEW_ID.REFUND_SUMMARY_TEXT} style={styles.refundText}>
        {amount > 0 && (
          <K3VStyledText style={styles.refundText}>
            {`${texts.formatString(
              texts.PARTIAL_REFUND_FOR_ITEMS_TEXT,
              `${receipt?.currency_symbol ?? ''}${amount}`,
            )} `}
          </K3VStyledText>
        )}
        {`${texts.IN_CASE_0F_ASSISTANCE_TEXT} `}
        <K3VText style={styles.refundLink}>{texts.CHAT_WITH_US}</K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** What came in place of the ordered items, and what is paid back for them. */
export const ItemSubstitutedInfoPopup = memo(function ItemSubstitutedInfoPopup(
  props: ItemSubstitutedInfoPopupProps,
) {
  const { isVisible, isLandscapeWebMode = false, onClose, screenName } = props;
  const styles = useItemSubstitutedInfoStyle();
  const colors = useColors();
  const texts = useTexts();
  // The sheet touches the lower screen edge, so its body adds this inset to the padding: an inset
  // of 34 gives 16 + 34 = 50. The wide panel keeps its plain padding.
  const { bottom } = useSafeAreaInsets();
  const receipt = useReceiptOf(props.orderId);
  // For the sheet, the zero margin and flex-end place it flush with the sides and the bottom; the
  // panel passes false and keeps the wrapper's own placement.
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      backdropColor={colors.defaultBlack}
      backdropOpacity={BACKDROP_OPACITY}
      animationIn={isLandscapeWebMode ? 'zoomIn' : 'slideInUp'}
      style={!isLandscapeWebMode && { margin: 0, justifyContent: 'flex-end' }}
      onBackdropPress={onClose}
      onRequestClose={onClose}
      aria-label={texts.IMPORTANT_ORDER_UPDATE}
    >
      <View style={isLandscapeWebMode ? styles.widePanel : styles.sheet}>
        <View style={styles.band}>
          <K3VIcon icon={FONT_ICON.ALERT} size={30} color={colors.yellow} />
          <K3VText
            screenName={screenName}
            id={VIEW_ID.IMPORTANT_ORDER_INFO_HEADER}
            role="heading"
            aria-level={2}
            style={styles.title}
          >
            {texts.IMPORTANT_ORDER_UPDATE}
          </K3VText>
          <CloseButton
            screenName={screenName}
            id={VIEW_ID.CLOSE_ICON}
            size={16}
            style={styles.close}
            onPress={onClose}
          />
        </View>
        <View style={[styles.body, !isLandscapeWebMode && { paddingBottom: 16 + bottom }]}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.SUBSTITUTED_ITEMS_DESCRIPTION}
            style={styles.text}
          >
            {texts.ORDER_ITEM_SUBSTITUTED_TEXT}
          </K3VText>
          <SubstitutedLines receipt={receipt} screenName={screenName} />
          <RefundSummary {...props} />
        </View>
      </View>
    </K3VModalWrapper>
  );
});

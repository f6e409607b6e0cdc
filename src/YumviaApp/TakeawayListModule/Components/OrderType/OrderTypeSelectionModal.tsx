import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VIcon, K3VText, K3VTouchableOpacity, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { VIEW_ID } from '../../TakeawayListViewIds';

const ORDER_TYPE_BUTTONS = [
  { key: 'DELIVERY', buttonId: VIEW_ID.DELIVERY_BUTTON, labelId: VIEW_ID.DELIVERY_TEXT },
  { key: 'COLLECTION', buttonId: VIEW_ID.COLLECTION_BUTTON, labelId: VIEW_ID.COLLECTION_TEXT },
] as const;

type OrderType = (typeof ORDER_TYPE)['DELIVERY' | 'COLLECTION'];

interface OrderTypeSelectionModalProps {
  readonly selectedOrderType: Text;
  readonly openModal: boolean;
  readonly closeModal: () => void;
  /** Only for the order type that isn't selected yet. */
  readonly onPress: (orderType: OrderType) => void;
}

const ids = (id: string) => ({ screenName: SCREEN_NAME.TAKEAWAY_LIST_SCREEN, id });

/** A sheet that asks whether the list is for delivery or for collection. */
export function OrderTypeSelectionModal(props: OrderTypeSelectionModalProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { bottom } = useSafeAreaInsets();
  const close = () => props.closeModal();

  function choose(orderType: OrderType) {
    if (orderType !== props.selectedOrderType) props.onPress(orderType);
    close();
  }

  return (
    <K3VModalWrapper
      isVisible={props.openModal}
      aria-label={texts.CHOOSE_YOUR_ORDER_TYPE}
      animationIn="slideInUp"
      animationInTiming={250}
      animationOutTiming={250}
      style={styles.place}
      onBackdropPress={close}
      onRequestClose={close}
    >
      <K3VView
        {...ids(VIEW_ID.ORDER_TYPE_SELECTION_MODAL_VIEW)}
        style={[styles.sheet, { paddingBottom: 24 + bottom }]}
      >
        <K3VText
          {...ids(VIEW_ID.CHOOSE_YOUR_ORDER_TYPE_TEXT)}
          role="heading"
          style={styles.heading}
        >
          {texts.CHOOSE_YOUR_ORDER_TYPE}
        </K3VText>
        <CloseButton
          {...ids(VIEW_ID.CLOSE_BUTTON)}
          size={16}
          style={styles.close}
          onPress={close}
        />
        <K3VView {...ids(VIEW_ID.ORDER_TYPE_BUTTONS_VIEW)} style={styles.choices}>
          {ORDER_TYPE_BUTTONS.map(({ key, buttonId, labelId }) => (
            <K3VTouchableOpacity
              key={key}
              {...ids(buttonId)}
              style={styles.choice}
              onPress={() => choose(ORDER_TYPE[key])}
            >
              <K3VIcon icon={FONT_ICON[key]} size={30} />
              <K3VText {...ids(labelId)} style={styles.label}>
                {texts[key]}
              </K3VText>
            </K3VTouchableOpacity>
          ))}
        </K3VView>
      </K3VView>
    </K3VModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  place: { margin: 0, justifyContent: 'flex-end' },
  sheet: { ...sheetSurface(colors), paddingHorizontal: 16, paddingTop: 20, gap: 24 },
  heading: { ...typography('BOLD', 16), textAlign: 'center', marginHorizontal: 40 },
  close: {
    position: 'absolute',
    top: 14,
    right: 14,
    ...circle(32),
    backgroundColor: colors.smoothDark,
  },
  choices: { flexDirection: 'row', gap: 12 },
  choice: {
    flex: 1,
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 12,
  },
  label: typography('SEMI_BOLD', 16),
}));

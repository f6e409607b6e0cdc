/*
 * Shows two buttons under a finished receipt, one to repeat the order and one to start anew from
 * the menu. A single selector decides whether they are offered, from the receipt, the user and the
 * current ordering mode; the presses themselves are handled by useReceiptReOrder. While the
 * buttons are offered, the basket's route is preloaded, since a repeat leads there.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGuestUserToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { CHECK_ORDER_TYPE, ORDER_STATUS } from '../../OrderManagementConstants';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { selectReceiptOrderItems } from '../../OrderReceiptSelectors';
import { type ReceiptRoute, selectReceiptOf } from '../../Screens/Receipt/receiptRoute';
import { useReceiptReOrder } from './useReceiptReOrder';

/**
 * Typed as unknown so that includes accepts whatever status the receipt has, or undefined when
 * there is no receipt.
 */
const FINISHED: readonly unknown[] = [ORDER_STATUS.HIDDEN, ORDER_STATUS.CANCEL_ORDER];

const NEXT_ROUTES = ['basket'] as const;

/** Once the order is over, for who is no guest and didn't eat at a table. */
function selectIsOffered(state: RootState, route: ReceiptRoute): boolean {
  // All conditions have to hold together: a cancelled order with items is still not offered if it
  // was eaten at a table, or if a dine-in quick order or an event order is going on. The guest
  // token has to be exactly null; undefined would hide the buttons as well.
  const receipt = selectReceiptOf(state, route);
  return (
    FINISHED.includes(receipt?.status) &&
    receipt?.sending !== CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT &&
    isArrayNonEmpty(selectReceiptOrderItems(state)) &&
    selectGuestUserToken(state) === null &&
    !selectDineInQuickOrder(state) &&
    !selectSelectedEventOrderFlow(state)
  );
}

interface ReOrderButtonsProps {
  readonly route: ReceiptRoute;
  /**
   * Handed on to the hook, which calls it for a repeat but not for a new order.
   */
  readonly onReOrder?: () => void;
}

/** Under a receipt: have the order once more, or choose anew from the menu. */
export function ReOrderButtons({ route, onReOrder }: ReOrderButtonsProps) {
  const texts = useTexts();
  const styles = useStyles();
  // A route may come without params; the empty object lets the hook read each of them as
  // undefined.
  const { reOrder, orderAnew } = useReceiptReOrder(route.params ?? {}, onReOrder);
  const isOffered = useAppSelector((state) => selectIsOffered(state, route));
  // One flag from the store disables both buttons, so a new order can't be started while a repeat
  // is blocked.
  const disabled = useAppSelector((state) => state.orderManagementState.reOrderButtonStatus);
  // Stands above the early return because hooks must run at each draw; the second argument carries
  // the condition instead.
  usePreload(NEXT_ROUTES, isOffered);
  if (!isOffered) return null;
  // What both buttons have in common; each adds its own title, look and handler.
  const button = {
    screenName: SCREEN_NAME.VIEW_ORDER,
    id: VIEW_ID.REPEAT_ORDER,
    uppercase: true,
    disabled,
  };
  return (
    <View style={styles.bar}>
      <K3VButton {...button} title={texts.REORDER} style={styles.button} onPress={reOrder} />
      <K3VButton
        {...button}
        mode="outlined"
        title={texts.NEW_ORDER}
        style={[styles.button, styles.outlined]}
        buttonTextStyle={styles.outlinedText}
        onPress={orderAnew}
      />
    </View>
  );
}

/**
 * Both buttons take an equal share: at the full 640, the padding of 16 on each side and the gap of
 * 12 leave 596, so 298 each.
 */
const useStyles = makeStyles((colors) => ({
  bar: {
    flexDirection: 'row',
    gap: 12,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  button: { flex: 1 },
  outlined: { borderWidth: 2, borderColor: colors.primaryColor },
  outlinedText: { color: brandText(colors) },
}));

/*
 * Lets the customer pick or type a reason and then cancels the order. It runs either as a screen
 * of its own, with ids from the route, or inside a host's window, with ids and close callbacks
 * from props; isFromOrderStatus tells the two apart. useHelpOrder supplies the order, the chosen
 * reason and typed text are kept here, and both must make a complete form before the buttons work.
 * Cancelling first brings the order's page to the front, then logs, then dispatches
 * orderCancelAction, and last closes the host's windows.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  checkIfScreenInStack,
  handleNavigation,
  handleReplace,
  handleSafeGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { handleNavigationForOrders } from '#/K3VBaseModule/Utils/OrderNavigation';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { KeyboardAwareScrollView, KeyboardBar } from '#/platform/ui/keyboard';
import { orderCancelAction } from '../../OrderHelpActions';
import {
  CancelOrderReasonsList,
  type CancelReason,
  isCancelBtnDisabled,
} from '../../Utils/helpOptions';
import { getOrderStoreId } from '../../Utils/orderGetters';
import { CancelReasonRow } from './CancelReasonRow';
import { HelpFrame } from './HelpFrame';
import { logHelpSubmit } from './helpAnalytics';
import { UnknownOrder } from './UnknownOrder';
import { type HelpOrderIds, useHelpOrder } from './useHelpOrder';

const TRACKING = SCREEN_OPTIONS.ORDER_TRACKING.route_name;
const CANCEL = 'cancel';
/** Until the screen has gone. */
const PRESS_PAUSE_MS = 1000;

interface CancelOrderScreenProps {
  readonly navigation?: Pick<ScreenNavigation, 'canGoBack' | 'goBack'>;
  readonly route?: { readonly params?: HelpOrderIds };
  /** A host names the order itself. */
  readonly orderId?: LooseNumber | Missing;
  readonly storeId?: LooseNumber | Missing;
  /**
   * True means the form stands in a host's window: leaving it then calls closeWindow and doesn't
   * go back in the navigation.
   */
  readonly isFromOrderStatus?: boolean;
  readonly closeWindow?: () => void;
  /** Closes the help around it too. */
  readonly closeHelpWindow?: () => void;
}

/** Leaves no form behind, below whichever page of the order comes to the front. */
function showOrder(orderId: LooseNumber, storeID: LooseNumber | undefined, isEmbedded: boolean) {
  // The same two ids under other names, sent along inside the navigation parameters.
  const analyticsObj = { order_id: orderId, store_id: storeID };
  // If the order's page is already below, plain navigation returns to it; otherwise that page
  // replaces this form, so going back can't reopen it.
  const isBelow = isEmbedded || checkIfScreenInStack(TRACKING);
  handleNavigationForOrders(isBelow ? handleNavigation : handleReplace, TRACKING, {
    orderId,
    storeID,
    analyticsObj,
  });
}

/** Why the customer cancels an order; then it is cancelled. */
export default function CancelOrderScreen(props: CancelOrderScreenProps) {
  const { navigation, route, isFromOrderStatus = false, closeWindow, closeHelpWindow } = props;
  // Each id falls back by itself, and only on null or undefined. A host that gives an order but no
  // store still gets the route's store, if there is one.
  const ids = {
    orderId: props.orderId ?? route?.params?.orderId,
    storeID: props.storeId ?? route?.params?.storeID,
  };
  const { dispatch, getState } = useAppStore();
  const styles = useStyles();
  const isWide = useIsWide();
  const { CANCEL_ORDER_TEXT, DONT_CANCEL } = useTexts();
  const [reason, setReason] = useState<CancelReason | null>(null);
  const [typed, setTyped] = useState('');
  // Only the web asks for the order to be fetched anew; elsewhere the flag is false.
  const { order, hasFailed, load } = useHelpOrder(ids, {
    isFetchedAnew: isWeb(),
    isFromWhereMyOrder: true,
  });
  // Goes by its use, not by the function's name: true means the form is filled in, and both
  // buttons are disabled while it is false.
  const isComplete = isCancelBtnDisabled(typed, reason);
  // A filled-in form isn't enough: the order must have loaded with an id, or there is nothing to
  // cancel.
  const canCancel = isComplete && order?.id !== undefined;

  function choose(chosen: CancelReason) {
    setReason(chosen);
    // Typed text wins over the listed reason when sending, so text left from an earlier choice
    // would go out under the new reason's id.
    setTyped('');
  }

  function close() {
    // In a window without a closeWindow callback this does nothing; it doesn't fall back to going
    // back.
    if (isFromOrderStatus) closeWindow?.();
    else handleSafeGoBack(navigation);
  }

  const cancelOrder = useLeadingPress(() => {
    // Repeats the button's condition and also assures the compiler that the reason and the id
    // exist below.
    if (!reason || order?.id === undefined) return;
    // An empty, zero or null store id becomes undefined, the one missing value that showOrder
    // accepts.
    const storeID = getOrderStoreId({ data: order }) || undefined;
    showOrder(order.id, storeID, isFromOrderStatus);
    logHelpSubmit(getState(), ANALYTICS_SCREENS.CANCEL_ORDER_SCREEN, order.id);
    // With nothing typed, the listed reason's own text is sent; with "Ordered twice" typed, that
    // text goes instead. The id is the listed reason's either way.
    dispatch(orderCancelAction(order.id, CANCEL, reason.id, typed || reason.reason, storeID));
    if (!isFromOrderStatus) return;
    // Closes the form before the help around it. Outside a host's window neither is called, as
    // showOrder has already moved on.
    closeWindow?.();
    closeHelpWindow?.();
  }, PRESS_PAUSE_MS);

  // The frame gets a close callback only inside a host's window; as a screen it gets undefined.
  const frame = {
    title: CANCEL_ORDER_TEXT,
    close: isFromOrderStatus ? closeWindow : undefined,
  };
  // Must stay below the hooks: returning before one of them would change how many run between
  // renders, which React doesn't allow.
  if (hasFailed)
    return (
      <HelpFrame {...frame}>
        <UnknownOrder hasFailed load={load} />
      </HelpFrame>
    );
  return (
    <HelpFrame {...frame}>
      <KeyboardAwareScrollView
        bottomOffset={50}
        showsVerticalScrollIndicator={false}
        // With room to spare, the buttons stand right below the reasons.
        style={isWide && styles.short}
      >
        <View role="radiogroup" aria-label={CANCEL_ORDER_TEXT}>
          {CancelOrderReasonsList().map((listed) => (
            <CancelReasonRow
              key={listed.id}
              reason={listed}
              isChosen={listed.id === reason?.id}
              typed={typed}
              onChoose={choose}
              onType={setTyped}
            />
          ))}
        </View>
      </KeyboardAwareScrollView>
      <KeyboardBar style={styles.bar}>
        <K3VButton
          screenName={CANCEL_ORDER_TEXT}
          id={VIEW_ID.DONT_CANCEL_SUBMIT_BUTTON}
          mode="outlined"
          uppercase
          title={DONT_CANCEL}
          disabled={!isComplete}
          buttonStyle={[styles.button, styles.outlined]}
          buttonTextStyle={styles.outlinedText}
          onPress={close}
        />
        <K3VButton
          screenName={CANCEL_ORDER_TEXT}
          id={VIEW_ID.CANCEL_ORDER_SUBMIT_BUTTON}
          uppercase
          title={CANCEL_ORDER_TEXT}
          disabled={!canCancel}
          buttonStyle={styles.button}
          onPress={cancelOrder}
        />
      </KeyboardBar>
    </HelpFrame>
  );
}

/**
 * A zero basis with equal growth gives both buttons the same width, however long their titles are.
 */
const useStyles = makeStyles((colors) => ({
  bar: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: colors.white },
  button: { flexGrow: 1, flexBasis: 0, paddingHorizontal: 8 },
  outlined: { borderWidth: 1 },
  short: { flexGrow: 0 },
  outlinedText: { color: brandText(colors) },
}));

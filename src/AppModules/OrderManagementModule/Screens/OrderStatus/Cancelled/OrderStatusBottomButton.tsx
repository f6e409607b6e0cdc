/*
 * Works out which of three buttons an order gets, namely rating the app, cancelling and viewing
 * the receipt, and draws them in that order in one row. The presses are the parent's handlers;
 * nothing is kept here. Platform, app flavour, status and layout each may rule a button out.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { isCustomerApp, isOneOfYumviaPortals } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { ORDER_STATUS } from '../../../OrderManagementConstants';
import type { OrderRecord } from '../../../OrderManagementModels';
import { VIEW_ID } from '../../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../../Styles/OrderStatusStyles';
import { BarButton } from './BarButton';

interface OrderStatusBottomButtonProps {
  readonly screenName: string;
  readonly orderDetails: OrderRecord;
  readonly cancelButtonVisible: boolean;
  /**
   * Affects spacing only: an order that is no longer pending gets 20 of padding below the bar.
   */
  readonly isPendingOrder: boolean;
  readonly isLandscapeWebMode: boolean;
  readonly handleRateTheApp: () => void;
  readonly handleCancelOrderClick: () => void;
  readonly handleViewOrderClick: () => void;
}

/** What can be done about an order, below its page. */
export function OrderStatusBottomButton(props: OrderStatusBottomButtonProps) {
  const { screenName, orderDetails, cancelButtonVisible, isPendingOrder } = props;
  const styles = useOrderStatusStyles();
  const texts = useTexts();
  const isCancelled = orderDetails.status === ORDER_STATUS.CANCEL_ORDER;
  // Rating gives way as soon as cancelling is possible by time, even where the flavour then hides
  // the cancel button. In the native customer app within that window, both are false and only the
  // receipt remains.
  const canRate = !isWeb() && !isCancelled && !cancelButtonVisible;
  // An open window isn't enough: the flavour has to allow cancelling as well.
  const canCancel = cancelButtonVisible && !isCustomerApp() && isOneOfYumviaPortals();
  // In landscape web mode the receipt stands beside the order already.
  const canView = !props.isLandscapeWebMode;
  // Without this an empty, padded bar would stay. It happens for a cancelled order in landscape
  // web mode once cancelling is no longer offered.
  if (!canRate && !canCancel && !canView) return null;
  return (
    <View style={[styles.bottomButtonsContainer, !isPendingOrder && { paddingBottom: 20 }]}>
      {canRate && (
        <BarButton
          screenName={screenName}
          id={VIEW_ID.RATE_APP_BUTTON}
          textId={VIEW_ID.RATE_THE_APP_TEXT}
          title={texts.RATE_THE_APP.toUpperCase()}
          style={styles.liveChatButton}
          textStyle={styles.liveChatButtonText}
          onPress={props.handleRateTheApp}
        />
      )}
      {canCancel && (
        <BarButton
          screenName={screenName}
          id={VIEW_ID.CANCEL_BUTTON}
          textId={VIEW_ID.CANCEL_ORDER_TEXT}
          title={texts.CANCEL.toUpperCase()}
          style={styles.cancelButton}
          textStyle={styles.cancelButtonText}
          onPress={props.handleCancelOrderClick}
        />
      )}
      {canView && (
        <BarButton
          screenName={screenName}
          id={VIEW_ID.VIEW_ORDER_BUTTON}
          title={texts.VIEW_ORDER.toUpperCase()}
          style={styles.viewOrderButton}
          textStyle={styles.viewOrderButtonText}
          onPress={props.handleViewOrderClick}
        />
      )}
    </View>
  );
}

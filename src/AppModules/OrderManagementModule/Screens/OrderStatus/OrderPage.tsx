import { useDeferredValue } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectGuestUserToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { useSiteBackground } from '#/Web/Page/useSiteBackground';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { STAYS_IN_VIEW } from '../../Styles/orderPageStyles';
import { isBegun } from '../../Utils/orderScreenProps';
import { DynamicOrderStatusComponents } from '../../Widgets/DynamicOrderStatusComponents';
import { BottomButtonView } from './Cancelled/BottomButtonView';
import { CancelledOrderView } from './Cancelled/CancelledOrderView';
import { CancelledPopup } from './CancelledPopup';
import type { OrderStatusProps } from './followedOrder';
import { HeaderButtons } from './HeaderButtons';
import { OrderIdLine } from './OrderIdLine';
import { OrderPopups } from './OrderPopups';
import { OrderScroller } from './OrderScroller';
import { ReceiptSide } from './ReceiptSide';
import type { useOrderActions } from './useOrderActions';
import type { useOrderFlags } from './useOrderFlags';
import { useOrderRequests } from './useOrderFollowing';
import { useOrderScreen } from './useOrderScreen';

export interface OrderPageProps extends OrderStatusProps {
  readonly order: OrderRecord;
  readonly storeID: LooseNumber | Missing;
  readonly actions: ReturnType<typeof useOrderActions>;
  readonly flags: ReturnType<typeof useOrderFlags>['flags'];
  readonly setFlag: ReturnType<typeof useOrderFlags>['setFlag'];
  readonly goBack: () => void;
  /** The help that is open beside the order. */
  readonly helpPane: { readonly cxHost?: string } | null;
  readonly closeHelpPane: () => void;
}

/** What the bar below the order is given, and the view of a cancelled one. */
function useBar({ order, route, storeID, actions, setFlag }: OrderPageProps) {
  return {
    orderDetails: order,
    screenName: SCREEN_NAME.ORDER_STATUS_SCREEN,
    comparedGuestUserToken: useAppSelector(selectGuestUserToken),
    orderId: route.params?.orderId ?? order.id,
    storeID,
    isLandscapeWebMode: useIsWide(),
    handleSetState: setFlag,
    handleViewOrderClick: actions.handleViewOrderClick,
  };
}

/** The widgets of an order under way, with what can be done about it below them. */
function RunningOrder(props: OrderPageProps) {
  const { order, route, actions, flags, setFlag } = props;
  const bar = useBar(props);
  const screen = useOrderScreen({ order, route, actions, flags, setFlag });
  const requests = useOrderRequests({ route, order });
  // Selectors run with every poll: the map of a pre-order shows when its time comes, without news.
  useAppSelector(() => isBegun(order));

  function refresh() {
    requests.fetchReceipt();
    requests.fetchOrder();
    requests.fetchDriver();
  }
  return (
    <>
      <OrderScroller onRefresh={refresh} isLocked={flags.isInteractingWithMap}>
        <DynamicOrderStatusComponents {...screen} />
      </OrderScroller>
      <BottomButtonView {...bar} />
      <OrderIdLine orderId={bar.orderId} />
      <OrderPopups {...props} />
    </>
  );
}

const AdvertisingTag = lateWidget(
  async () => (await import('#/Web/PageScripts/AdvertisingTag')).AdvertisingTag,
);

function Order(props: OrderPageProps) {
  const { order, route, actions, goBack } = props;
  const { ORDER_TRACKING_TITLE } = useTexts();
  const bar = useBar(props);
  return (
    <>
      <MetaTagsWeb page="order_tracking" />
      {isWeb() && isYumviaApp() && <AdvertisingTag total={order.total} />}
      {(isWeb() || bar.isLandscapeWebMode) && (
        <K3VAppBar
          screenName="base_component_screen"
          title={ORDER_TRACKING_TITLE}
          handleLeftActionPress={goBack}
          actions={
            <HeaderButtons
              order={order}
              routePhone={route.params?.store?.phone}
              onHelp={actions.handleHelpClickAction}
            />
          }
        />
      )}
      {order.status === ORDER_STATUS.CANCEL_ORDER ? (
        <CancelledOrderView {...bar} route={route} />
      ) : (
        <RunningOrder {...props} />
      )}
      <CancelledPopup
        order={order}
        onClose={actions.closeCancelPopup}
        onTransfer={actions.onClickTransferMessage}
      />
    </>
  );
}

/** The order; where there is room, its receipt stands beside it. */
export function OrderPage(props: OrderPageProps) {
  const styles = useOrderStatusStyles();
  const backgroundImage = useSiteBackground();
  // The order itself must not wait for its receipt.
  const isPainted = useDeferredValue(true, false);
  const barHeight = useAppSelector((state) => state.appState.dynamicHeaderHeight);
  const maxHeight = useWindowDimensions().height - barHeight;
  if (!useIsWide()) return <Order {...props} />;
  const panels = (
    <View style={styles.splitViewContainer}>
      <View style={styles.splitLeftView}>
        <Order {...props} />
      </View>
      {/* What is pressed at the page's end may open here. */}
      <View style={[styles.splitRightView, isWeb() && [STAYS_IN_VIEW, { maxHeight }]]}>
        {isPainted && <ReceiptSide {...props} />}
      </View>
    </View>
  );
  if (!isWeb()) return panels;
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <K3VWebContainer fullWidth contentStyle={backgroundImage ? { backgroundImage } : null}>
        <View style={styles.splitWebView}>{panels}</View>
      </K3VWebContainer>
    </ScrollView>
  );
}

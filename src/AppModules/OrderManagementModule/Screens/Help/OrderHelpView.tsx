import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import {
  SCREEN_NAME,
  HELP_OPTIONS_TYPE as TYPE,
  VIEW_ID,
} from '#/AppModules/SupportModule/SupportConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VExpandableView } from '#/K3VBaseModule/UI/CustomUI/K3VExpandableView/K3VExpandableView';
import { isNonCustomerApp, isOneOfYumviaPortals } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { hideChatButton, startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import {
  pollOrderListAction,
  resetReceiptResponse,
  viewOrderAction,
} from '../../OrderManagementActions';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import {
  getOngoingOrderOptions,
  getPreviousOrderOptions,
  type HelpOption,
} from '../../Utils/helpOptions';
import { HelpAnswer } from './HelpAnswer';
import { HelpFrame } from './HelpFrame';
import { trackOnPressHelpItem } from './helpAnalytics';
import { UnknownOrder } from './UnknownOrder';
import { type HelpOrderIds, useHelpOrder } from './useHelpOrder';

const WhereIsMyOrderScreen = lazyScreen(() => import('./WhereIsMyOrderScreen'));
const CancelOrderScreen = lazyScreen(() => import('./CancelOrderScreen'));
const ReportMissingItemsScreen = lazyScreen(() => import('./ReportMissingItemsScreen'));

const SCREEN_OF = {
  [TYPE.WHERE_IS_MY_ORDER]: SCREEN_OPTIONS.WHERE_IS_MY_ORDER_SCREEN,
  [TYPE.CANCEL_ORDER]: SCREEN_OPTIONS.CANCEL_ORDER_SCREEN,
  [TYPE.MISSING_ITEMS]: SCREEN_OPTIONS.REPORT_MISSING_ITEM_SCREEN,
} as const;

type OpenedType = keyof typeof SCREEN_OF;
const NEXT_ROUTES = Object.values(SCREEN_OF).map(({ route_name }) => route_name);

const hasScreen = (type: HelpOption['type']): type is OpenedType => type in SCREEN_OF;

interface OrderHelpViewProps {
  readonly navigation?: Pick<ScreenNavigation, 'canGoBack' | 'goBack' | 'addListener'>;
  readonly route: { readonly params?: HelpOrderIds & { readonly isFromOrderView?: boolean } };
  /** It stands in a host's pane, and what it opens takes its place there. */
  readonly isFromOrderStatus?: boolean;
  readonly closeWebHelpView?: () => void;
}

/** Worked out anew at each drawing: a minute later it may be too late to cancel. */
function optionsFor(order: OrderRecord, timeZone: string): readonly HelpOption[] {
  if (Number(order.status) >= Number(ORDER_STATUS.DELIVERED)) return getPreviousOrderOptions(order);
  const includesCancel = isNonCustomerApp() && isOneOfYumviaPortals();
  return getOngoingOrderOptions(order, timeZone, false, includesCancel) ?? [];
}

function useVisit({ navigation, route, isFromOrderStatus }: OrderHelpViewProps) {
  const { dispatch } = useAppStore();
  // Text after a reload, which takes it from the address.
  const isReceiptKept = isFromOrderStatus || boolValue(route.params?.isFromOrderView);
  useEffect(() => hideChatButton, []);
  useEffect(() => {
    if (isReceiptKept) return;
    // Before the page below comes to the front and asks for its own.
    return navigation?.addListener('beforeRemove', () => dispatch(resetReceiptResponse()));
  }, [dispatch, navigation, isReceiptKept]);
}

/** Only the list tells where a refund went. It may be older than that, or than the customer's choice. */
function useRefundNews(order: OrderRecord | undefined) {
  const { dispatch } = useAppStore();
  const isCancelled = order?.status === ORDER_STATUS.CANCEL_ORDER;
  const choice = useAppSelector(({ orderManagementState }) => orderManagementState.refundOptions);
  useEffect(() => {
    if (isCancelled) dispatch(pollOrderListAction());
  }, [dispatch, isCancelled, choice]);
}

/** What the customer can get help with for one order. */
export default function OrderHelpView(props: OrderHelpViewProps) {
  const { navigation, route, isFromOrderStatus = false, closeWebHelpView } = props;
  const { orderId, storeID } = route.params ?? {};
  const { dispatch, getState } = useAppStore();
  const { HELP } = useTexts();
  const timeZone = useAppSelector((state) => selectTimeZone(state));
  const [expandedId, setExpandedId] = useState<number | null>(null);
  const [opened, setOpened] = useState<OpenedType | null>(null);
  const { order, hasFailed, load } = useHelpOrder({ orderId, storeID }, { isFetchedAnew: true });
  useEffect(() => {
    if (isValidString(orderId)) dispatch(viewOrderAction(orderId, storeID));
  }, [dispatch, orderId, storeID]);
  useVisit(props);
  useRefundNews(order);
  usePreload(NEXT_ROUTES);

  function open(type: OpenedType) {
    if (isFromOrderStatus) setOpened(type);
    else if (isValidString(orderId))
      handleNavigation(SCREEN_OF[type].route_name, { orderId, storeID });
  }

  function startChat() {
    const state = getState();
    const profileResponse = selectUserResponse(state);
    const showNewChatbot = selectIsNewChatBot(state);
    if (isValidString(orderId))
      startLiveChat({ profileResponse, orderID: orderId, showNewChatbot });
  }

  function press({
    type,
    id,
    isDropDownAvailable,
  }: Pick<HelpOption, 'type'> & Partial<HelpOption>) {
    setExpandedId(isDropDownAvailable && id && id !== expandedId ? id : null);
    trackOnPressHelpItem(getState(), type, orderId);
    if (type === TYPE.SOME_THINGS_ELSE) startChat();
    else if (!isDropDownAvailable && hasScreen(type)) open(type);
  }

  const close = () => setOpened(null);
  const shared = { navigation, route, isFromOrderStatus, closeWindow: close };
  if (opened === TYPE.WHERE_IS_MY_ORDER) return <WhereIsMyOrderScreen {...shared} />;
  if (opened === TYPE.MISSING_ITEMS) return <ReportMissingItemsScreen {...shared} />;
  if (opened === TYPE.CANCEL_ORDER)
    return (
      <CancelOrderScreen
        isFromOrderStatus
        orderId={orderId}
        storeId={storeID}
        closeWindow={close}
        closeHelpWindow={closeWebHelpView}
      />
    );
  return (
    <HelpFrame title={HELP} close={isFromOrderStatus ? closeWebHelpView : undefined}>
      {order ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          {optionsFor(order, timeZone).map((option, at) => (
            <K3VExpandableView
              key={at}
              data={option}
              orderType={order.sending ?? 'Delivery'}
              isExpanded={option.id === expandedId}
              screenName={SCREEN_NAME.ORDER_HELP}
              clickId={`${VIEW_ID.CLICKED_TITLE_TEXT}_${option.id}`}
              titleId={`${VIEW_ID.CONTENT_TITLE_TEXT}_${option.id}`}
              iconId={option.id === expandedId ? VIEW_ID.UP_ARROW_ICON : VIEW_ID.ARROW_DOWN_ICON}
              onPress={press}
              expandView={
                <HelpAnswer
                  option={option}
                  order={order}
                  startChat={() => press({ type: TYPE.SOME_THINGS_ELSE })}
                />
              }
            />
          ))}
        </ScrollView>
      ) : (
        <UnknownOrder hasFailed={hasFailed} load={load} />
      )}
    </HelpFrame>
  );
}

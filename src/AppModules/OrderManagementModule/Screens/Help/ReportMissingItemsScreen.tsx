import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { CartItem } from '#/AppModules/BasketModule/Components/Line/CartItem';
import { VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { viewOrderAction } from '../../OrderManagementActions';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { isMissingItemsAvailable } from '../../Utils/missingItems';
import { AllItemsRow } from './AllItemsRow';
import { HelpFrame } from './HelpFrame';
import { reportMissingItems } from './reportMissingItems';
import { UnknownOrder } from './UnknownOrder';
import { type HelpOrderIds, useHelpOrder } from './useHelpOrder';
import { useMissingLines } from './useMissingLines';

const PRESS_PAUSE_MS = 1000;

interface ReportMissingItemsScreenProps {
  readonly navigation?: Pick<ScreenNavigation, 'canGoBack' | 'goBack'> &
    Partial<Pick<ScreenNavigation, 'setOptions'>>;
  readonly route: { readonly params?: HelpOrderIds };
  readonly isFromOrderStatus?: boolean;
  readonly closeWindow?: () => void;
}

/** The receipt of this order alone; the help around this screen may have loaded it. */
function useReceipt({ orderId, storeID }: HelpOrderIds) {
  const { dispatch, getState } = useAppStore();
  const receipt = useAppSelector((state) => {
    const held = selectReceiptResponse(state);
    return isSameId(held?.id, orderId) ? held : null;
  });
  const hasFailed = useAppSelector((state) => state.orderManagementState.viewOrderFailure);
  function load() {
    const ofApp = isCustomerApp() ? selectStoreId(getState()) : undefined;
    if (isValidString(orderId)) dispatch(viewOrderAction(orderId, storeID ?? ofApp));
  }
  const open = useEffectEvent(() => {
    if (isWeb() || !receipt) load();
  });
  useEffect(open, [orderId, storeID]);
  return { receipt, hasFailed: hasFailed && !receipt, load };
}

/** Which lines and add-ons of an order didn't come. */
export default function ReportMissingItemsScreen(props: ReportMissingItemsScreenProps) {
  const { navigation, route, isFromOrderStatus = false, closeWindow } = props;
  const ids = route.params ?? {};
  const store = useAppStore();
  const styles = useStyles();
  const { smoothDark } = useColors();
  const isWideSite = useIsWide() && isWeb();
  const { REPORT_MISSING_ITEMS, REFUND_MISSING_ITEM, SUBMIT } = useTexts();
  const { order, ...orderLoad } = useHelpOrder(ids);
  const { receipt, ...receiptLoad } = useReceipt(ids);
  const { lines, isAllTicked, isRefundItems, ...ticks } = useMissingLines(receipt);
  const hasFailed = orderLoad.hasFailed || receiptLoad.hasFailed;

  const headerTitle = isRefundItems ? REFUND_MISSING_ITEM : REPORT_MISSING_ITEMS;
  useEffect(() => {
    if (!isFromOrderStatus) navigation?.setOptions?.({ headerTitle });
  }, [navigation, headerTitle, isFromOrderStatus]);

  function load() {
    if (!order) orderLoad.load();
    if (!receipt) receiptLoad.load();
  }
  function close() {
    const { orderId, storeID } = ids;
    if (isFromOrderStatus) closeWindow?.();
    // Never out of the page, which has still to send the claim.
    else if (isValidString(orderId))
      handleBack(navigation, SCREEN_OPTIONS.ORDER_HELP_VIEW.route_name, { orderId, storeID });
  }
  const submit = useLeadingPress(() => {
    if (order) reportMissingItems(store, order, lines, close);
  }, PRESS_PAUSE_MS);

  return (
    <HelpFrame
      title={isFromOrderStatus ? REPORT_MISSING_ITEMS : headerTitle}
      close={isFromOrderStatus ? closeWindow : undefined}
      style={isWideSite && styles.wideSite}
    >
      {receipt && !hasFailed ? (
        <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
          {!isRefundItems && <AllItemsRow isTicked={isAllTicked} onPress={ticks.tickAll} />}
          {lines?.map((line, at) => (
            <View key={line.id ?? at}>
              {at > 0 && <K3VDivider color={smoothDark} />}
              <CartItem
                viewMode
                isMissItems
                data={line}
                onPress={isRefundItems ? undefined : () => ticks.tick(line)}
                addonOnPress={isRefundItems ? undefined : (addOn) => ticks.tickAddOn(line, addOn)}
              />
            </View>
          ))}
        </ScrollView>
      ) : (
        <UnknownOrder hasFailed={hasFailed} load={load} />
      )}
      <View style={styles.bar}>
        <K3VButton
          screenName={REPORT_MISSING_ITEMS}
          id={VIEW_ID.SUBMIT_BUTTON}
          uppercase
          title={SUBMIT}
          disabled={isRefundItems || !order || !isMissingItemsAvailable(lines)}
          onPress={submit}
        />
      </View>
    </HelpFrame>
  );
}

const useStyles = makeStyles(() => ({
  list: { paddingHorizontal: 20, paddingBottom: 16 },
  bar: { padding: 16 },
  wideSite: { flexGrow: 0, height: 600 },
}));

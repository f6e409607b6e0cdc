import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectDineInQuickOrder,
  selectHelpOption,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isArrayNonEmpty, isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { usePaneFocus } from '#/platform/ui/paneFocus';
import { AdditionalInfoLink } from '../../Components/Receipt/AdditionalInfoLink';
import { AnswerRows } from '../../Components/Receipt/AnswerRows';
import { ReceiptHeading } from '../../Components/Receipt/ReceiptHeading';
import { selectCustomFieldsCustomerResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { ReceiptBody } from './ReceiptBody';
import { type HelpInPane, ReceiptHelp } from './ReceiptHelp';
import { ReceiptHelpLink } from './ReceiptHelpLink';
import { ReceiptRefunds } from './ReceiptRefunds';
import { isReceiptLink, type ReceiptRoute, selectReceiptOf } from './receiptRoute';
import { useReceiptLoad, useReceiptVisit } from './useReceiptVisit';

const screenName = SCREEN_NAME.VIEW_ORDER;

interface ViewOrderProps {
  /** Absent where another page holds the receipt. */
  readonly navigation?: Pick<ScreenNavigation, 'setOptions'>;
  readonly route: ReceiptRoute;
  /** It stands beside a host's own content, with a bar of its own. */
  readonly isLandscapeWebMode?: boolean;
  readonly showBackIcon?: boolean;
  readonly closeWebWindow?: () => void;
  /** The order is placed again. */
  readonly resetSelectOrderDetails?: () => void;
  /** The host has just chosen another order. */
  readonly differentOrderSelected?: boolean;
  /** The host wants the help in place of the receipt; with `cxHost`, the page of that host. */
  readonly showHelpView?: boolean;
  readonly cxHost?: Text;
  /** The help was closed: the host wants it no longer. */
  readonly handleViewOrderClicked?: () => void;
}

function useTakeawayName(route: ReceiptRoute): string {
  const name = useAppSelector((state) => selectReceiptOf(state, route)?.store_name);
  return name || route.params?.name || '';
}

/** Names the takeaway in the stack's header, which on wide pages has no title. */
function useStackHeader({ navigation, route }: ViewOrderProps, isWide: boolean) {
  const headerTitle = useTakeawayName(route);
  const isDineIn = useAppSelector(selectIsAtTable);
  useEffect(() => {
    if (isWide || isDineIn) return;
    navigation?.setOptions({ headerTitle, headerRight: () => <ReceiptHelpLink route={route} /> });
  }, [navigation, route, headerTitle, isWide, isDineIn]);
}

/** What the customer answered to the takeaway's questions, if there were any. */
function useAnswers() {
  const answers = useAppSelector(selectCustomFieldsCustomerResponse);
  const isQuickOrder = useAppSelector(selectDineInQuickOrder);
  return isArrayNonEmpty(answers) && !isQuickOrder ? answers : undefined;
}

/** The help that the pane's own link opened for this order, or else the one that the host wants. */
function usePaneHelp({ route, showHelpView, cxHost, handleViewOrderClicked }: ViewOrderProps) {
  const { orderId } = route.params ?? {};
  const [opened, setOpened] = useState<HelpInPane & { readonly orderId: LooseNumber }>();
  const isOffered = useAppSelector((state) => Boolean(selectHelpOption(state)));
  const asked = showHelpView || cxHost ? { cxHost } : undefined;
  const help = isSameId(opened?.orderId, orderId) ? opened : asked;
  return {
    help: isOffered && isValidString(orderId) && help ? { orderId, cxHost: help.cxHost } : null,
    show: (wanted: HelpInPane) => isValidString(orderId) && setOpened({ ...wanted, orderId }),
    close() {
      setOpened(undefined);
      handleViewOrderClicked?.();
    },
  };
}

/** The receipt in a pane beside a list or an order's page. */
function ReceiptPane({ route, load, ...host }: ViewOrderProps & { readonly load: () => void }) {
  const styles = useStyles();
  const { ORDER_SUMMERY, ADDITIONAL_INFO } = useTexts();
  const answers = useAnswers();
  const { orderId } = route.params ?? {};
  const [answersOf, setAnswersOf] = useState<typeof orderId>(null);
  const { help, show, close } = usePaneHelp({ route, ...host });
  const shownAnswers = isSameId(answersOf, orderId) ? answers : undefined;
  const pane = usePaneFocus(help !== null || shownAnswers !== undefined);

  if (help)
    return (
      <View ref={pane} style={styles.pane}>
        <ReceiptHelp key={help.orderId} {...help} route={route} close={close} />
      </View>
    );
  if (shownAnswers)
    return (
      <View ref={pane} style={styles.pane}>
        <K3VAppBar
          screenName={screenName}
          title={ADDITIONAL_INFO}
          headerStyle={styles.answersBar}
          handleLeftActionPress={() => setAnswersOf(null)}
        />
        <AnswerRows answers={shownAnswers} />
      </View>
    );
  return (
    <View ref={pane} style={styles.pane}>
      <ReceiptBody
        route={route}
        load={load}
        isChanging={host.differentOrderSelected}
        onReOrder={host.resetSelectOrderDetails}
      >
        <K3VAppBar
          screenName={screenName}
          showLeftIcon={host.showBackIcon ?? false}
          handleLeftActionPress={host.closeWebWindow}
          customView={
            <ReceiptHeading title={ORDER_SUMMERY}>
              <ReceiptHelpLink route={route} showInPane={show} />
            </ReceiptHeading>
          }
          additionalFieldsView={
            answers && <AdditionalInfoLink onPress={() => setAnswersOf(orderId)} />
          }
        />
        <ReceiptRefunds route={route} />
      </ReceiptBody>
    </View>
  );
}

function ReceiptPage({ route, load }: ViewOrderProps & { readonly load: () => void }) {
  const styles = useStyles();
  const isWide = useIsWide();
  const answers = useAnswers();
  const name = useTakeawayName(route);
  const storeId = useAppSelector((state) => selectReceiptOf(state, route)?.store_id);
  const { orderId, storeID = storeId } = route.params ?? {};
  const openAnswers = () =>
    handleNavigation(SCREEN_OPTIONS.ADDITIONAL_INFO_RECEIPT.route_name, {
      storeID,
      orderId,
      data: answers,
    });
  return (
    <View style={styles.page}>
      <ReceiptBody route={route} load={load}>
        {isWide && !isReceiptLink(route) && (
          <ReceiptHeading isLarge title={name}>
            <ReceiptHelpLink route={route} />
          </ReceiptHeading>
        )}
        <ReceiptRefunds route={route} />
        {answers && <AdditionalInfoLink onPress={openAnswers} />}
      </ReceiptBody>
    </View>
  );
}

/** The receipt of one order: as a page, in a host's pane, or on the page of its own link. */
export default function ViewOrder(props: ViewOrderProps) {
  const { route, isLandscapeWebMode = false } = props;
  const load = useReceiptLoad(route);
  useReceiptVisit(route);
  useStackHeader(props, useIsWide() || isLandscapeWebMode);
  return isLandscapeWebMode ? (
    <ReceiptPane {...props} load={load} />
  ) : (
    <ReceiptPage {...props} load={load} />
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.white },
  pane: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  answersBar: { backgroundColor: colors.grey },
}));

import { View } from 'react-native';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { type ReceiptRoute, selectReceiptOf } from './receiptRoute';

const OrderHelpView = lazyScreen(() => import('../Help/OrderHelpView'));
const OrderHelpWebView = lazyScreen(
  () => import('#/AppModules/SupportModule/Screens/OrderHelpWebView'),
);

/** The help that stands in place of a receipt: a page of this host, or the app's own. */
export interface HelpInPane {
  readonly cxHost?: Text;
}

interface ReceiptHelpProps extends HelpInPane {
  readonly route: ReceiptRoute;
  readonly orderId: LooseNumber;
  readonly close: () => void;
}

/** The help for an order, in the pane of its receipt. */
export function ReceiptHelp({ route, orderId, cxHost, close }: ReceiptHelpProps) {
  const styles = useStyles();
  const ofReceipt = useAppSelector((state) => selectReceiptOf(state, route)?.store_id);
  const ids = { orderId, storeID: route.params?.storeID ?? ofReceipt };
  const shared = { isFromOrderStatus: true, closeWebHelpView: close };
  return cxHost ? (
    <View style={styles.page}>
      <OrderHelpWebView {...shared} route={{ params: { ...ids, storeHost: cxHost } }} />
    </View>
  ) : (
    <OrderHelpView {...shared} route={{ params: ids }} />
  );
}

const useStyles = makeStyles(() => ({
  page: { height: 600 },
}));

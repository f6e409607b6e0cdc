import { View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { isValidTotalSavings } from '../../Utils/paymentTexts';
import { DownloadBox, selectHasApp } from './DownloadBox';
import { OrderHistoryTotalSavings } from './OrderHistoryTotalSavings';

/** Beside the list while no order is chosen. */
export function SidePane() {
  const styles = useStyles();
  const hasApp = useAppSelector(selectHasApp);
  const hasSavings = useAppSelector(({ totalSavingsState }) =>
    isValidTotalSavings(totalSavingsState.totalSavingsResponse?.totalSavings),
  );
  if (!hasSavings && !hasApp) return null;
  return (
    <View style={styles.box}>
      <OrderHistoryTotalSavings isWeb screenName={SCREEN_NAME.ORDER_HISTORY} />
      {isWeb() && hasApp && <DownloadBox />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { gap: 16, backgroundColor: colors.grey },
}));

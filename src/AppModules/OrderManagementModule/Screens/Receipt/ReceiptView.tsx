import { useLayoutEffect } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { resetReceiptResponse } from '../../OrderManagementActions';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import ViewOrder from './ViewOrder';

function Backdrop() {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  if (isWeb()) return <View style={[styles.backdrop, styles.band]} />;
  const transform = [
    { translateX: -width / 2 },
    { scale: 3 },
    { translateY: height * 0.3 },
    { rotate: '60deg' },
  ];
  return <View style={[styles.backdrop, styles.whole, { transform }]} />;
}

/** A receipt that is opened by its own link, mostly that of an order made at a kiosk. */
export default function ReceiptView({ route }: ScreenProps<'receipt'>) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { UNABLE_TO_LOAD_DATA } = useTexts();
  const hasFailed = useAppSelector((state) => state.orderManagementState.kioskReceiptFailure);
  const { orderId, token } = route.params ?? {};
  // Neither the receipt nor the failure of the link before may show under this one.
  useLayoutEffect(() => {
    dispatch(resetReceiptResponse());
    return () => void dispatch(resetReceiptResponse());
  }, [dispatch, orderId, token]);
  return (
    <View style={styles.page}>
      <Backdrop />
      <ScrollView contentContainerStyle={styles.grow}>
        <K3VWebContainer showFooter={false} contentStyle={styles.clear}>
          <View style={[styles.row, hasFailed && styles.centred]}>
            {hasFailed ? (
              <K3VText
                role="alert"
                screenName={SCREEN_NAME.VIEW_ORDER}
                id={VIEW_ID.RECEIPT_VIEW_ERROR}
                style={styles.failure}
              >
                {UNABLE_TO_LOAD_DATA}
              </K3VText>
            ) : (
              <View style={styles.column}>
                <ViewOrder route={route} />
              </View>
            )}
          </View>
        </K3VWebContainer>
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.grey },
  grow: { flexGrow: 1 },
  clear: { backgroundColor: colors.transparent },
  backdrop: { position: 'absolute', backgroundColor: colors.sunSetOrange },
  band: {
    left: 0,
    bottom: 0,
    width: '100%',
    height: '50%',
    transformOrigin: 'bottom right',
    transform: [{ skewY: '-10deg' }],
  },
  whole: { top: 0, left: 0, width: '100%', height: '100%' },
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'center', padding: 10 },
  centred: { alignItems: 'center' },
  failure: { ...typography('SEMI_BOLD', 24), textAlign: 'center', color: colors.textMain },
  column: {
    flex: 1,
    maxWidth: 420,
    alignSelf: 'flex-start',
    padding: 10,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
}));

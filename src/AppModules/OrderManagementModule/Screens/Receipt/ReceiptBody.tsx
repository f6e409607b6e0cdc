import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { Receipt } from '../../Components/Receipt/Receipt';
import { ViewOrderLoader } from '../../Components/Receipt/ViewOrderLoader';
import { ReOrderButtons } from '../../Components/ReOrder/ReOrderButtons';
import { resetReceiptResponse } from '../../OrderManagementActions';
import { resetReOrderFlags } from '../../ReOrderActions';
import { SignInNotice } from '../OrderStatus/SignInNotice';
import {
  isReceiptLink,
  type ReceiptRoute,
  selectDetailsOf,
  selectMayAskForReceipt,
  selectReceiptOf,
} from './receiptRoute';

/** A page above that closes takes the receipt with it, though this one may show it. */
function useLostReceipt(isHeld: boolean, load: () => void) {
  const isFocused = useIsFocused();
  const shown = useRef<() => void>(undefined);
  useEffect(() => {
    if (!isHeld && isFocused && shown.current === load) load();
    shown.current = isHeld ? load : undefined;
  }, [isHeld, isFocused, load]);
}

interface ReceiptBodyProps {
  readonly route: ReceiptRoute;
  readonly load: () => void;
  /** Another order was chosen a moment ago: its receipt is asked for, and nothing else shows. */
  readonly isChanging?: boolean;
  readonly onReOrder?: () => void;
  /** Stands above what scrolls. */
  readonly children?: ReactNode;
}

/** The receipt as it comes, or that it can't be had. It is asked for anew with every return to it. */
export function ReceiptBody({
  route,
  load,
  isChanging = false,
  onReOrder,
  children,
}: ReceiptBodyProps) {
  const { dispatch, getState } = useAppStore();
  const styles = useStyles();
  const { UNABLE_TO_LOAD_DATA } = useTexts();
  const order = useAppSelector((state) => selectDetailsOf(state, route));
  const isHeld = useAppSelector((state) => selectReceiptOf(state, route) !== null);
  const hasFailed = useAppSelector((state) => state.orderManagementState.viewOrderFailure);
  const mayAsk = useAppSelector(selectMayAskForReceipt);
  const isReceiptView = isReceiptLink(route);
  useLostReceipt(isHeld, load);

  useFocusEffect(
    useCallback(() => {
      const state = getState();
      if (!selectIsGuestUser(state)) dispatch(resetReOrderFlags());
      const { viewOrderFailure, viewOrderResponse } = state.orderManagementState;
      // Its customer may have signed in since.
      if (viewOrderFailure && !viewOrderResponse) dispatch(resetReceiptResponse());
      load();
    }, [dispatch, getState, load]),
  );
  function retry() {
    dispatch(resetReceiptResponse());
    load();
  }
  function content() {
    if (isHeld) return <Receipt order={order} isReceiptView={isReceiptView} />;
    if (hasFailed && !mayAsk) return <SignInNotice route={route} />;
    if (hasFailed) return <FailedView title={UNABLE_TO_LOAD_DATA} onRetry={retry} />;
    return <ViewOrderLoader />;
  }
  if (isChanging) return <ViewOrderLoader />;
  // The page of a receipt's link scrolls as a whole.
  if (isReceiptView)
    return (
      <View style={styles.column}>
        {children}
        {content()}
      </View>
    );
  return (
    <>
      {children}
      <ScrollView
        style={styles.scroller}
        contentContainerStyle={styles.column}
        showsVerticalScrollIndicator={false}
      >
        {content()}
      </ScrollView>
      <ReOrderButtons route={route} onReOrder={onReOrder} />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  scroller: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.white },
  column: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', padding: 16 },
}));

/*
 * Puts the wallet screen together and starts its requests. Opening it loads the history and the
 * orders; after that a timer asks about a transfer under way. One scroll state is shared by
 * header, bar and list, so that all three follow the same offset. A wide window has the header
 * above the list, a narrow one has it inside the list with the sticky bar on top.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { loadWallet } from '../../Utils/loadWallet';
import { getTransferredTransactionDetailAndUpdateHistoryAction } from '../../WalletActions';
import { WALLET_TYPE } from '../../WalletConstants';
import { ListHeader } from './ListHeader';
import { StickyBar } from './StickyBar';
import { useWalletScroll } from './useWalletScroll';
import { WalletList } from './WalletList';

/**
 * Time between two questions about a running transfer.
 */
const POLL_MS = 5000;

function useWalletLoad() {
  const store = useAppStore();
  // Before the first frame, which would tell of an empty wallet.
  useLayoutEffect(() => {
    // While money moves, the list is ahead of the service.
    if (!store.getState().walletState.transferTriggeredTransaction) loadWallet(store);
    // A press on a row looks for its order in the order state before it falls back to the bare
    // order ID.
    store.dispatch(makeGetOrderListAction());
  }, [store]);
}

/** Asks whether the money has moved, while somebody looks. */
function useTransferPoll() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Null means that no transfer is under way, which also stops the timer.
  const transfer = useAppSelector(({ walletState }) => walletState.transferTriggeredTransaction);
  // The transfer is spread first, so that the type set here wins: one begun as 'wallet_refund' is
  // asked for as a way to the card.
  useInterval(isFocused && transfer !== null, POLL_MS, () =>
    dispatch(
      getTransferredTransactionDetailAndUpdateHistoryAction({
        ...transfer,
        transactionType: WALLET_TYPE.WALLET_TO_CARD,
        checkTransferDate: true,
      }),
    ),
  );
}

/** What the customer has at the marketplace, and how it came and went. */
export default function WalletInfoScreen({ navigation }: ScreenProps<'wallet'>) {
  const styles = useStyles();
  const isWide = useIsWide();
  const scroll = useWalletScroll();
  useWalletLoad();
  useTransferPoll();
  // Made once and placed in one of two spots, never in both, since it reports its height to the
  // one scroll state.
  const header = <ListHeader navigation={navigation} scroll={scroll} />;
  return (
    <AccountWrapper screenName="wallet">
      <K3VCustomStatusBar />
      <MetaTagsWeb page="wallet" />
      <View style={styles.page}>
        {isWide ? header : <StickyBar navigation={navigation} scroll={scroll} />}
        <WalletList header={isWide ? null : header} scroll={scroll} />
      </View>
    </AccountWrapper>
  );
}

const useStyles = makeStyles((colors) => ({ page: { flex: 1, backgroundColor: colors.white } }));

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import {
  makeGetOrderListAction,
  setPBLPaymentType,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { selectPBLReceiptResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { selectPBLTotalValue } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import {
  isSavedCardPayment,
  isSheetPayment,
} from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import {
  getCardItem,
  getGoodCards,
  getPrimaryCardDetails,
} from '#/AppModules/QuickCheckoutModule/Utils/savedCards';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { isWalletShort } from '../../Utils/choosePaymentType';
import { judgeLink, settledAs } from '../../Utils/judgeLink';
import { type LinkOffer, selectLinkOffer } from './linkOffer';

const SHEET_AFTER_MS = 300;

/** Not while the share is being paid: the page tells of that payment. */
const selectIsShareCovered = (state: RootState) =>
  state.orderManagementState.pblPaymentType === PAYMENT_TYPE.PARTIAL_PAYMENT &&
  !state.orderManagementState.showPBLOrderProcessing &&
  !isWalletShort({ balance: selectWalletBalance(state), total: selectPBLTotalValue(state) });

const selectPrimaryCard = (state: RootState) =>
  getPrimaryCardDetails(getGoodCards(state.profileState.savedCardDetails));

/** Another device has deleted the chosen card. The page goes on showing the one that is charged. */
const selectIsCardGone = ({ orderManagementState, profileState }: RootState) => {
  const { pblPaymentType, selectedCardId: card, showPBLOrderProcessing } = orderManagementState;
  return (
    !showPBLOrderProcessing &&
    isSavedCardPayment(pblPaymentType) &&
    card !== null &&
    !getCardItem(profileState.savedCardDetails, card.id)
  );
};

/**
 * What the page shows of the link's order, and how it can be paid. That is settled once, as soon as
 * the order is there; a wallet sheet then opens by itself.
 */
export function useLinkedOrder(paySheet: (offer: LinkOffer) => void) {
  const { dispatch, getState } = useAppStore();
  const timer = useTimer();
  const [offer, setOffer] = useState<LinkOffer>();
  const order = useAppSelector(selectPBLReceiptResponse);
  const storeId = useAppSelector((state) => selectStoreConfigResponse(state)?.id);
  const userId = useAppSelector((state) =>
    selectHasUserLoggedIn(state) ? selectProfileResponseState(state)?.id : undefined,
  );
  const hasPaid = useAppSelector((state) => state.orderManagementState.pblPaymentSuccess);
  const judged = judgeLink({ order, storeId, userId, hasPaid });
  // Another takeaway may come to the fore below the page; this order stays payable.
  const look = judged === 'failed' && offer && order?.id ? 'ready' : judged;

  const offerWays = useEffectEvent(() => {
    const next = selectLinkOffer(getState());
    const { paymentType } = next;
    setOffer(next);
    // Only once: the order comes anew after a session has ended, and that sheet may have paid it.
    if (!offer && isSheetPayment(paymentType)) timer.start(SHEET_AFTER_MS, () => paySheet(next));
    const card = isSavedCardPayment(paymentType) ? selectPrimaryCard(getState()) : null;
    dispatch(setPBLPaymentType(paymentType, card));
  });
  const follow = useEffectEvent(() => {
    dispatch(makeGetOrderListAction());
    handleNavigation('order_history');
    handleNavigation('order_tracking', { orderId: order?.id, storeID: order?.store_id });
  });
  const isReady = look === 'ready';
  const isOwn = look === 'own';
  useEffect(() => {
    if (isReady) offerWays();
  }, [isReady]);
  useEffect(() => {
    if (isOwn) follow();
  }, [isOwn]);

  // A refund may have reached the wallet since the card was to pay what it lacked.
  const isCovered = useAppSelector(selectIsShareCovered);
  useEffect(() => {
    if (isReady && isCovered) dispatch(setPBLPaymentType(PAYMENT_TYPE.WALLET));
  }, [isReady, isCovered, dispatch]);

  const isCardGone = useAppSelector(selectIsCardGone);
  const replaceCard = useEffectEvent(() => {
    const state = getState();
    const card = selectPrimaryCard(state);
    const way = card ? state.orderManagementState.pblPaymentType : PAYMENT_TYPE.NEW_CARD;
    dispatch(setPBLPaymentType(way, card));
  });
  useEffect(() => {
    if (isReady && isCardGone) replaceCard();
  }, [isReady, isCardGone]);

  // Whoever comes back from his order sees here what has become of it.
  const isFocused = useIsFocused();
  const [hasFollowed, setHasFollowed] = useState(false);
  useEffect(() => {
    if (isOwn && !isFocused) setHasFollowed(true);
  }, [isOwn, isFocused]);
  const outcome = settledAs(order?.payment, order?.status) ?? 'failed';
  return { look: isOwn && hasFollowed ? outcome : look, order, offer };
}

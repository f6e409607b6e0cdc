/*
 * Takes the user from an in-app payment link to the right content for its order. useLinkCheck
 * looks at the link and yields a view; from that, the settled state of the order and any doubt
 * about a payment, content() picks a sign-in notice, a loader, a result, the native checkout or
 * the link's own web page. The CVV prompt lies over whichever is shown and feeds the same checkout
 * object that NativeView uses. Leaving through the header or the web page runs one clean-up.
 */
import { useEffect, useEffectEvent } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { ViewOrderLoader } from '#/AppModules/OrderManagementModule/Components/Receipt/ViewOrderLoader';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { selectPBLReceiptResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { SignInNotice } from '#/AppModules/OrderManagementModule/Screens/OrderStatus/SignInNotice';
import { resetPBLAction } from '#/AppModules/ProfileModule/ProfileActions';
import {
  resetCvvAction,
  restartQuickCheckout,
} from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import {
  PBL_ORDER_STATUS,
  SHORTEST_CVV,
} from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { getOrderStatus } from '#/AppModules/RouterModule/Utils/getOrderStatus';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VStatusBar';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { goBackToTAListAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { CvvModal } from '../../Components/InApp/CvvModal';
import { PBLSuccessScreen } from '../../Components/PBLSuccessScreen';
import { selectLinkPage } from '../../PayByLinkSelectors';
import { type LinkResult, settledAs } from '../../Utils/judgeLink';
import { useLinkVisit } from '../../Utils/useLinkVisit';
import { usePaymentCheck } from '../../Utils/usePaymentCheck';
import { LinkPage } from './LinkPage';
import { NativeView } from './NativeView';
import { useLinkCheck } from './useLinkCheck';
import { useLinkedCheckout } from './useLinkedCheckout';

/** Why a site can't take the payment; it has no other page of the link to show. */
function resultOf(order: OrderRecord | undefined): LinkResult {
  if (!order) return 'failed';
  // Comes before the expiry test, so an order that is already settled is reported as such even if
  // its status would also count as expired.
  const settled = settledAs(order.payment, order.status);
  if (settled) return settled;
  const status = getOrderStatus({ data: order });
  return status === PBL_ORDER_STATUS.EXPIRED_ORDER ? 'expiredOrder' : 'failed';
}

/** The page of an in-app link: an order that a takeaway has made for somebody, and how to pay it. */
export default function YumviaPaybyLinkPaymentScreen({
  navigation,
  route,
}: ScreenProps<'pbl_page_payment'>) {
  const { params } = route;
  const styles = useStyles();
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const { view, lookAgain } = useLinkCheck(route);
  const checkout = useLinkedCheckout(params, view === 'native');
  // The appLink parameter wins over url when both are given. The result is null without a usable
  // address, and content() then falls through to a result screen.
  const page = useAppSelector((state) => selectLinkPage(state, params?.appLink ?? params?.url));
  const isAskedForCvv = useAppSelector(({ basketState }) => Boolean(basketState.showVerifyCVV));
  const cvvError = useAppSelector(({ basketState }) => basketState.inValidCvvErrorMsg);
  const { isUncertain, check } = usePaymentCheck(view === 'native' ? params?.orderId : undefined);
  // What a later look at the link has found out.
  const linked = useAppSelector(selectPBLReceiptResponse);
  // The store holds one receipt, which may belong to another link, so it counts only if its id is
  // that of this route's order.
  const isLinked = isSameId(linked?.id, params?.orderId);
  const settled = isLinked ? settledAs(linked?.payment, linked?.status) : undefined;
  useLinkVisit();

  function handleLeftActionClicked() {
    // Read before the first dispatch, so the comparison uses the basket as it was when the user
    // chose to leave.
    const isLinkedCart = isSameId(selectBasketID(getState()), params?.orderId);
    dispatch(resetPBLAction());
    // Any other basket is one that the user is filling.
    if (isLinkedCart) dispatch(resetBasket());
    dispatch(goBackToTAListAction());
  }
  // Lets the header's back handler call the latest version of the clean-up, though the options are
  // set again only when navigation or texts change.
  const leave = useEffectEvent(handleLeftActionClicked);
  useEffect(
    () => navigation.setOptions({ headerTitle: texts.PAYMENT, onBackPress: () => leave() }),
    [navigation, texts],
  );

  function handleOnCvvComplete(cvv: string) {
    // Drops a call that comes when no CVV is being asked for, and an entry with fewer characters
    // than SHORTEST_CVV.
    if (!isAskedForCvv || cvv.length < SHORTEST_CVV) return;
    // The CVV travels as an argument, so the reset that follows can't take it away from the
    // payment.
    checkout.handleCheckoutButtonAction(cvv);
    dispatch(resetCvvAction());
  }
  // The order of the tests matters. A settled order goes before doubt, so a payment found to be
  // paid is no longer shown as uncertain, and both go before the native checkout, so that neither
  // state offers to pay again.
  function content() {
    if (view === 'signedOut') return <SignInNotice route={route} />;
    if (view === 'loading') return <ViewOrderLoader />;
    if (view === 'native' && settled)
      return <PBLSuccessScreen result={settled} id={linked?.id} total={linked?.total?.value} />;
    if (isUncertain) return <PBLSuccessScreen result="uncertain" onCheck={check} />;
    if (view === 'native') return <NativeView checkout={checkout} />;
    // The web page is for the native apps only. On the web, or without an address, the result
    // screen below explains why the order can't be paid here.
    if (page && !isWeb()) return <LinkPage url={page} onClose={handleLeftActionClicked} />;
    // The second look is always passed, but PBLSuccessScreen offers it only for open results:
    // failed gets a button, expiredOrder doesn't.
    return (
      <PBLSuccessScreen
        result={resultOf(checkout.order)}
        id={params?.orderId}
        total={checkout.order?.total}
        onCheck={lookAgain}
      />
    );
  }
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <K3VStatusBar />
      {content()}
      <CvvModal
        isVisible={isAskedForCvv}
        screenName={texts.HOME}
        dialogCancelable={false}
        errorMsg={cvvError}
        payClicked={handleOnCvvComplete}
        requestClose={() => dispatch(resetCvvAction())}
        cancelClicked={() => {
          // Cancelling also restarts the quick checkout, whereas requestClose only clears the CVV
          // request.
          dispatch(resetCvvAction());
          dispatch(restartQuickCheckout());
        }}
      />
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
}));

/*
 * Puts together the page of a payment link: it loads the order, works out what to show, and
 * connects the payment handlers to the view. The hooks supply a `look`, the order and the offer,
 * and `content` turns them into the payable order, a loader or a result screen. Errors of the card
 * code come back through the store and are handed to the payment form.
 */
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ViewOrderLoader } from '#/AppModules/OrderManagementModule/Components/Receipt/ViewOrderLoader';
import { resetCvvAction } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { needsPress } from '#/AppModules/QuickCheckoutModule/Utils/makeApplePaySession';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VStatusBar';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { PBLSuccessScreen } from '../../Components/PBLSuccessScreen';
import { useLinkVisit } from '../../Utils/useLinkVisit';
import { usePaymentCheck } from '../../Utils/usePaymentCheck';
import { LinkedOrder } from './LinkedOrder';
import { PayBar } from './PayBar';
import { useLinkedOrder } from './useLinkedOrder';
import { useLinkLoad } from './useLinkLoad';
import { useLinkPayment } from './useLinkPayment';

/** The page of a link on the payment site: an order that a takeaway has made, and how to pay it. */
export default function UniversalPayByLinkPaymentScreen({
  navigation,
  route,
}: ScreenProps<'universal_pbl_page_payment'>) {
  const url = route.params?.url;
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const loadAgain = useLinkLoad(url, navigation);
  useLinkVisit();
  // Created before `useLinkedOrder`, whose callback calls into it.
  const payment = useLinkPayment(url);
  // Starts a device payment without a press, but only for ways that don't need one; for the others
  // the user has to use the button.
  const { look, order, offer } = useLinkedOrder(({ paymentType, isLoggedUser }) => {
    if (!needsPress(paymentType)) payment.onBuyWithClicked(paymentType, isLoggedUser);
  });

  // Gets an id only while the order can be paid, so in the other looks there is no order to check.
  const { isUncertain, check } = usePaymentCheck(look === 'ready' ? order?.id : undefined);

  const hasPaid = useAppSelector((state) => state.orderManagementState.pblPaymentSuccess);
  const title = hasPaid ? texts.PAYMENT : texts.RECEIPT_TITLE;
  useEffect(() => navigation.setOptions({ headerTitle: title }), [navigation, title]);

  // The bank has refused the code.
  const isChallenged = useAppSelector(({ basketState }) => Boolean(basketState.showVerifyCVV));
  // Taken out of `payment`, which is a new object on each render. With the whole object as a
  // dependency the effect would run on every render.
  const { setError } = payment;
  // The flag is handed back after the error is set. If it stayed true, a second refusal would not
  // change `isChallenged`, and the form would show no new error.
  useEffect(() => {
    if (!isChallenged) return;
    setError(true);
    dispatch(resetCvvAction());
  }, [isChallenged, setError, dispatch]);

  // The order of the cases matters: an uncertain payment hides the order even when the look is
  // 'ready', so the user is not offered to pay again before it has been checked.
  function content() {
    if (isUncertain) return <PBLSuccessScreen result="uncertain" onCheck={check} />;
    if (look === 'ready' && offer)
      return (
        <>
          <LinkedOrder offer={offer} payment={payment} />
          <PayBar offer={offer} payment={payment} />
        </>
      );
    // 'ready' gets here only when there is no offer yet.
    if (look === 'loading' || look === 'ready' || look === 'own') return <ViewOrderLoader />;
    // The remaining looks double as the result to show. The key makes React build a new screen
    // when the look changes, so no state is carried from one result to the next.
    return (
      <PBLSuccessScreen
        key={look}
        result={look}
        id={order?.id}
        total={order?.total?.value}
        onCheck={loadAgain}
      />
    );
  }
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <K3VStatusBar />
      {content()}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
}));

/*
 * Stacks what the customer settles before paying: who orders, where, when, the extras, and last
 * the payment. The guest, schedule and wallet sections read the store and hide themselves;
 * CheckoutSections decides about the others by the selectors of checkoutFacts. What belongs to the
 * page, such as the refs, the partner press and the payment element, comes in as props. A press
 * mostly leads elsewhere, to a modal or another screen, and its result comes back through the
 * store. Everything below the schedule waits for a second, deferred render.
 */
import {
  type ReactNode,
  type RefObject,
  useDeferredValue,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type ScrollViewInstance, View } from 'react-native';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { DriverTips } from '#/AppModules/BasketModule/Components/Tips/DriverTips';
import { DineInModal } from '#/AppModules/DineInModule/Components/DineInModal';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { isEventTableFromBasketFlag } from '#/AppModules/EventOrderModule/EventOrderActions';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import {
  checkIfScreenInStack,
  handleNavigation,
  handleReplace,
  push,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import AdditionalInfoAccordion from '../../Components/AdditionalInfo/AdditionalInfoAccordion';
import { selectHasTable, selectIsBasketEmpty } from '../../Components/Address/addressFacts';
import { OrderTypeDetails } from '../../Components/Address/OrderTypeDetails';
import { CHECKOUT_SCREEN } from '../../Components/Blocks/CheckoutCard';
import CheckoutComponent, {
  selectHasGuestDetails,
} from '../../Components/Blocks/CheckoutComponent';
import { PaymentMethodAccordianComponent } from '../../Components/Payment/PaymentMethodAccordianComponent';
import { PartnerBanner } from '../../Components/Points/PartnerBanner';
import { RedeemButton } from '../../Components/Points/RedeemButton';
import { PrepTimeBanner } from '../../Components/PrepTimeBanner';
import type { UserDetailHandle } from '../../Components/UserDetail/UserDetailForm';
import { CHECKOUT_DETAILS } from '../../PayByLinkConstants';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { onScheduleChanged } from '../../Utils/scheduleAttention';
import {
  selectAsksWhoOrders,
  selectIsCovered,
  selectNeedsPartner,
  selectShowsPoints,
  selectShowsQuestions,
  selectShowsSchedule,
  selectShowsTips,
  selectShowsWallet,
} from './checkoutFacts';

/** Comes late, as it brings the numbering plans of all countries. */
const UserDetailForm = lazyScreen(() => import('../../Components/UserDetail/UserDetailForm'));

/**
 * Ties the id of the schedule's View to the web scroll, which finds the element by it; both must
 * use the same value.
 */
const SCHEDULE_ID = 'checkout_schedule';

/** From the wide basket back to the menu. */
function BackLink() {
  const styles = useStyles();
  const { BACK } = useTexts();
  // The store is read on the press, so the link doesn't render again when the configuration
  // changes.
  const { getState } = useAppStore();
  function back() {
    // With the menu in the stack the customer returns to it. Without one, as when the checkout was
    // the first page, the menu takes the place of this screen, so that going back doesn't lead to
    // the checkout again.
    const open = checkIfScreenInStack('menu_screen') ? handleNavigation : handleReplace;
    open('menu_screen', routePlace(selectStoreConfigResponse(getState())));
  }
  return (
    <K3VTouchableOpacity webID="back_button" style={styles.back} onPress={back}>
      <K3VIcon icon={FONT_ICON.BACK} size={18} />
      <K3VText webID="back_text" style={styles.backText}>
        {BACK}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

function GuestSection() {
  // Picks how the profile opens: as a modal on a wide layout, as a screen of its own on a narrow
  // one.
  const isWide = useIsWide();
  const hasDetails = useAppSelector(selectHasGuestDetails);
  // Nothing to edit yet, so the section takes no room until the guest's details exist.
  if (!hasDetails) return null;
  const edit = () =>
    handleNavigation(isWide ? 'profile_modal' : 'profile', {
      verified: false,
      isUpdateProfile: false,
      guestUser: true,
      bypassGuestAcknowledgement: true,
    });
  return <CheckoutComponent type={CHECKOUT_DETAILS.GUEST_PROFILE} onPress={edit} />;
}

/**
 * Shared by the place and the schedule, which lock their buttons while an order is being
 * processed. Boolean turns a flag that was never set into false.
 */
const useIsPaying = () =>
  Boolean(useAppSelector(({ basketState }) => basketState.showOrderProcessingLoader));

/**
 * Shows the same block for a table and for an address: selectHasTable picks BOX for the first and
 * DELIVERY for the second.
 */
function PlaceSection() {
  const { dispatch, getState } = useAppStore();
  const hasPlace = useAppSelector(selectHasTable);
  const isPaying = useIsPaying();
  // Kept here because the modal is part of this section; the table selection, in contrast, is a
  // screen of its own.
  const [showsTables, setShowsTables] = useState(false);
  function change() {
    // Asked on the press, so the current state decides. With dine-in enabled the modal opens over
    // the checkout, and the return keeps the code below from also pushing the table selection.
    if (IsDineInEnabled(getState())) {
      setShowsTables(true);
      return;
    }
    push('table_selection');
    dispatch(isEventTableFromBasketFlag(true));
  }
  return (
    <>
      <OrderTypeDetails
        type={hasPlace ? CHECKOUT_DETAILS.BOX : CHECKOUT_DETAILS.DELIVERY}
        screenName={CHECKOUT_SCREEN}
        disableButton={isPaying}
        onPress={change}
      />
      <DineInModal showDineInModal={showsTables} closeDineInModal={() => setShowsTables(false)} />
    </>
  );
}

/**
 * Current is null until the scroll view is mounted, and stays so in the embedded page, which
 * scrolls as a whole.
 */
type ScrollView = RefObject<ScrollViewInstance | null>;

/** Comes into view when the time had to change at the press on pay. */
function ScheduleSection({ scrollViewRef }: { readonly scrollViewRef: ScrollView }) {
  const { dispatch, getState } = useAppStore();
  const isShown = useAppSelector(selectShowsSchedule);
  const isEmpty = useAppSelector(selectIsBasketEmpty);
  const isPaying = useIsPaying();
  // The section's distance from the top of its parent, which has to be the scroll content for the
  // number to fit scrollTo. Wrapping the section in another View would make it count from that
  // View. A ref will do, since a new position needs no render.
  const top = useRef(0);
  // The result of onScheduleChanged is handed to React as the cleanup of the effect. The listener
  // is set even while the section is hidden, because the effect stands before the early return.
  useEffect(
    () =>
      onScheduleChanged(() => {
        // The web looks the element up by its id and so needs no scroll view, which suits the
        // embedded page. Elsewhere a section laid out at y = 420 makes the view scroll to 420.
        if (isWeb()) browserPage.scrollToElement(SCHEDULE_ID);
        else scrollViewRef.current?.scrollTo({ y: top.current, animated: true });
      }),
    [scrollViewRef],
  );
  // Has to come after the hooks: React needs them called in the same order in each render, whether
  // the section is shown or not.
  if (!isShown) return null;
  function choose() {
    // Only the web stores a route to return to, and it does so before the modal opens.
    if (isWeb()) dispatch(redirectRouteAction('basket'));
    // The check of the slots is dispatched ahead of the navigation, so it is already under way
    // when the modal comes up.
    dispatch(slotValidationAction(selectStoreConfigResponse(getState())?.id));
    handleNavigation('schedule_order_modal');
  }
  return (
    <View
      id={SCHEDULE_ID}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <CheckoutComponent
        type={CHECKOUT_DETAILS.GET_IT_BY}
        disableButton={isPaying || isEmpty}
        onPress={choose}
      />
    </View>
  );
}

/**
 * Needs the wallet's feature gate and a logged-in customer, both joined in selectShowsWallet. The
 * current mode is passed on so that the row can show whether the wallet is chosen.
 */
function WalletSection() {
  const isShown = useAppSelector(selectShowsWallet);
  const mode = useAppSelector(selectPaymentMode);
  if (!isShown) return null;
  return (
    <PaymentMethodAccordianComponent
      type={PAYMENT_TYPE.WALLET}
      selected={mode}
      removeCard={false}
    />
  );
}

interface CheckoutSectionsProps {
  /**
   * Handed to the contact form alone, so it stays null when that form isn't part of the page.
   */
  readonly contactRef: RefObject<UserDetailHandle | null>;
  /** Beside the wide basket. */
  readonly isEmbedded: boolean;
  readonly scrollViewRef: ScrollView;
  /**
   * Opens the login modal, which the page holds and not this list.
   */
  readonly onPartnerPress: () => void;
  /** Of the payment, whose CVV belongs to the page. */
  readonly payment: ReactNode;
}

/** What there is to decide before paying, in the order in which it is asked. */
export function CheckoutSections({
  isEmbedded,
  contactRef,
  scrollViewRef,
  onPartnerPress,
  payment,
}: CheckoutSectionsProps) {
  const styles = useStyles();
  const showsTips = useAppSelector(selectShowsTips);
  const showsQuestions = useAppSelector(selectShowsQuestions);
  const showsPoints = useAppSelector(selectShowsPoints);
  const needsPartner = useAppSelector(selectNeedsPartner);
  // When a gift card covers the whole amount, the wallet and the payment both disappear, as there
  // is nothing left to choose.
  const isCovered = useAppSelector(selectIsCovered);
  // The contact form needs this and asksWhoOrders together: dine-in alone doesn't bring it up, and
  // neither does the wish for details away from a table.
  const isAtTable = useAppSelector(IsDineInEnabled);
  const asksWhoOrders = useAppSelector(selectAsksWhoOrders);
  // The page needn't wait for what lies below its first screenful.
  const isDrawn = useDeferredValue(true, false);
  // The order of the children is the order on screen. On the first render the list ends with the
  // schedule; the deferred value then turns true and adds tips, questions, points, partner and
  // payment beneath it, so what is already visible doesn't move.
  return (
    <>
      {isEmbedded && <BackLink />}
      {isEmbedded && <PrepTimeBanner />}
      <GuestSection />
      <PlaceSection />
      {isAtTable && asksWhoOrders && <UserDetailForm ref={contactRef} />}
      <ScheduleSection scrollViewRef={scrollViewRef} />
      {isDrawn && (
        <>
          {showsTips && (
            <View style={styles.tips}>
              <DriverTips scrollViewRef={scrollViewRef} />
            </View>
          )}
          {showsQuestions && <AdditionalInfoAccordion scrollViewRef={scrollViewRef} />}
          {showsPoints && <RedeemButton />}
          {needsPartner && <PartnerBanner onPress={onPartnerPress} />}
          {!isCovered && <WalletSection />}
          {!isCovered && payment}
        </>
      )}
    </>
  );
}

/**
 * Stands below the components that use it, which works because they call it on rendering, when the
 * whole module has been evaluated.
 */
const useStyles = makeStyles((colors) => ({
  tips: {
    marginBottom: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  back: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  backText: typography('SEMI_BOLD', 14),
}));

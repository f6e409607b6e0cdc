/*
 * Lays out the checkout: the sections in the body, the pay area in the footer and the modals
 * beside them. CheckoutScreen owns what body and footer share, namely the security code, the refs
 * to its field, to the contact form and to the scroll view, and the flag that opens the partner
 * login. It passes these to usePayPress and to the sections, so that a press in the footer can
 * reach fields in the body. Beside the wide basket the same page runs embedded, without a scroll
 * view, a header total or the modals for missing items and a closed takeaway.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectGroupOrderPrompt } from '#/AppModules/BasketModule/BasketGroupSelectors';
import {
  selectPaymentMode,
  selectUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { ItemNotAvailableModal } from '#/AppModules/BasketModule/Components/MissingItems/ItemNotAvailableModal';
import { isTakeawayClosed } from '#/AppModules/BasketModule/Screens/Basket/visit';
import { GroupOrderPromptModal } from '#/AppModules/BasketModule/Screens/GroupOrder/GroupOrderPromptModal';
import { PartnerLoginModal } from '#/AppModules/PartnerLoginModule/Components/PartnerLoginModal';
import { PARTNER_LOGIN_MODAL_FROM } from '#/AppModules/PartnerLoginModule/PartnerLoginModels';
import { getPartnerInfo } from '#/AppModules/PartnerLoginModule/Utils/partners';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectDualPricePercentage,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { selectHasTable } from '../../Components/Address/addressFacts';
import { CHECKOUT_SCREEN } from '../../Components/Blocks/CheckoutCard';
import { DisableUI } from '../../Components/DisableUI';
import type { CvvHandle } from '../../Components/Payment/CvvField';
import { PaymentOptionsComponent } from '../../Components/Payment/PaymentOptionsComponent';
import { PriceAmountComponent } from '../../Components/PriceAmountComponent';
import { TACLosedModal } from '../../Components/TACLosedModal';
import type { UserDetailHandle } from '../../Components/UserDetail/UserDetailForm';
import { CheckoutSections } from './CheckoutSections';
import { selectHasDineInDetails, selectNeedsPartner } from './checkoutFacts';
import { PayArea } from './PayArea';
import { backToBasket, LOWEST_UPRIGHT, useCheckoutVisit } from './useCheckoutVisit';
import { usePayPress } from './usePayPress';

interface CheckoutScreenProps {
  /**
   * Only setOptions is required, so whoever embeds the page needn't pass a complete navigation
   * object.
   */
  readonly navigation: Pick<ScreenNavigation, 'setOptions'>;
  /** Stands beside the wide basket, which has header and notices of its own. */
  readonly isLandscapeWebView?: boolean;
}

/**
 * Subscribes to the total by itself, so a price change redraws this small part and the header
 * options needn't be set again. A total of zero shows nothing.
 */
function HeaderTotal() {
  const total = useAppSelector(selectTotalValue);
  const dualPricePercentage = useAppSelector(selectDualPricePercentage);
  if (isPriceZero(total)) return null;
  return (
    <View style={{ paddingHorizontal: 12 }}>
      <PriceAmountComponent
        screenName={CHECKOUT_SCREEN}
        total={total}
        dualPricePercentage={dualPricePercentage}
      />
    </View>
  );
}

function useHeader({ navigation, isLandscapeWebView }: CheckoutScreenProps) {
  // An order that has a table isn't brought to an address, even where its type counts as
  // delivered.
  const isBrought = useAppSelector((state) => selectIsDelivered(state) && !selectHasTable(state));
  // A layout effect sets the options before the screen is painted, so the header isn't seen first
  // without them.
  useLayoutEffect(() => {
    // Embedded, only the address flag is set; the total and the back handler are left out of the
    // options.
    if (isLandscapeWebView) {
      navigation.setOptions({ showsOrderAddress: isBrought });
      return;
    }
    navigation.setOptions({
      headerRight: () => <HeaderTotal />,
      onBackPress: backToBasket,
    });
  }, [navigation, isLandscapeWebView, isBrought]);
}

/** The security code belongs to one card: another way to pay begins without one. */
function useCvv() {
  const [cvv, setCvv] = useState('');
  const [numbersOnlyCvvError, setNumbersOnlyCvvError] = useState(false);
  // Joined into one string so that the selector's result compares by value; a new array on each
  // call would look like a change every time. A mode "A" with card 7 gives "A,7", and without a
  // card "A,".
  const way = useAppSelector((state) =>
    [selectPaymentMode(state), selectUserSelectedCardId(state)].join(),
  );
  // The way to pay for which the present code was typed.
  const [usedFor, setUsedFor] = useState(way);
  // Setting state during the render makes React render again before it draws the children, so the
  // old code is never shown beside the new card. Going from "A,7" to "A,8" stores "A,8" and
  // empties the code; the next pass finds both equal and stops. Without storing the new way first,
  // the renders would repeat without end.
  if (way !== usedFor) {
    setUsedFor(way);
    setCvv('');
  }
  return { cvv, setCvv, numbersOnlyCvvError, setNumbersOnlyCvvError };
}

/** The page between the basket and the payment. */
export default function CheckoutScreen(props: CheckoutScreenProps) {
  const isEmbedded = props.isLandscapeWebView === true;
  const isWide = useIsWide();
  // A screen can stay mounted beneath another one, so the modals for missing items and for the
  // group order also ask for focus, to keep from opening over a different screen.
  const isFocused = useIsFocused();
  // Questions come later than the page, so they needn't hold it up.
  const isDrawn = useDeferredValue(true, false);
  // The footer keeps a padding of at least 12: an inset of 34 gives 34, an inset of 0 gives 12.
  const { bottom } = useSafeAreaInsets();
  // The embedded footer is kept in view only from LOWEST_UPRIGHT upwards; at a smaller height it
  // scrolls with the rest.
  const { height } = useWindowDimensions();
  const { getState } = useAppStore();
  // Filled by the scroll view of the page that isn't embedded. Embedded, that view isn't rendered,
  // so whoever uses the ref must cope with null.
  const scrollView = useRef<ScrollViewInstance>(null);
  const cvvField = useRef<CvvHandle>(null);
  // Null until the contact form is mounted. That form is loaded late and only appears at a table
  // where the takeaway asks who orders, hence the optional call below.
  const contact = useRef<UserDetailHandle>(null);
  const cvv = useCvv();
  const [isPartnerAsked, setIsPartnerAsked] = useState(false);
  const isPaying = Boolean(
    useAppSelector(({ basketState }) => basketState.showOrderProcessingLoader),
  );
  // Decides whether the login modal exists at all; isPartnerAsked only decides whether it is open.
  const needsPartner = useAppSelector(selectNeedsPartner);
  const partnerLogo = useAppSelector(
    (state) =>
      getPartnerInfo(selectStoreId(state), state.appConfiguratorState.stores_for_partner_login)
        ?.image,
  );
  // That of wide sites, above a turned phone's page, tells no total.
  const hasSiteHeader = isWeb() && isWide && !isEmbedded;
  const isPrompted = useAppSelector(selectGroupOrderPrompt);
  const isClosed = useAppSelector(isTakeawayClosed);
  useHeader(props);
  useCheckoutVisit(isEmbedded);

  // Shared by the banner in the sections and by the press on pay, so both open the same modal.
  const askForPartner = () => setIsPartnerAsked(true);
  const showMissingDetails = () => contact.current?.showErrorOnInValidFileds();
  // Receives the code together with its setters and the refs, so the press can check the code and
  // point at the field that lacks something.
  const pay = usePayPress({
    ...cvv,
    isWide,
    cvvField,
    scrollView,
    askForPartner,
    showMissingDetails,
  });
  // Built once and placed in one of two layouts, so the sections and their props can't differ
  // between the embedded page and the full one.
  const sections = (
    <CheckoutSections
      isEmbedded={isEmbedded}
      contactRef={contact}
      scrollViewRef={scrollView}
      onPartnerPress={askForPartner}
      payment={
        <PaymentOptionsComponent
          {...cvv}
          cvvField={cvvField}
          onChangePress={() => {
            // Looks at the state when pressed, not when rendered, so details typed a moment ago
            // count. While they are incomplete the form shows its errors and the payment options
            // stay closed.
            if (selectHasDineInDetails(getState())) handleNavigation('get_payment_options_modal');
            else showMissingDetails();
          }}
        />
      }
    />
  );
  return (
    <DisableUI isDisabled={isPaying}>
      <MetaTagsWeb page="checkout" />
      <Card
        webID="checkout_card"
        radius={isEmbedded ? 'lg' : 'none'}
        fullHeight={!isEmbedded}
        p={isEmbedded ? 'md' : 'none'}
        color={isEmbedded ? 'white' : 'grey'}
        stickyViewEnabled
        // It would leave a turned phone's page no room.
        keepsFooterInView={isEmbedded && height >= LOWEST_UPRIGHT}
        footerPadding={{ paddingBottom: Math.max(bottom, 12) }}
        footer={
          <>
            {hasSiteHeader && <HeaderTotal />}
            <PayArea onPay={pay} />
          </>
        }
      >
        {isEmbedded ? (
          // The whole page scrolls.
          sections
        ) : (
          <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 0 }}>
            <KeyboardAwareScrollView
              ref={scrollView}
              bottomOffset={140}
              extraKeyboardSpace={140}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={{ padding: 15 }}
            >
              {sections}
            </KeyboardAwareScrollView>
          </View>
        )}
      </Card>
      {isDrawn && (
        <>
          {needsPartner && (
            <PartnerLoginModal
              isVisible={isPartnerAsked}
              partnerLogo={partnerLogo}
              from={PARTNER_LOGIN_MODAL_FROM.PARTNER_CHECKOUT_SCREEN}
              onClose={() => setIsPartnerAsked(false)}
            />
          )}
          {isFocused && !isEmbedded && <ItemNotAvailableModal isFromBasket isClosed={isClosed} />}
          <GroupOrderPromptModal showGroupOrderPrompt={isPrompted && isFocused} />
          {!isEmbedded && <TACLosedModal />}
        </>
      )}
    </DisableUI>
  );
}

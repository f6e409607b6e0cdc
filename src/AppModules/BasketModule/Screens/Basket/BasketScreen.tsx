import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useLayoutEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { selectIsEarlierBasketHeld } from '#/AppModules/OrderManagementModule/Utils/earlierBasket';
import { DisableUI } from '#/AppModules/QuickCheckoutModule/Components/DisableUI';
import { PriceAmountComponent } from '#/AppModules/QuickCheckoutModule/Components/PriceAmountComponent';
import { TACLosedModal } from '#/AppModules/QuickCheckoutModule/Components/TACLosedModal';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectTakeawayStatusCheckOnViewBasket } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectGroupOrderPrompt } from '../../BasketGroupSelectors';
import { updateSelectedDealItemAction } from '../../BasketLineActions';
import type { CartDiscount } from '../../BasketModels';
import { selectCartDiscounts, selectTotalValue } from '../../BasketPriceSelectors';
import { BasketLayout } from '../../Components/List/BasketLayout';
import { BasketProgressbar } from '../../Components/List/BasketProgressbar';
import { BasketShimmer } from '../../Components/List/BasketShimmer';
import { ItemNotAvailableModal } from '../../Components/MissingItems/ItemNotAvailableModal';
import { ReOrderMissingItemModal } from '../../Components/MissingItems/ReOrderMissingItemModal';
import ApplicableDealItemsList from '../Deals/ApplicableDealItemsList';
import { GroupOrderPromptModal } from '../GroupOrder/GroupOrderPromptModal';
import { BasketCard } from './BasketCard';
import { type BasketPopup, BasketPopups } from './BasketPopups';
import { useBasketScreenStyle } from './basketScreenStyle';
import { CheckoutBar } from './CheckoutBar';
import { handleAddMoreItemClick } from './leaveBasket';
import { useBasketEvents } from './useBasketEvents';
import { useBasketFocus } from './useBasketFocus';
import { useBasketLook } from './useBasketLook';
import { useBasketOpening } from './useBasketOpening';
import { useOrderNotes } from './useOrderNotes';
import { useOwnTakeaway } from './useOwnTakeaway';
import { type BasketVisit, isTakeawayClosed, useIsWideBasket } from './visit';

/** Only wide windows show it here. */
const CheckoutScreen = lazyScreen(
  () => import('#/AppModules/QuickCheckoutModule/Screens/Checkout/CheckoutScreen'),
);

function HeaderTotal() {
  const styles = useBasketScreenStyle();
  const total = useAppSelector(selectTotalValue);
  const dualPricePercentage = useAppSelector(selectDualPricePercentage);
  // An order that is placed again hasn't its own total yet.
  if (useAppSelector(selectIsEarlierBasketHeld)) return null;
  return (
    <View style={styles.headerTotal}>
      <PriceAmountComponent
        screenName={SCREEN_NAME.BASKET_SCREEN}
        total={total}
        dualPricePercentage={dualPricePercentage}
      />
    </View>
  );
}

function useHeader({ navigation }: ScreenProps<'basket'>, visit: BasketVisit) {
  const { isWide } = visit;
  const onBackPress = useSteady(useLeadingPress(() => handleAddMoreItemClick(visit), 2000));
  useLayoutEffect(() => {
    navigation.setOptions({
      onBackPress: () => onBackPress(),
      headerRight: isWide ? undefined : () => <HeaderTotal />,
    });
  }, [navigation, isWide, onBackPress]);
}

/** The basket of one takeaway, and the way to its checkout. */
export default function BasketScreen(props: ScreenProps<'basket'>) {
  const { params = {} } = props.route;
  const styles = useBasketScreenStyle();
  const texts = useTexts();
  const store = useAppStore();
  const isWide = useIsWideBasket();
  const isParticipant = Boolean(useAppSelector(selectGroupParticipant));
  const [popup, setPopup] = useState<BasketPopup>();
  const notes = useOrderNotes();
  const visit: BasketVisit = { store, params, isWide, notes: notes.text };
  useHeader(props, visit);
  useOwnTakeaway(visit);
  const hasAsked = useBasketOpening(visit);
  useBasketFocus(visit);
  useBasketEvents(visit, () => setPopup('locked'));
  const look = useBasketLook(hasAsked);
  // Questions come later than the page, so they needn't hold it up.
  const isDrawn = useDeferredValue(true, false);
  const isFocused = useIsFocused();
  const isPrompted = useAppSelector(selectGroupOrderPrompt);
  const isClosed = useAppSelector(isTakeawayClosed);
  // Until an order that is placed again is whole, nothing may be paid.
  const isPlacedAgain = useAppSelector(
    ({ orderManagementState }) => orderManagementState.earlierBasket !== null,
  );
  const isPaying = Boolean(
    useAppSelector(({ basketState }) => basketState.showOrderProcessingLoader),
  );
  // With the gate on, the basket's own opening steps ask whether the takeaway is open.
  const isCheckedOnOpening = useAppSelector(selectTakeawayStatusCheckOnViewBasket);
  const showsClosedNotice = !params.isFromReOrder && !isCheckedOnOpening;
  const [isDealOpen, setIsDealOpen] = useState(false);
  const hasIncompleteDeals = useAppSelector((state) =>
    isArrayNonEmpty(selectCartDiscounts(state, 'onlyFalse')),
  );

  function openDeal(deal: CartDiscount) {
    store.dispatch(updateSelectedDealItemAction(deal));
    if (isWide) setIsDealOpen(true);
    else handleNavigation('applicable_deals_screen');
  }
  function closeDeal() {
    setIsDealOpen(false);
    store.dispatch(updateSelectedDealItemAction(null));
  }
  const card = (
    <>
      {look === 'loading' && <BasketShimmer />}
      {look === 'failed' && <FailedView onRetry={() => notes.save()} />}
      {look === 'empty' && (
        <EmptyView
          icon={FONT_ICON.CART}
          title={texts.APP_CLEAR_BASKET}
          button={{ title: texts.ADD_MORE_ITEMS, onPress: () => handleAddMoreItemClick(visit) }}
        />
      )}
      {look === 'filled' && (
        <BasketCard
          visit={visit}
          notes={notes}
          onDealPress={openDeal}
          onLeavePress={() => setPopup('leaving')}
          footer={
            !isWide &&
            !isParticipant && <CheckoutBar visit={visit} onBanned={() => setPopup('banned')} />
          }
        />
      )}
    </>
  );
  return (
    <DisableUI isDisabled={isPaying} style={styles.screen}>
      <BasketProgressbar />
      {isWide ? (
        <ScrollView contentContainerStyle={styles.page}>
          <BasketLayout
            main={
              isDealOpen && hasIncompleteDeals ? (
                <ApplicableDealItemsList onClose={closeDeal} />
              ) : isPlacedAgain ? (
                <BasketShimmer />
              ) : (
                <CheckoutScreen navigation={props.navigation} isLandscapeWebView />
              )
            }
            aside={card}
            // A cart that the service has forgotten leaves nothing to pay.
            showMain={!isParticipant && (isPlacedAgain || look !== 'empty')}
            showFooter={!isParticipant}
          />
        </ScrollView>
      ) : (
        card
      )}
      {isDrawn && (
        <>
          <BasketPopups visit={visit} open={popup} close={() => setPopup(undefined)} />
          {/* The checkout asks itself, beside the basket or on top of it. */}
          <GroupOrderPromptModal showGroupOrderPrompt={isPrompted && isFocused && !isWide} />
          {params.isFromReOrder && params.reOrderActionParams && (
            <ReOrderMissingItemModal
              reOrder={params.reOrderActionParams}
              notes={notes.text}
              goToOrderNowpage={() => handleAddMoreItemClick(visit)}
            />
          )}
          <ItemNotAvailableModal isFromBasket isClosed={isClosed} />
          {showsClosedNotice && <TACLosedModal />}
        </>
      )}
    </DisableUI>
  );
}

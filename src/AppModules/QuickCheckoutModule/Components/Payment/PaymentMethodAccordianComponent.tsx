/*
 * Turns one way to pay into its rows and works out what each PaymentCard shows: whether it is
 * selected or disabled, its label, its amount and the rest to pay. The card way becomes a row for
 * each offered saved card plus one for a new card; other ways become a single row. Both kinds take
 * the order's amounts from the same hook and leave the rules to helper functions, so the
 * components here mostly gather store values and pass them on.
 */
import {
  selectTakesRest,
  selectWalletOption,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { isSavedCardAvailable } from '#/AppModules/BasketModule/Utils/paymentChoices';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { getSavedCardStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCurrencyFromBasket } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { selectIsAlcoholOrderWithCashPayment } from '../../CheckoutSelectors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { checkIsPaymentDisabled, getAmount, getRemaining } from '../../Utils/paymentAmounts';
import { getOptionLabel } from '../../Utils/paymentLabels';
import { getSelectedPaymentValue } from '../../Utils/paymentOptions';
import { formatExpiryDate, isCardExpired } from '../../Utils/savedCards';
import type { Way } from '../../Utils/waysToPay';
import { PaymentCard, type PaymentCardProps } from './PaymentCard';

const { CARD, CARD_FROM_LIST, NEW_CARD } = PAYMENT_TYPE;

interface PaymentMethodProps
  extends Pick<
    PaymentCardProps,
    'isCashApplicable' | 'showToastMessage' | 'removeCard' | 'navigation'
  > {
  /**
   * Decides between the two layouts; the rows for cards replace it with a type of their own.
   */
  readonly type: Way;
  /** The way that is chosen, and its saved card. */
  readonly selected: Text;
  /**
   * Matters while a saved card is the chosen way; otherwise no saved card is marked.
   */
  readonly selectedCardId?: LooseNumber | Missing;
}

/** What all rows need to know about the order. */
function useAmounts() {
  // A balance of 0 becomes null, so the rows can't tell an empty wallet from one that isn't
  // loaded.
  return {
    walletBalance: useAppSelector(({ walletState }) => walletState.walletBalance || null),
    totalAmount: useAppSelector(selectTotalValue),
    currency: useAppSelector(selectCurrencyFromBasket),
    walletOption: useAppSelector(selectWalletOption),
  };
}

/**
 * Cards are offered when the country's feature gate is on and the store's settings, together with
 * the saved cards, allow it. If either says no, the list is empty even though the profile still
 * holds cards.
 */
function useOfferedCards(): readonly SavedCard[] {
  const cards = useAppSelector(({ profileState }) => profileState.savedCardDetails);
  const isOffered = useAppSelector(
    (state) =>
      getSavedCardStatus(selectCountryBaseFeatureGateResponse(state)) &&
      isSavedCardAvailable({
        storeConfigCardPayment: selectStoreConfigResponse(state)?.card_payment,
        savedCardDetails: state.profileState.savedCardDetails,
      }),
  );
  // The empty list is made outside the selectors. Made inside one, it would be a new array on each
  // call and look like a change of the store.
  return isOffered ? (cards ?? []) : [];
}

function Cards({ selected, selectedCardId, ...shared }: PaymentMethodProps) {
  const texts = useTexts();
  const cards = useOfferedCards();
  // The wallet switch is taken out so that it isn't spread onto the cards; here it serves to work
  // out the remainder.
  const { walletOption, ...amounts } = useAmounts();
  const { totalAmount, walletBalance } = amounts;
  // The shared props still carry the type of the whole group, so each card must set its own type
  // after this spread. Put before it, the type would be overwritten.
  const row = {
    ...shared,
    ...amounts,
    selectedType: selected,
    walletRemaining: getRemaining(selected, totalAmount, walletBalance, walletOption),
  };
  // Two offered cards give three rows, and none gives just the row for a new card. A saved card is
  // selected when both the way and the id match, so an id left over from earlier marks nothing
  // while cash is chosen.
  return (
    <>
      {cards.map((card, cardIndex) => (
        <PaymentCard
          {...row}
          key={String(card.id)}
          type={CARD_FROM_LIST}
          item={card}
          cardIndex={cardIndex}
          selected={selected === CARD_FROM_LIST && isSameId(card.id, selectedCardId)}
          selectedCardId={selectedCardId}
          label={getOptionLabel(texts, CARD_FROM_LIST, card)}
          cardExpiry={formatExpiryDate(card.expiry_date)}
          isCardExpired={isCardExpired(card.expiry_date)}
        />
      ))}
      <PaymentCard
        {...row}
        type={NEW_CARD}
        selected={selected === NEW_CARD}
        label={getOptionLabel(texts, CARD)}
      />
    </>
  );
}

/**
 * Cash applicability is taken out of the shared props because it is needed twice: for the card
 * itself and for the check that disables it.
 */
function OneWay({ type, selected, isCashApplicable, ...shared }: PaymentMethodProps) {
  const texts = useTexts();
  const { walletOption, ...amounts } = useAmounts();
  const isAlcoholOrderWithCashPayment = useAppSelector(selectIsAlcoholOrderWithCashPayment);
  // This asks about the way that is chosen now, not about this row's own type, because it is the
  // chosen way that would have to pay what the wallet leaves.
  const takesRest = useAppSelector((state) => selectTakesRest(state, selected));
  // Common input for the helpers that disable the row and work out its amount; each call adds what
  // else it needs.
  const row = { type, ...amounts };
  return (
    <PaymentCard
      {...shared}
      {...amounts}
      type={type}
      selectedType={selected}
      isCashApplicable={isCashApplicable}
      selected={getSelectedPaymentValue(type, selected, undefined, undefined, walletOption)}
      label={getOptionLabel(texts, type)}
      disabled={checkIsPaymentDisabled({
        ...row,
        takesRest,
        isAlcoholOrderWithCashPayment,
        isCashApplicable,
      })}
      amount={getAmount({ ...row, selected, walletOption })}
      walletRemaining={getRemaining(
        selected,
        amounts.totalAmount,
        amounts.walletBalance,
        walletOption,
      )}
    />
  );
}

/** The rows of one way to pay; the saved cards have one each. */
export function PaymentMethodAccordianComponent({
  removeCard = true,
  ...props
}: PaymentMethodProps) {
  // Choosing a component, rather than calling one of two functions, lets each keep its own hooks.
  // A change between the card type and another one therefore mounts the rows anew.
  const Rows = props.type === CARD ? Cards : OneWay;
  return <Rows {...props} removeCard={removeCard} />;
}

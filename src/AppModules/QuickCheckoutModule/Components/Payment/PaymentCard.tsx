/*
 * Draws one way to pay as a row to choose, with its mark, its texts and, for the wallet, the
 * amount it holds. The row works out from the store and its props whether it can be pressed, and
 * usePaymentPress supplies what a press does. A saved card may also get a delete button, which
 * asks first and then removes the card. If that card was the basket's, its choice is cleared in
 * the store before the checkout's payment mode is updated.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import {
  updatePaymentModeInCheckoutAction,
  updateUserPaymentMode,
  updateUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  selectBasketLoader,
  selectBasketViewItems,
} from '#/AppModules/BasketModule/BasketSelectors';
import { deleteCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import SavedCardDeleteModal from '#/AppModules/SavedCardsModule/Components/SavedCardDeleteModal';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import {
  isArrayNonEmpty,
  isGreaterThanFloatZero,
  isSameId,
  isValidNumber,
} from '#/K3VBaseModule/Utils/Guards';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { getPaymentTitle } from '../../Utils/getPaymentTitle';
import { isWalletShort } from '../../Utils/paymentAmounts';
import { HeaderComponent } from './HeaderComponent';
import { PaymentCardTexts } from './PaymentCardTexts';
import { PaymentMark } from './PaymentMark';
import { ROW_PADDING, usePaymentCardStyle } from './paymentCardStyle';
import { type PaymentChoice, usePaymentPress } from './usePaymentPress';

const screenName = SCREEN_OPTIONS.PAYMENT_METHOD.route_name;
const { WALLET, CARD_FROM_LIST } = PAYMENT_TYPE;

/**
 * The card id is left out because PaymentCard takes it from the item, which keeps the id that is
 * chosen and the id that is deleted the same.
 */
export interface PaymentCardProps extends Omit<PaymentChoice, 'cardId'> {
  /**
   * Besides being shown, it goes into the id of the row, the spoken name of the delete button and
   * the question before deleting.
   */
  readonly label: string;
  readonly selected?: boolean | null;
  /** The saved card of such a row. */
  readonly item?: SavedCard | null;
  readonly disabled?: boolean;
  /** What the wallet holds. */
  readonly amount?: LooseNumber | Missing;
  readonly walletRemaining?: string | null;
  readonly currency: string;
  readonly isCashApplicable?: boolean;
  readonly cardIndex?: number;
  /** A row of a list, without frame and title. */
  readonly removeCard?: boolean;
  readonly cardExpiry?: string | null;
  readonly isCardExpired?: boolean;
  /** The basket's saved card. */
  readonly selectedCardId?: LooseNumber | Missing;
}

function DeleteCard({ item, label, selectedCardId }: PaymentCardProps) {
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const { black } = useColors();
  const { dispatch, getState } = useAppStore();
  const [isAsking, setIsAsking] = useState(false);
  const id = item?.id;
  // Runs once the question is answered with yes. It closes the question first, so that it goes
  // away even when there is no id to delete.
  function remove() {
    setIsAsking(false);
    // Tests for the two missing values by name, so an id of 0 still counts as an id.
    if (id === undefined || id === null) return;
    trackEvent(ANALYTICS_SCREENS.SAVED_CARDS, { cardId: id });
    // Read from the store at the moment of deleting and not through a selector, so the row does
    // not render again for changes of the configuration, and the provider is the current one.
    const provider = selectStoreConfigResponse(getState())?.payment_provider;
    dispatch(deleteCardDetailsAction(id, getPaymentProvider(provider)));
    // With 7 deleted and 7 in the basket, mode and card id are both cleared, as the basket would
    // otherwise go on naming a card that is being deleted. With 9 in the basket, the choice stays
    // as it is.
    if (isSameId(id, selectedCardId)) {
      dispatch(updateUserPaymentMode(null));
      dispatch(updateUserSelectedCardId(null));
    }
    // Dispatched for any deleted card, chosen or not. It carries no arguments, so the clearing has
    // to come before it to be in the store by then.
    dispatch(updatePaymentModeInCheckoutAction());
  }
  return (
    <>
      <K3VTouchableOpacity
        aria-label={`${texts.APP_DELETE}: ${label}`}
        style={styles.deleteButton}
        hitSlop={slopAround(40)}
        onPress={() => setIsAsking(true)}
      >
        <K3VIcon icon={FONT_ICON.DELETE} size={25} color={black} />
      </K3VTouchableOpacity>
      <SavedCardDeleteModal
        isVisible={isAsking}
        card={label}
        onDelete={remove}
        onClose={() => setIsAsking(false)}
      />
    </>
  );
}

/** One way to pay. */
export const PaymentCard = memo(function PaymentCard(props: PaymentCardProps) {
  const { type, label, selected, item, disabled = false, amount, currency, isCardExpired } = props;
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const press = usePaymentPress({ ...props, cardId: item?.id });
  // A row can be chosen only with something in the basket, no loading and no order being
  // processed. The three are joined inside the selector, so the row renders again when the outcome
  // changes and not for each change of the basket.
  const isIdle = useAppSelector(
    (state) =>
      isArrayNonEmpty(selectBasketViewItems(state)) &&
      !selectBasketLoader(state) &&
      !state.basketState.showOrderProcessingLoader,
  );
  const isWallet = type === WALLET;
  // An amount of 0 or less hides the wallet. An amount that is no valid number does not: the row
  // is drawn, just without the amount at its end. The hooks above must run before this return.
  if (isWallet && isValidNumber(amount) && !isGreaterThanFloatZero(amount)) return null;

  // Blocks the choice of the row but not the delete button, which stands beside the pressable
  // part. An expired card can thus be removed though it cannot be chosen.
  const isInert = !isIdle || disabled || Boolean(isCardExpired);
  // A wallet that falls short is drawn as a checkbox, something to tick on its own, instead of a
  // radio button that stands for one choice among several. The role for screen readers follows the
  // same flag as the icon, so the two must change together.
  const paysPart = isWallet && isWalletShort(props);
  // A row of a list gives false here and gets no header. Otherwise the result is the key of a
  // text, and the index of the card goes into the choice of it.
  const title = !props.removeCard && getPaymentTitle(type, props.cardIndex);
  // Only a saved card can be deleted, and not while it is the valid, selected one. Not selected:
  // yes. Selected and expired: yes. Selected and valid: no.
  const canDelete = type === CARD_FROM_LIST && !(Boolean(selected) && !isCardExpired);
  // The amount turns grey for the disabled prop alone but fades whenever the row is inert, so a
  // loading basket fades it without the grey. The delete button is a sibling of the pressable
  // part, so pressing it does not also choose the card.
  return (
    <View style={props.removeCard ? styles.plain : styles.card}>
      {title && <HeaderComponent title={texts[title]} />}
      <View style={styles.row}>
        <K3VTouchableNativeFeedback
          screenName={screenName}
          id={`${label}_${VIEW_ID.BUTTON_VIEW}`}
          role={paysPart ? 'checkbox' : 'radio'}
          aria-checked={Boolean(selected)}
          disabled={isInert}
          viewStyle={styles.choice}
          hitSlop={ROW_PADDING}
          onPress={press}
        >
          <View style={styles.row}>
            {paysPart ? (
              <K3VIcon
                screenName={screenName}
                id={VIEW_ID.PAYMENT_CHECK_BOX}
                icon={selected ? FONT_ICON.CHECKBOX_CHECKED : FONT_ICON.CHECKBOX_UNCHECKED}
                size={25}
              />
            ) : (
              <RadioMark isChecked={Boolean(selected)} style={isInert && styles.faded} />
            )}
            <PaymentMark type={type} />
            <PaymentCardTexts {...props} isInert={isInert} />
            {isWallet && isValidNumber(amount) && (
              <K3VText
                screenName={screenName}
                id={`${VIEW_ID.AMOUNT_TEXT}_${amount}`}
                style={[styles.amount, disabled && styles.greyed, isInert && styles.faded]}
              >
                {`${currency}${getRoundedAmount(amount)}`}
              </K3VText>
            )}
          </View>
        </K3VTouchableNativeFeedback>
        {canDelete && <DeleteCard {...props} />}
      </View>
    </View>
  );
});

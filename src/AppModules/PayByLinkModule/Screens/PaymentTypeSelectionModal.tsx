/*
 * Shows the ways to pay a payment link's order as a bottom sheet or, on the web, a modal, and
 * records the one that is pressed. Nothing is paid here: each press writes a payment type and a
 * card, or null, to the store through setPBLPaymentType and then goes back, so whatever reads
 * pblPaymentType and selectedCardId picks up the choice. The route's flags decide which rows
 * appear, while the ticks come from the store. Saved cards dispatch their choice directly; the
 * other rows go through choosePaymentType, because a press on the wallet can mean different
 * things.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setPBLPaymentType } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { selectPBLTotalValue } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { PaymentSheetTitle } from '#/AppModules/QuickCheckoutModule/Components/Payment/PaymentSheetTitle';
import { selectNativePayment } from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { isSavedCardAvailable } from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { getGoodCards, isCardExpired } from '#/AppModules/QuickCheckoutModule/Utils/savedCards';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isSameId, safeArray, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { OptionRow, PaymentTypeOption } from '../Components/Method/PaymentTypeOption';
import { choosePaymentType, isWalletDisabled, isWalletShort } from '../Utils/choosePaymentType';

const screenName = 'payment_type_selection_modal';
const { WALLET, CARD_FROM_LIST, PARTIAL_PAYMENT } = PAYMENT_TYPE;

/** Chooses how a payment link's order is paid. */
export default function PaymentTypeSelectionModal({
  navigation,
  route,
}: ScreenProps<'payment_type_selection_modal'>) {
  // Every flag falls back to false, so a sheet opened without params shows its title and no way to
  // pay at all. Whoever opens it has to pass what the order allows.
  const {
    isUserLoggedIn = false,
    cardPaymentEnabled = false,
    isWalletEnabled = false,
    showBuyWithButton = false,
  } = route.params ?? {};
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  // Bounds the sheet on narrow screens: in a window 800 high it is at least 480 and at most 720,
  // and longer lists scroll inside it.
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { black, grey } = useColors();
  const current = useAppSelector((state) => state.orderManagementState.pblPaymentType);
  // Despite the field's name this is the whole saved card, or null while none is chosen. Its id
  // ticks a row below, and choosePaymentType hands the object on as the wallet's partner.
  const card = useAppSelector((state) => state.orderManagementState.selectedCardId);
  const savedCards = useAppSelector((state) => state.profileState.savedCardDetails);
  // Serves only the wallet row: whether it can be pressed and which card joins it. The list below
  // maps over savedCards itself, so an expired card keeps its row, though disabled.
  const cards = getGoodCards(savedCards);
  const total = useAppSelector(selectPBLTotalValue);
  const balance = useAppSelector(selectWalletBalance);

  const close = () => void handleSafeGoBack(navigation);
  // The choice is worked out from the state before the press, and type and card are dispatched
  // together so that they can't disagree. With a total of 12, a balance of 5 and a saved card
  // chosen, pressing the wallet gives PARTIAL_PAYMENT with that same card.
  function onSelected(pressed: Way) {
    const choice = choosePaymentType(pressed, { current, card, cards, balance, total });
    dispatch(setPBLPaymentType(choice.paymentType, choice.card));
    close();
  }
  // Builds the label from the card's type, the mask text twice and the last four digits. An
  // expired card gets a note in brackets, which tells why its row can't be pressed.
  function labelOf({ card_type, last_4_digits, expiry_date }: SavedCard) {
    const mask = texts.MASKED_CARD_NUMBER;
    const label = `${safeStringValue(card_type)} ${mask}${mask} ${safeStringValue(last_4_digits)}`;
    return isCardExpired(expiry_date) ? `${label} (${texts.CARD_EXPIRED})` : label;
  }
  // While a payment is shared, two rows are ticked: the wallet by this flag, and the partner card
  // by its id.
  const isShared = current === PARTIAL_PAYMENT;
  // The result is itself a way to pay, not a yes or no: it goes to the last row as its type and is
  // compared with the current one for the tick.
  const newCard = isSavedCardAvailable(savedCards, isUserLoggedIn);
  const native = useAppSelector(selectNativePayment);
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_FIT_CONTENT}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      aria-label={texts.CHOOSE_PAYMENT}
    >
      <View
        style={
          isWide ? styles.box : [styles.sheet, { minHeight: height * 0.6, maxHeight: height * 0.9 }]
        }
      >
        <PaymentSheetTitle
          screenName={screenName}
          title={texts.CHOOSE_PAYMENT}
          closeColor={grey}
          onClose={close}
        />
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}>
          {showBuyWithButton && (
            <PaymentTypeOption
              paymentType={native}
              status={current === native}
              onPress={onSelected}
            />
          )}
          {isUserLoggedIn && isWalletEnabled && (
            <PaymentTypeOption
              paymentType={WALLET}
              walletBalance={getRoundedAmount(balance || 0)}
              status={isShared || current === WALLET}
              isCheckBox={isWalletShort({ balance, total })}
              disable={isWalletDisabled({ current, cards, cardPaymentEnabled, balance, total })}
              onPress={onSelected}
            />
          )}
          {isUserLoggedIn &&
            cardPaymentEnabled &&
            safeArray(savedCards).map((saved) => (
              <OptionRow
                key={saved.id}
                id={`card_${saved.id}`}
                label={labelOf(saved)}
                isChecked={card !== null && isSameId(saved.id, card.id)}
                disabled={isCardExpired(saved.expiry_date)}
                onPress={() => {
                  // Bypasses choosePaymentType, which would drop the card for any press but the
                  // wallet's. A shared payment stays shared and only changes its card; from any
                  // other way, the full wallet included, the pressed card pays alone.
                  dispatch(setPBLPaymentType(isShared ? PARTIAL_PAYMENT : CARD_FROM_LIST, saved));
                  close();
                }}
              >
                <K3VIcon icon={FONT_ICON.CARD} size={25} color={black} />
              </OptionRow>
            ))}
          {cardPaymentEnabled && (
            <PaymentTypeOption
              paymentType={newCard}
              status={current === newCard}
              onPress={onSelected}
            />
          )}
        </ScrollView>
      </View>
    </ModalWrapper>
  );
}

/**
 * The wide box fills its modal, while the sheet takes its height from the window and clips rows
 * that scroll past its edge.
 */
const useStyles = makeStyles((colors) => ({
  box: { flex: 1, backgroundColor: colors.white },
  sheet: { ...sheetSurface(colors), overflow: 'hidden' },
  list: { paddingHorizontal: 16 },
}));

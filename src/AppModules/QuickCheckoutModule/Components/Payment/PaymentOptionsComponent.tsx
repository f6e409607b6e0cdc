/*
 * Shows the chosen way to pay on the checkout page, with a way to change it and, when needed, a
 * field for the security code. Two hooks work alongside the drawing: one replaces a chosen card
 * that is no longer saved, the other moves the focus to the code after a pause. The choice itself
 * lives in the store, while the code and the handle of its field belong to the parent. A press on
 * change first passes the check for a mandatory driver tip.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { Pressable, View } from 'react-native';
import {
  toggleDriverTipIsMandotryAnimate,
  updateUserPaymentMode,
  updateUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  isMandatoryFieldsFilled,
  selectIsDriverTipMandatorySelector,
  selectPaymentMode,
  selectSavedCardDetails,
  selectUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { getLogPaymentClicks } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { selectIsCashBarred, selectNeedsCvv } from '../../CheckoutSelectors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { PAYMENT_TYPE_LOG } from '../../QuickCheckoutEvents';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { getOptionLabel } from '../../Utils/paymentLabels';
import { getCardItem, getPrimaryCardId } from '../../Utils/savedCards';
import { TitleView } from '../TitleView';
import { CvvField, type CvvHandle, type CvvState } from './CvvField';
import { PaymentMark } from './PaymentMark';
import { usePaymentCardStyle } from './paymentCardStyle';

const screenName = 'checkout';
const { CARD_FROM_LIST, NEW_CARD, APPLE_PAY, GOOGLE_PAY } = PAYMENT_TYPE;
/** Crossed, as tests know them. */
const MARK_IDS: Partial<Record<string, string>> = {
  [APPLE_PAY]: VIEW_ID.QC_GOOGLE_ICON,
  [GOOGLE_PAY]: VIEW_ID.QC_APPLE_ICON,
};
/** The page comes to rest first. */
const FOCUS_DELAY = 1200;

/** The chosen card may have been deleted: then another good one takes its place, or a new one. */
function useExistingCard() {
  const { dispatch } = useAppStore();
  const mode = useAppSelector(selectPaymentMode);
  const cardId = useAppSelector(selectUserSelectedCardId);
  const cards = useAppSelector(selectSavedCardDetails);
  // An effect event sees the latest cards and id when it runs, without being a dependency itself.
  const repair = useEffectEvent(() => {
    // A card that is still in the list is left alone. This also ends the matter after a repair,
    // when the effect runs again with the new id.
    if (getCardItem(cards, cardId)) return;
    const next = getPrimaryCardId(cards);
    // If card 7 is gone and the primary one is 9, then 9 becomes the chosen card. With null the
    // mode changes to a new card, and the effect below no longer calls this. The test is for null
    // itself, so an id of 0 would still count as a card.
    dispatch(next === null ? updateUserPaymentMode(NEW_CARD) : updateUserSelectedCardId(next));
  });
  // Other ways to pay need no saved card, so the repair runs just in the mode that points to one.
  useEffect(() => {
    if (mode === CARD_FROM_LIST) repair();
  }, [mode, cardId, cards]);
}

function useCvvFocus(focusCvv: () => void) {
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  const needsCvv = useAppSelector(selectNeedsCvv);
  // The caller passes a new function on each render. As a dependency of the effect it would
  // restart the timer each time.
  const focus = useEffectEvent(() => focusCvv());
  useEffect(() => {
    // The store is read once when the effect runs, not watched. Filling in a required field later
    // doesn't start the timer by itself; a change of screen focus or of the need for a code does.
    const state = getState();
    // The focus must not be pulled away while required fields or a mandatory tip still wait for
    // the customer.
    const isWanted =
      isFocused &&
      needsCvv &&
      isMandatoryFieldsFilled(state) &&
      !selectIsDriverTipMandatorySelector(state);
    if (!isWanted) return;
    const timer = setTimeout(() => focus(), FOCUS_DELAY);
    // Leaving the page, or no longer needing the code, within the 1200 ms cancels the move.
    return () => clearTimeout(timer);
  }, [isFocused, needsCvv, getState]);
}

interface PaymentOptionsProps extends CvvState {
  /**
   * Owned by the parent and filled by the field while it is mounted, so it is null whenever no
   * code is needed.
   */
  readonly cvvField: RefObject<CvvHandle | null>;
  readonly onChangePress: () => void;
}

/** How the order is paid; a press leads to the other ways. */
export function PaymentOptionsComponent({ cvvField, onChangePress, ...cvv }: PaymentOptionsProps) {
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const mode = useAppSelector(selectPaymentMode);
  const card = useAppSelector((state) =>
    getCardItem(selectSavedCardDetails(state), selectUserSelectedCardId(state)),
  );
  // While the order is being processed, both places to press are disabled, so the way to pay can't
  // be changed from here.
  const isPaying = useAppSelector(({ basketState }) => basketState.showOrderProcessingLoader);
  const isCashBarred = useAppSelector(selectIsCashBarred);
  const needsCvv = useAppSelector(selectNeedsCvv);
  useExistingCard();
  // The optional call covers the case that the field is gone by the time the timer fires.
  useCvvFocus(() => cvvField.current?.focusCvv());

  // The state is read at the press, so the checks don't rest on values from an earlier render.
  // Logging comes first, which means that a press held up by the tip is logged too.
  function handleOnChangeClicked() {
    const state = getState();
    if (getLogPaymentClicks(state)) dispatch(sendYvErrorLog(`${PAYMENT_TYPE_LOG}${texts.CHANGE}`));
    // A missing mandatory tip is pointed out with its animation, and the other ways to pay stay
    // closed until it is settled.
    if (selectIsDriverTipMandatorySelector(state)) dispatch(toggleDriverTipIsMandotryAnimate(true));
    else onChangePress();
  }

  const label = getOptionLabel(texts, mode, card);
  // The large press area is hidden from screen readers and the tab order, because the change
  // button inside does the same and has a proper label. The code field stands outside that area,
  // so a tap on it doesn't lead away to the other ways.
  return (
    <View style={styles.card}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={isPaying}
        onPress={handleOnChangeClicked}
      >
        <TitleView title={texts.PAYMENT_OPTIONS} />
        <View style={styles.methodRow}>
          <PaymentMark type={mode} screenName={screenName} id={MARK_IDS[mode ?? '']} />
          <K3VText
            webID="selected_payment"
            numberOfLines={2}
            style={[styles.methodLabel, isCashBarred && styles.greyed]}
          >
            {label}
          </K3VText>
          <K3VTouchableOpacity
            activeOpacity={0.8}
            disabled={isPaying}
            aria-label={texts.formatString(texts.LABELLED, texts.PAYMENT_OPTIONS, texts.CHANGE)}
            hitSlop={slopAround(16)}
            onPress={handleOnChangeClicked}
          >
            <K3VText
              screenName={screenName}
              id="schedule_later_text"
              style={[styles.change, isCashBarred && styles.greyed]}
            >
              {texts.CHANGE}
            </K3VText>
          </K3VTouchableOpacity>
        </View>
      </Pressable>
      {needsCvv && <CvvField ref={cvvField} {...cvv} />}
    </View>
  );
}

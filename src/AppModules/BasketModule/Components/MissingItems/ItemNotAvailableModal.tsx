/*
 * Draws one dialog about basket lines that can't be ordered and sends the user's yes or no to the
 * store. The cause, whether all lines are missing and their names come from the store, so the
 * dialog opens and closes with that state and keeps none of its own. The cause picks the message
 * and goes back with the answer, so the handler knows which choice to go on with or undo. Cause
 * 'menu' is drawn as a notice that lists the dishes, the other causes as a plain yes or no
 * question.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { answerItemQuestionAction, updateOrderTypeLoader } from '../../BasketChangeActions';
import { selectAreAllMissing, selectCause } from './itemQuestion';

/**
 * Both default to false, so a use without props is that of a screen other than the basket: it asks
 * for the causes 'orderType', 'time' and 'payment' and keeps quiet for 'menu'.
 */
interface ItemNotAvailableModalProps {
  /** Only there the user is told of dishes that the menu has lost. */
  readonly isFromBasket?: boolean;
  /** The takeaway of the basket takes no orders. */
  readonly isClosed?: boolean;
}

/** For each cause: all lines are missing, or some. */
const MESSAGES = {
  orderType: ['NONE_OF_THE_ITEMS', 'SOME_OF_THE_ITEMS'],
  time: ['NONE_OF_THE_ITEMS_SCHEDULE', 'SOME_OF_THE_ITEMS_SCHEDULE'],
  payment: ['BASKET_NONE_AVAILABALE_MESSAGE', 'BASKET_SOME_UNAVAILABLE_MESSAGE'],
  menu: ['BASKET_NONE_AVAILABALE_MESSAGE', 'BASKET_SOME_UNAVAILABLE_MESSAGE'],
} as const;

const useStyles = makeStyles((colors) => ({
  wide: { width: '50%', alignSelf: 'center' },
  wideContent: { maxWidth: '100%' },
  text: { color: colors.black, ...typography('REGULAR', 14, 21), textAlign: 'center' },
  names: { marginTop: 5, marginBottom: 20 },
  backButton: { borderColor: colors.primaryColor },
  backText: { color: brandText(colors) },
}));

/** Asks what becomes of lines that can't be ordered as they stand. */
export function ItemNotAvailableModal({
  isFromBasket = false,
  isClosed = false,
}: ItemNotAvailableModalProps) {
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  // The basket lies below the checkout, which asks too. Where to deliver to comes after the answer.
  const isInFront =
    useIsFocused() || getCurrentPageFromNavigation() === 'basket_location_request_modal';
  const cause = useAppSelector(selectCause);
  const areAllMissing = useAppSelector(selectAreAllMissing);
  const isDelivery = useAppSelector(selectIsDelivered);
  const names = useAppSelector((state) => state.basketState.basketUnAvailableItemsAndStatus?.items);
  // Nothing runs on mount; the returned cleanup switches the order type loader off when the
  // dialog's screen goes away, so a change left unanswered doesn't leave it on.
  useEffect(() => () => void dispatch(updateOrderTypeLoader(false)), [dispatch]);

  // The texts are worked out even while the dialog is hidden. Without a cause the lookup falls
  // back to 'menu', as null is no key of MESSAGES and couldn't be taken apart into a pair.
  const [none, some] = MESSAGES[cause ?? 'menu'];
  const orderType = isDelivery ? texts.DELIVERY : texts.COLLECTION;
  // The order type stands inside a sentence, hence the lower case. It is handed over for all
  // causes alike. With cause 'time' and some lines left, the text is SOME_OF_THE_ITEMS_SCHEDULE.
  const message = texts.formatString(
    texts[areAllMissing ? none : some],
    orderType.toLocaleLowerCase(),
  );
  const isOfMenu = cause === 'menu';
  // The buttons are still there while the dialog leaves.
  const say = (answer: 'yes' | 'no') => () =>
    void (cause && dispatch(answerItemQuestionAction(cause, answer)));
  // Without names the count falls back to 0. For ['Cola', 'Fries'] the text gets 2 and 'Cola,
  // Fries'.
  const listed = () => (
    <>
      <K3VText style={styles.text}>{message}</K3VText>
      <K3VText style={[styles.text, styles.names]}>
        {texts.formatString(texts.UNAVAILABLE_ITEMS, names?.length ?? 0, names?.join(', '))}
      </K3VText>
    </>
  );
  const question = {
    description: `${message}\n${texts.DO_YOU_WANT_TO_PROCEED}`,
    positiveButtonText: texts.YES,
    negativeButtonText: texts.NO,
  };
  // With all lines missing there is nothing to go back for, so the second label is null. A close
  // request still counts as no.
  const notice = {
    description: message,
    customView: listed,
    positiveButtonText: texts.PROCEED,
    negativeButtonText: areAllMissing ? null : texts.BACK_TO_MENU,
    negativeButtonStyle: styles.backButton,
    negativeButtonTextStyle: styles.backText,
  };
  // Three things must hold for the dialog to show: the screen is in front, there is a cause, and
  // this place may ask about it. In the basket a closed takeaway hides it for all causes;
  // elsewhere isClosed plays no part and only 'menu' is held back.
  return (
    <K3VModal
      {...(isOfMenu ? notice : question)}
      isVisible={isInFront && Boolean(cause) && (isFromBasket ? !isClosed : !isOfMenu)}
      dialogCancelable={false}
      requestClose={say('no')}
      positiveButtonClicked={say('yes')}
      negativeButtonClicked={say('no')}
      backdropOpacity={0.3}
      modalContainerStyle={isWide && styles.wide}
      allergyModalStyle={isWide && styles.wideContent}
    />
  );
}

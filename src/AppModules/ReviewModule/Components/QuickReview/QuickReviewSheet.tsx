/*
 * Lays out the question about an order: the takeaway's logo, the words and the stars, on a card
 * that slides up over the page. It keeps no state; the caller gives it the order, the chosen stars
 * and what to do on a press. A transparent button fills the card behind its content, so a press
 * that misses the stars and the close button still opens the review. That rests on the order of
 * the children together with the zIndex and pointerEvents in the styles, which have to be changed
 * together.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_NAME, VIEW_ID } from '#/AppModules/HomeModule/HomeViewIds';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { KeyboardBar } from '#/platform/ui/keyboard';
import { getTakeawayImage } from '#/YumviaApp/TakeawayListModule/Utils/cardValues';
import { CustomStarRating } from '../CustomStarRating';

const SCREEN = SCREEN_NAME.QUICK_REVIEW_FEEDBACK;
/**
 * Added around the close button, so the area that reacts is 60 wider and 55 higher than the button
 * itself.
 */
const CLOSE_REACH = { top: 30, bottom: 25, left: 30, right: 30 };

interface QuickReviewSheetProps {
  readonly order: OrderRecord;
  readonly isVisible: boolean;
  /**
   * The stars drawn as chosen; 0 means that this order has none yet.
   */
  readonly starRating: number;
  readonly onRate: (stars: number) => void;
  /** A tap beside the stars. */
  readonly onPress: () => void;
  /**
   * Shared by the close button, a press on the backdrop and a request to close, so the caller
   * can't tell them apart and treats each as a refusal.
   */
  readonly onClose: () => void;
}

/**
 * Shows the takeaway's picture if getTakeawayImage yields a string. Otherwise the source is null
 * and the default logo is what remains. It is left out for screen readers, as the name stands in
 * the words beside it.
 */
function Logo({ order }: Pick<QuickReviewSheetProps, 'order'>) {
  const styles = useStyles();
  // Each step may be missing before the configuration has arrived; the name is then undefined.
  const appName = useAppSelector(({ appState }) => appState.initialConfigWeb?.franchise?.name);
  const logo = getTakeawayImage(order, appName);
  return (
    <K3VFastImage
      screenName={SCREEN}
      id={VIEW_ID.ITEM_IMAGE}
      source={typeof logo === 'string' ? { uri: logo } : null}
      defaultImage={getDefaultTALogoSmall(appName)}
      style={styles.logo}
      accessible={false}
    />
  );
}

/** Rises over the page: at the bottom of a phone, in the corner of a wide window. */
export function QuickReviewSheet({
  order,
  isVisible,
  starRating,
  onRate,
  onPress,
  onClose,
}: QuickReviewSheetProps) {
  const styles = useStyles();
  const texts = useTexts();
  // A wide window adds its styles after the common ones, and the later entry wins: the margin of
  // 20 in corner replaces the 0 in place.
  const isWide = useIsWide();
  // Added to the card's own 32, so the stars stay clear of the system's bar: an inset of 34 gives
  // 66, none leaves 32.
  const { bottom } = useSafeAreaInsets();
  // The customer app has its own wording, and it also leaves out the logo below.
  const question = isCustomerApp() ? texts.QUICK_REVIEW_QUESTION1 : texts.QUICK_REVIEW_QUESTION;
  // Finishes the question on a line of its own: the store "Tavola 7" reads "Tavola 7?". The
  // dialog's label joins both parts, so a screen reader gets the whole question.
  const name = `${getTakeawayName(order.store?.name)}?`;
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      animationIn="slideInUp"
      style={[styles.place, isWide && styles.corner]}
      aria-label={`${question} ${name}`}
      onBackdropPress={onClose}
      onRequestClose={onClose}
    >
      <KeyboardBar>
        <View style={[styles.card, isWide && styles.wideCard, { paddingBottom: 32 + bottom }]}>
          <CloseButton
            screenName={SCREEN}
            id={VIEW_ID.QUICK_REVIEW_CLOSE_ICON_VIEW}
            size={20}
            hitSlop={CLOSE_REACH}
            style={styles.close}
            onPress={onClose}
          />
          {/* Below the rest, so that no button lies in another. */}
          <K3VTouchableOpacity
            screenName={SCREEN}
            id={VIEW_ID.QUICK_REVIEW_FEEDBACK_CONTAINER}
            aria-label={texts.RATE_YOUR_ORDER}
            style={StyleSheet.absoluteFill}
            onPress={onPress}
          />
          {!isCustomerApp() && <Logo order={order} />}
          <View style={styles.words}>
            <K3VText
              screenName={SCREEN}
              id={VIEW_ID.QUICK_REVIEW_ITEM_TEXT}
              numberOfLines={2}
              style={styles.question}
            >
              {question}
            </K3VText>
            <K3VText
              screenName={SCREEN}
              id={VIEW_ID.QUICK_REVIEW_QUESTION_TEXT}
              style={styles.name}
            >
              {name}
            </K3VText>
          </View>
          <View {...setTestId(SCREEN, VIEW_ID.QUICK_REVIEW_STAR_RATING_VIEW)}>
            <CustomStarRating
              aria-label={texts.RATE_YOUR_ORDER}
              rating={starRating}
              onPress={onRate}
            />
          </View>
        </View>
      </KeyboardBar>
    </K3VModalWrapper>
  );
}

/**
 * Decides which layer gets a press. The close button is drawn before the button that fills the
 * card and would lie beneath it without its zIndex. The logo and the words are drawn after it and
 * let presses through. The stars also come after it, but keep theirs. In card, the undefined
 * maxWidth has to follow the spread to lift a limit set there, so that the card can fill a phone's
 * width.
 */
const useStyles = makeStyles((colors) => {
  // Side of the square logo; half of it as radius makes a circle, so 80 gives 40 and 75 gives
  // 37.5.
  const logo = isWeb() ? 80 : 75;
  return {
    place: { margin: 0, justifyContent: 'flex-end' },
    corner: { alignItems: 'flex-end', margin: 20 },
    card: {
      ...sheetSurface(colors),
      maxWidth: undefined,
      alignItems: 'center',
      gap: 16,
      paddingTop: 28,
      paddingHorizontal: 20,
    },
    wideCard: { width: 400, borderRadius: 18 },
    logo: { width: logo, height: logo, borderRadius: logo / 2, pointerEvents: 'none' },
    // Presses go through to the card.
    words: { alignItems: 'center', gap: 4, paddingHorizontal: 40, pointerEvents: 'none' },
    question: { ...typography('REGULAR', 16), color: colors.textMain, textAlign: 'center' },
    name: { ...typography('BOLD', 18), color: colors.textMain, textAlign: 'center' },
    close: {
      position: 'absolute',
      zIndex: 1,
      top: 12,
      right: 12,
      ...circle(40),
      backgroundColor: colors.smoothDark,
    },
  };
});

/*
 * Draws the banner of the score game with up to two buttons, one to play and one to see earlier
 * predictions. Three facts from the store and the order history flag are reduced to canPlay and
 * hasPredictions, and these choose the texts, the picture, the buttons and whether the whole card
 * can be pressed. Playing resets the score update status, opens the guessing screen with the
 * order's id and tracks the click. Viewing predictions just navigates.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { resetMatchScoreUpdateStatus } from '../../AroundOrderActions';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { GAMIFICATION_IMAGES } from '../../OrderScreenConstants';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { GAME_REDS } from '../../Styles/scoreGameStyles';
import { getScorePredictionEventData } from '../../Utils/orderScreenProps';
import { selectHasMatches, selectIsGameOn } from './gameSelectors';

interface FootballBannerProps {
  /** The order that a new prediction belongs to. */
  readonly orderId?: LooseNumber | null;
  readonly timeZone?: Text;
  /**
   * Like the time zone, it goes only into the tracking event; the order's id is also handed to the
   * guessing screen.
   */
  readonly userId?: LooseNumber | null;
  /** Shows only what was predicted. */
  readonly isFromOrderHistory?: boolean;
  readonly customStyle?: StyleProp<ViewStyle>;
}

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

/** Invites to the score game, or to the predictions that were made. */
export function FootballBanner({
  orderId,
  timeZone,
  userId,
  isFromOrderHistory = false,
  customStyle,
}: FootballBannerProps) {
  const texts = useTexts();
  const styles = useOrderStatusStyles();
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(selectIsGameOn);
  // Reduced to a boolean inside the selector, so a new list of predictions renders the banner
  // again only when it turns empty or stops being so.
  const hasPredictions = useAppSelector(({ orderManagementState }) =>
    isArrayNonEmpty(orderManagementState.matchPredictionResult),
  );
  // The hook has to stay on the left of &&. With the operands swapped it would be skipped for the
  // order history, and the order of hooks would depend on a prop.
  const canPlay = useAppSelector(selectHasMatches) && !isFromOrderHistory;
  // An order from the history without predictions has neither thing to offer, so it shows no
  // banner.
  if (!isOffered || !(canPlay || hasPredictions)) return null;

  // After the return above at least one of the two holds, so this is true when viewing is all that
  // is left. With both true the banner keeps the invitation's texts and the ball, and offers
  // PLAY_MORE beside the predictions.
  const showsPredictions = hasPredictions && !canPlay;

  // The reset goes out before the navigation, so that the guessing screen does not open on the
  // status of an earlier update.
  function onPlayPress() {
    dispatch(resetMatchScoreUpdateStatus());
    handleNavigation(SCREEN_OPTIONS.GUESS_THE_SCORE_SCREEN.route_name, { orderId });
    trackEvent(
      SEGMENT_EVENTS.EURO_BANNER_CLICKED,
      getScorePredictionEventData({ orderId, userId, timeZone }),
    );
  }
  // Passes no order id, unlike the way to the guessing screen.
  const onPredictionPress = () =>
    handleNavigation(SCREEN_OPTIONS.MATCH_PREDICTION_RESULT_SCREEN.route_name);

  // Built once and placed in either of the two wrappers below, so both look the same inside.
  const content = (
    <K3VLinearGradient colors={GAME_REDS} style={styles.innerContainer}>
      <View style={styles.bannexTextContainer}>
        <K3VText style={styles.hungryForVictoryText}>
          {showsPredictions ? texts.MATCH_PREDICTION : texts.HUNGRY_FOR_VICTORY}
        </K3VText>
        <K3VText style={styles.tapHereText}>
          {showsPredictions ? texts.VIEW_PREDICTION : texts.TAP_WIN}
        </K3VText>
        <View {...setTestId(screenName, VIEW_ID.BANNER_BUTTON_VIEW)} style={styles.buttonContainer}>
          {hasPredictions && (
            <K3VTouchableOpacity
              screenName={screenName}
              id={VIEW_ID.PREDICTION_BUTTON}
              style={styles.predictionButton}
              onPress={onPredictionPress}
            >
              <K3VText style={styles.predictionButtonText}>{texts.VIEW_PREDICTIONS}</K3VText>
            </K3VTouchableOpacity>
          )}
          {canPlay && (
            <K3VTouchableOpacity
              screenName={screenName}
              id={VIEW_ID.PLAY_BUTTON}
              style={styles.playMoreButton}
              onPress={onPlayPress}
            >
              <K3VText style={styles.playButtonText}>
                {hasPredictions ? texts.PLAY_MORE : texts.PLAY}
              </K3VText>
            </K3VTouchableOpacity>
          )}
        </View>
      </View>
      <View style={styles.goalPostContainer}>
        <K3VFastImage
          source={{
            uri: showsPredictions
              ? GAMIFICATION_IMAGES.TROPHY_IMAGE
              : GAMIFICATION_IMAGES.BALL_IMAGE,
          }}
          resizeMode="contain"
          accessible={false}
          style={showsPredictions ? styles.trophyImg : styles.ballImg}
        />
      </View>
    </K3VLinearGradient>
  );
  // Shared by both wrappers, so the banner keeps its id and style whether or not it can be pressed
  // as a whole.
  const card = {
    screenName,
    id: VIEW_ID.FOOTBALL_BANNER,
    style: [styles.footballBannerContainer, customStyle],
  };
  // With two buttons a press beside them means neither.
  if (hasPredictions && canPlay) return <K3VView {...card}>{content}</K3VView>;
  // Exactly one button is present here, and a press anywhere on the card does the same as that
  // button. With predictions but no match to play it opens the predictions; with a match and no
  // predictions it starts the game. A press on the button itself is taken by the button, so the
  // action does not run twice.
  return (
    <K3VTouchableOpacity
      {...card}
      // Keyboard and screen reader take the button.
      role="none"
      accessible={false}
      focusable={false}
      onPress={showsPredictions ? onPredictionPress : onPlayPress}
    >
      {content}
    </K3VTouchableOpacity>
  );
}

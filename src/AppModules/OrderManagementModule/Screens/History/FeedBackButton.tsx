/*
 * Draws the pressable feedback line of one order. `canGiveReview` settles whether the order counts
 * as rated, and the review management setting then picks the form: an average score with a star
 * when it is on, a tick when it is off. An order that is not rated shows the plain invitation in
 * both cases. A press reports the same button value in every state, so what opens next is up to
 * the handler.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import { canGiveReview } from '#/AppModules/ReviewModule/Utils/reviewableOrders';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectReviewEditDay,
  selectReviewManagement,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isMoreThanOneDay } from '#/K3VBaseModule/Utils/Dates';
import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { ORDER_HISTORY_BUTTONS } from '../../OrderScreenConstants';
import { useHistoryStyles } from './historyStyles';

const SCREEN = SCREEN_NAME.ORDER_HISTORY;

/**
 * A missing score or one that is no number becomes NaN in `Number`, and `|| 0` turns that into 0;
 * without it one gap would make the whole average NaN. The divisor stays 3, so scores of 5 and 4
 * with the third missing give 9 / 3 = 3, not 4.5.
 */
const scoreOf = (score: LooseNumber | undefined) => Number(score) || 0;

/** A missing score counts as none. */
export const averageRating = ({ value, delivery, food }: ReviewRecord): number =>
  Math.round((scoreOf(value) + scoreOf(delivery) + scoreOf(food)) / 3);

interface RatingProps {
  readonly review: ReviewRecord;
  /**
   * The same id that the button gives to its label, so two texts carry it when a rating is shown.
   */
  readonly textId: string;
  /**
   * Governs the edit icon alone; the button around it can be pressed either way.
   */
  readonly canEdit: boolean;
}

function Rating({ review, textId, canEdit }: RatingProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <>
      <View style={styles.rating}>
        <K3VText screenName={SCREEN} id={textId} style={styles.score}>
          {averageRating(review)}
        </K3VText>
        <K3VIcon icon={FONT_ICON.STAR_FILL} size={12} color={colors.defaultWhite} />
      </View>
      {canEdit && <K3VIcon icon={FONT_ICON.EDIT_UNFILL} size={14} color={colors.textGrey} />}
    </>
  );
}

interface AnsweredTickProps {
  /**
   * Picks a double tick of size 20 for a review with a response, a single one of size 16 for a
   * review without.
   */
  readonly hasAnswer: boolean;
  readonly id: string;
}

function AnsweredTick({ hasAnswer, id }: AnsweredTickProps) {
  const colors = useColors();
  return (
    <K3VIcon
      screenName={SCREEN}
      id={id}
      icon={hasAnswer ? FONT_ICON.DOUBLE_TICK : FONT_ICON.TICK}
      size={hasAnswer ? 20 : 16}
      color={brandText(colors)}
    />
  );
}

interface FeedBackButtonProps {
  /**
   * Goes into the view ids only. An undefined order id does not fail, but ends the ids in
   * `_undefined`.
   */
  readonly orderId: LooseNumber | undefined;
  readonly review: ReviewRecord | null;
  /**
   * May be empty; the day check then gets an empty string instead of null or undefined.
   */
  readonly deliveryTime: Text;
  readonly onPress?: (button: typeof ORDER_HISTORY_BUTTONS.FEEDBACK) => void;
}

/** Asks for a rating of the order, or shows the one that it got. */
export const FeedBackButton = memo(function FeedBackButton({
  orderId,
  review,
  deliveryTime,
  onPress,
}: FeedBackButtonProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { link } = useHistoryStyles();
  const isManaged = useAppSelector(selectReviewManagement);
  // Converted to a number, since `isMoreThanOneDay` takes it as the count of days during which the
  // rating shows its edit icon.
  const editDays = Number(useAppSelector(selectReviewEditDay));
  // A null review stays null whichever way `canGiveReview` answers, so a truthy `rated` means that
  // there is a review to show and that it counts as given. The two branches below are exclusive
  // through `isManaged`: a rated order gets the score or the tick, never both.
  const rated = canGiveReview({ review }) ? null : review;
  const textId = `${VIEW_ID.ORDER_FEEDBACK_TEXT}_${orderId}`;
  return (
    <K3VTouchableOpacity
      style={styles.button}
      hitSlop={slopAround(16)}
      onPress={() => onPress?.(ORDER_HISTORY_BUTTONS.FEEDBACK)}
    >
      <K3VText screenName={SCREEN} id={textId} style={link}>
        {isManaged && rated ? texts.YOU_RATED : texts.APP_FEED_BACK}
      </K3VText>
      {rated && isManaged && (
        <Rating
          review={rated}
          textId={textId}
          canEdit={!isMoreThanOneDay(deliveryTime ?? '', editDays)}
        />
      )}
      {rated && !isManaged && (
        <AnsweredTick
          id={`${VIEW_ID.FEEDBACK_TICK_ICON}_${orderId}`}
          hasAnswer={isValidNotEmptyString(rated.response)}
        />
      )}
    </K3VTouchableOpacity>
  );
});

const useStyles = makeStyles((colors) => ({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.yellow,
  },
  score: { ...typography('BOLD', 12), color: colors.defaultWhite },
}));

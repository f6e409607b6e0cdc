/*
 * Holds the form for the order as a whole, with the takeaway's answer beneath it. Stars and
 * comment show what the review object holds and send each change to its setters, so this card has
 * no state to keep in step. In a read-only review both are locked but still show their values.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { CustomStarRating } from '../../Components/CustomStarRating';
import { RenderResponseTitle } from '../../Components/ReviewResponse';
import { VIEW_ID } from '../../ReviewViewIds';
import { checkIsValidReviewResponse } from '../../Utils/reviewTexts';
import { ReviewCard, SCREEN } from './ReviewCard';
import type { OrderReview } from './useOrderReview';

interface OrderReviewCardProps {
  readonly review: OrderReview;
  /**
   * Needed only for the title above the answer.
   */
  readonly storeName: string;
}

/**
 * The field's least height is set apart from this in the styles, so a change to one should look at
 * the other.
 */
const LINES = 4;

/** Stars and a comment for the order, and what the takeaway answered. */
export function OrderReviewCard({ review, storeName }: OrderReviewCardProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The receipt, its review and the answer may each be absent. The chain then gives undefined, and
  // the check below decides on title and text together, so a title can't stand without an answer.
  const response = review.receipt?.review?.response;
  // The question serves twice, as the heading and as the label of the stars, which would otherwise
  // have no name for screen readers.
  return (
    <ReviewCard style={styles.card}>
      <K3VText
        role="heading"
        aria-level={2}
        screenName={SCREEN}
        id={VIEW_ID.ORDER_REVIEW_TITLE}
        style={styles.title}
      >
        {texts.HOW_WAS_YOUR_FOOD}
      </K3VText>
      <CustomStarRating
        screenName={SCREEN}
        id={VIEW_ID.ORDER_REVIEW_RATING_TOUCHABLE}
        aria-label={texts.HOW_WAS_YOUR_FOOD}
        size={32}
        spacing
        rating={review.rating}
        disabled={review.isReadOnly}
        onPress={review.setRating}
      />
      <K3VMUITextInput
        screenName={SCREEN}
        id={VIEW_ID.ORDER_REVIEW_TELL_US_INPUT}
        label={texts.TELL_US_MORE}
        placeholder={texts.ENTER_YOUR_COMMENTS}
        isOutlined
        multiline
        numberOfLines={LINES}
        autoCorrect
        spellCheck
        editable={!review.isReadOnly}
        value={review.comment}
        onChangeText={review.setComment}
        style={styles.comment}
      />
      {checkIsValidReviewResponse(response) && (
        <View style={styles.response}>
          <RenderResponseTitle screenName={SCREEN} storeName={storeName} />
          <K3VText screenName={SCREEN} id={VIEW_ID.REVIEW_RESPONSE} style={styles.text}>
            {response}
          </K3VText>
        </View>
      )}
    </ReviewCard>
  );
}

/**
 * On Android the text of a tall field is centred by default; textAlignVertical makes the comment
 * start at the top.
 */
const useStyles = makeStyles((colors) => ({
  card: { gap: 16 },
  title: { ...typography('BOLD', 16), color: colors.textMain, textAlign: 'center' },
  comment: { minHeight: 110, textAlignVertical: 'top' },
  response: { gap: 6 },
  text: { ...typography('REGULAR', 14), color: colors.textMain },
}));

/*
 * Draws one review as a card: name, stars, message, product logo and the takeaway's reply, with
 * each optional part left out when its check fails. On the customer's own page it adds the date
 * and, while the review isn't blocked, the menu to change it. The card holds no state; the whole
 * props object goes on to `ReviewDate` and `ReviewOptions`, so a prop that the card doesn't read
 * itself may still matter to them.
 */
import { memo } from 'react';
import { Image, View } from 'react-native';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { reviewProductId } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidDate } from '#/K3VBaseModule/Utils/Dates';
import { isSameId, isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import productLogo from '#/YumviaApp/Images/yumvia_logo.png';
import type { ReviewRecord } from '../ReviewModels';
import { VIEW_ID } from '../ReviewViewIds';
import { getReviewStars } from '../Utils/reviewScores';
import {
  checkIsValidReviewResponse,
  getReviewDateFormat,
  getTrimmedReviewResponse,
} from '../Utils/reviewTexts';
import { FilledStars } from './FilledStars';
import { ReviewOptions } from './ReviewOptions';
import { RenderResponseTitle } from './ReviewResponse';

export interface ReviewWidgetProps {
  readonly review: ReviewRecord;
  readonly storeName: string;
  readonly screenName: string;
  /**
   * Not read here but handed on to `ReviewOptions`; the deletion carries it as its `orderId`.
   */
  readonly orderId?: LooseNumber;
  /**
   * Also only handed on: its `id` becomes the `storeID` of a deletion.
   */
  readonly store?: OrderRecord['store'];
  /** The customer's own review, on its own page: there he can change it. */
  readonly isFromViewReview?: boolean;
  /** It is too old to be changed. */
  readonly isReviewBlocked?: boolean;
  /**
   * Needed where the review can be deleted, since the page is closed through its `goBack`
   * afterwards.
   */
  readonly navigation?: ScreenHandle;
}

function ReviewDate({ review, screenName }: ReviewWidgetProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The order of the two matters: a valid `updated_at` wins over `date`. With `updated_at`
  // '0001-11-30 00:00:00' and `date` '2026-05-02 19:00:00' the first is turned down and the card
  // shows 02 May 2026. If neither is valid, no date is drawn.
  const date = [review.updated_at, review.date].find((one) => isValidDate(one));
  return date ? (
    <K3VText screenName={screenName} id={VIEW_ID.REVIEW_DATE} style={styles.date}>
      {getReviewDateFormat(date, texts)}
    </K3VText>
  ) : null;
}

/** What one customer said, and what the takeaway answered. */
export const ReviewWidget = memo(function ReviewWidget(props: ReviewWidgetProps) {
  // An omitted `isReviewBlocked` stays undefined and counts as not blocked, so a caller that sets
  // `isFromViewReview` must pass it to hide the menu. The default given here isn't in `props`,
  // which the children receive as the caller wrote it.
  const { review, storeName, screenName, isFromViewReview = false, isReviewBlocked } = props;
  const styles = useStyles();
  // Divider, title and reply hang on one check, so they come and go together: a response of ' \n '
  // draws none of the three. The check and the trimming are separate helpers and have to agree on
  // what counts as blank, or a title could stand over an empty reply.
  return (
    <K3VView screenName={screenName} id={VIEW_ID.REVIEW_VIEW} style={styles.card}>
      <View style={styles.top}>
        <Heading screenName={screenName} id={VIEW_ID.REVIEW_NAME} level={3} style={styles.name}>
          {review.name}
        </Heading>
        {isFromViewReview && !isReviewBlocked && <ReviewOptions {...props} />}
      </View>
      <FilledStars count={getReviewStars(review)} size={18} />
      {isFromViewReview && <ReviewDate {...props} />}
      {isValidNotEmptyString(review.message) && (
        <K3VText screenName={screenName} id={VIEW_ID.REVIEW_COMMENT} style={styles.text}>
          {review.message}
        </K3VText>
      )}
      {isSameId(review.product_id, reviewProductId.YUMVIA) && (
        <Image source={productLogo} resizeMode="contain" style={styles.logo} />
      )}
      {checkIsValidReviewResponse(review.response) && (
        <>
          <K3VDivider />
          <RenderResponseTitle screenName={screenName} storeName={storeName} />
          <K3VText screenName={screenName} id={VIEW_ID.REVIEW_RESPONSE} style={styles.text}>
            {getTrimmedReviewResponse(review)}
          </K3VText>
        </>
      )}
    </K3VView>
  );
});

/**
 * `text` serves both the message and the reply, so a change to it alters both.
 */
const useStyles = makeStyles((colors) => ({
  card: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: colors.white },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { ...typography('BOLD', 16), flexShrink: 1 },
  date: { ...typography('REGULAR', 12), color: colors.textGrey },
  text: typography('REGULAR', 14, 21),
  // The drawing stands in the middle of its room.
  logo: { width: 68, height: 12, marginLeft: -15 },
}));

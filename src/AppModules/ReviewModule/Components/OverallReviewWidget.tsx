/*
 * Stacks a takeaway's rating, the number of its reviews in brackets and, for a good rating, a line
 * that recommends it. Both numbers are shown as they came; just the comparison with GOOD converts
 * the rating.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME, VIEW_ID } from '../ReviewViewIds';
import { useReviewsLabel } from './useReviewsLabel';

/** Above it a takeaway is recommended. */
const GOOD = 3;

interface OverallReviewWidgetProps {
  /**
   * Compared by Number() and strictly: 3 earns no recommendation, 3.1 or "3.1" does. A value that
   * isn't numeric becomes NaN, which fails the comparison, so the line stays away.
   */
  readonly ratingCount: LooseNumber;
  /**
   * Used twice: to pick the word and as the number before it, so 12 with the word "reviews" reads
   * "(12 reviews)".
   */
  readonly reviewCount: LooseNumber;
}

/** How a takeaway is rated, and by how many. */
export function OverallReviewWidget({ ratingCount, reviewCount }: OverallReviewWidgetProps) {
  const styles = useStyles();
  const { HIGHLY_RECOMMENDED } = useTexts();
  const label = useReviewsLabel(reviewCount);
  return (
    <View style={styles.centre}>
      <Heading level={2} size="h1" spacing="none">
        {ratingCount}
      </Heading>
      <Typography color="textGrey">{`(${reviewCount} ${label})`}</Typography>
      {Number(ratingCount) > GOOD && (
        <K3VText
          screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
          id={VIEW_ID.HIGHLY_RECOMMENDED}
          style={styles.recommended}
        >
          {HIGHLY_RECOMMENDED}
        </K3VText>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  centre: { alignItems: 'center', gap: 4 },
  recommended: { ...typography('SEMI_BOLD', 14), color: colors.ratingGreen },
}));

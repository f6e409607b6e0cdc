/*
 * Draws the bar of buttons below an order review: one that submits or updates, and beside it,
 * while a given review is being edited, one that deletes. It keeps no state. What it shows and
 * calls comes from the few members it picks of useOrderReview's result, and the deletion is left
 * to the parent, which asks first.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { KeyboardBar } from '#/platform/ui/keyboard';
import { VIEW_ID } from '../../ReviewViewIds';
import { SCREEN } from './ReviewCard';
import type { OrderReview } from './useOrderReview';

interface ReviewFooterProps {
  readonly review: Pick<OrderReview, 'isEdit' | 'canSubmit' | 'isPosting' | 'submit'>;
  /**
   * Only opens the question; the review is deleted once the customer has confirmed there.
   */
  readonly onDeletePress: () => void;
}

/**
 * `canSubmit` is already false during a post, but the delete button doesn't depend on it and so
 * checks `isPosting` itself. Without the delete button, the remaining half fills the whole row, as
 * `flex: 1` is shared only among the children that are there.
 */
export function ReviewFooter({ review, onDeletePress }: ReviewFooterProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <KeyboardBar style={styles.footer}>
      {review.isEdit && (
        <View style={styles.half}>
          <K3VButton
            screenName={SCREEN}
            id={VIEW_ID.DELETE_BUTTON}
            title={texts.DELETE_MY_ACCOUNT_DELETE}
            uppercase
            mode="outlined"
            disabled={review.isPosting}
            style={styles.delete}
            buttonTextStyle={styles.deleteText}
            onPress={onDeletePress}
          />
        </View>
      )}
      <View style={styles.half}>
        <K3VButton
          screenName={SCREEN}
          id={VIEW_ID.ORDER_AND_ITEM_REVIEW_SUBMIT}
          title={review.isEdit ? texts.UPDATE : texts.SUBMIT}
          uppercase
          disabled={!review.canSubmit}
          loading={review.isPosting}
          onPress={review.submit}
        />
      </View>
    </KeyboardBar>
  );
}

const useStyles = makeStyles((colors) => ({
  footer: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: colors.white },
  half: { flex: 1 },
  delete: { borderWidth: 1, borderColor: brandText(colors), backgroundColor: colors.white },
  deleteText: { color: brandText(colors) },
}));

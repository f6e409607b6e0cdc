/*
 * Draws the page on which a past order is rated, and where that rating is changed or deleted.
 * ReviewScreen checks the route's parameters and leaves if they are of no use; otherwise it wraps
 * OrderReviewPage in a modal. The page calls useOrderReview once and hands its result to the cards
 * and the footer, so they all work on the same choices. The page's own state is only whether the
 * question before a deletion is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { RenderDeleteRequestModal } from '../../Components/DeleteReviewModal';
import { VIEW_ID } from '../../ReviewViewIds';
import { useLeaveIfEmpty } from '../../Utils/useLeaveIfEmpty';
import { ItemReviewCard } from './ItemReviewCard';
import { OrderInfo } from './OrderInfo';
import { OrderReviewCard } from './OrderReviewCard';
import { SCREEN } from './ReviewCard';
import { ReviewFooter } from './ReviewFooter';
import { type ReviewedOrder, useOrderReview } from './useOrderReview';

interface WebHeaderProps {
  readonly onClose: () => void;
}

/** In wide layouts, where the navigator shows no title. */
function WebHeader({ onClose }: WebHeaderProps) {
  const styles = useStyles();
  const { RATE_YOUR_ORDER } = useTexts();
  return (
    <View style={styles.header}>
      <K3VText role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
        {RATE_YOUR_ORDER}
      </K3VText>
      <CloseButton
        screenName={SCREEN}
        id={VIEW_ID.CLOSE_BUTTON}
        size={22}
        style={styles.close}
        onPress={onClose}
      />
    </View>
  );
}

interface OrderReviewPageProps extends ReviewedOrder {
  readonly onClose: () => void;
}

/**
 * `onClose` is taken out and the rest goes to useOrderReview as it is, so a field added to
 * ReviewedOrder reaches the hook without a change here. Unmounting this component is what makes
 * the hook save stars that weren't submitted.
 */
function OrderReviewPage({ onClose, ...reviewed }: OrderReviewPageProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  const review = useOrderReview(reviewed);
  // Kept here because the footer opens the question and the modal, which is the footer's sibling,
  // answers it.
  const [isAsking, setIsAsking] = useState(false);
  const { order } = reviewed;

  return (
    <>
      {isWide && <WebHeader onClose={onClose} />}
      <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.cards}>
        <OrderInfo order={order} currency={review.receipt?.currency_symbol} />
        <OrderReviewCard review={review} storeName={getTakeawayName(order.store?.name)} />
        {review.items.length > 0 && <ItemReviewCard review={review} />}
      </KeyboardAwareScrollView>
      {!review.isReadOnly && (
        <ReviewFooter review={review} onDeletePress={() => setIsAsking(true)} />
      )}
      <RenderDeleteRequestModal
        screenName={SCREEN}
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        onDelete={() => {
          // Has to come before `onClose`: it marks the visit as done, and without that mark the
          // hook would post changed stars as the page closes, right after the deletion.
          review.deleteReview();
          setIsAsking(false);
          onClose();
        }}
      />
    </>
  );
}

/** Where a customer rates a past order, and changes or deletes what he said of it. */
export default function ReviewScreen({ navigation, route }: ScreenProps<'order_review_modal'>) {
  const { RATE_YOUR_ORDER } = useTexts();
  const { order_id, data, storeID, orderRating } = route.params ?? {};
  // The id alone isn't enough: the page reads the status, delivery time and store from the order
  // record. Parameters with an `order_id` but no `data` therefore count as empty.
  const isEmpty = order_id === undefined || typeof data !== 'object';
  // Called before the early return, as React needs the same hooks in the same order at each
  // render.
  useLeaveIfEmpty(isEmpty, navigation);
  if (isEmpty) return null;
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={RATE_YOUR_ORDER}>
      <OrderReviewPage
        // Opened for another order while it is in front, it starts anew.
        key={order_id}
        orderId={order_id}
        storeID={storeID ?? undefined}
        order={data}
        orderRating={orderRating}
        onClose={() => handleSafeGoBack(navigation)}
      />
    </ModalWrapper>
  );
}

/**
 * The title may shrink and is held to one line, so a long translation is cut short and doesn't
 * push the close button out of the header.
 */
const useStyles = makeStyles((colors) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    backgroundColor: colors.white,
  },
  title: { ...typography('BOLD', 18), flexShrink: 1, color: colors.textMain },
  close: {
    ...circle(38),
    backgroundColor: colors.smoothDark,
  },
  page: { flex: 1, backgroundColor: colors.grey },
  cards: { padding: 12, gap: 12 },
}));

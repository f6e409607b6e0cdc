import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { updateReviewActionLocally } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectItemRatingIsMandotry,
  selectItemRatingThresoldValue,
  selectShowItemRating,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isEmptyObject, isSameId } from '#/K3VBaseModule/Utils/Guards';
import {
  editDeleteAction,
  getOrderReceiptDetails,
  postReviewAction,
  resetOrderRecipt,
} from '../../ReviewActions';
import type { ReviewRecord } from '../../ReviewModels';
import { selectIsReviewPosting, selectOrderReceiptData } from '../../ReviewSelectors';
import { getRating } from '../../Utils/reviewScores';
import { useIsReviewClosed } from '../../Utils/useIsReviewClosed';
import {
  areAllRated,
  hasNewRating,
  type ItemRatings,
  itemReviewOf,
  itemRowsOf,
  withRatings,
} from './itemRatings';
import { SCREEN } from './ReviewCard';

export interface ReviewedOrder {
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber;
  readonly order: OrderRecord;
  /** The stars that were tapped before the screen opened. */
  readonly orderRating?: number;
}

/** What the customer chose himself; the receipt, which may come late, fills in only the rest. */
interface Choices {
  readonly rating?: number;
  readonly comment?: string;
  readonly items: ItemRatings;
}

/** A review that was declined or taken back leaves a record, but is none. */
const isGiven = (review: ReviewRecord | null | undefined) =>
  !isEmptyObject(review) && review?.is_ignored !== 'YES';

/** Another order's receipt may come late, and must not lend its review to this one. */
function useReceipt(orderId: LooseNumber) {
  const receipt = useAppSelector(selectOrderReceiptData);
  return isSameId(receipt?.id, orderId) ? receipt : undefined;
}

/** The review of one order, as the customer fills it in. */
export function useOrderReview({ orderId, storeID, order, orderRating = 0 }: ReviewedOrder) {
  const dispatch = useAppDispatch();
  const receipt = useReceipt(orderId);
  const threshold = useAppSelector(selectItemRatingThresoldValue);
  const showsItems = useAppSelector(selectShowItemRating);
  const offersItems = showsItems && String(order.status) !== ORDER_STATUS.CANCEL_ORDER;
  const isItemRatingMandatory = useAppSelector(selectItemRatingIsMandotry);
  const isPosting = useAppSelector((state) => selectIsReviewPosting(state, orderId));
  const isReadOnly = useIsReviewClosed(order.delivery_time ?? receipt?.delivery_time);
  const [choices, setChoices] = useState<Choices>({ items: {} });
  const isDone = useRef(false);

  const held = receipt?.review;
  const reviewId = (receipt ? held : order.review)?.id;
  const isEdit = reviewId !== undefined && isGiven(receipt ? held : order.review);
  const given = getRating(held);
  const rating = choices.rating ?? (isGiven(held) ? given : orderRating);
  const comment = choices.comment ?? held?.message ?? '';
  const loaded = receipt && offersItems ? itemRowsOf(receipt, threshold) : [];
  const items = withRatings(loaded, choices.items);

  const isChanged =
    hasNewRating(loaded, items) ||
    rating !== given ||
    (comment !== '' && comment !== (held?.message ?? ''));
  const isReady = isEdit ? isChanged : !isItemRatingMandatory || areAllRated(items);

  const load = useEffectEvent(() => {
    dispatch(getOrderReceiptDetails({ storeID, orderId }));
  });
  useEffect(() => load(), []);
  const wasPosting = useRef(isPosting);
  useEffect(() => {
    // Still open, so it failed, or was saved by itself. Also when only the answer was lost, the review
    // is there to be changed.
    const hasEnded = wasPosting.current && !isPosting && getCurrentPageFromNavigation() === SCREEN;
    wasPosting.current = isPosting;
    if (hasEnded) load();
  }, [isPosting]);

  const close = useEffectEvent(() => {
    if (!isDone.current && rating > 0 && rating !== given) {
      const payload = { order_info_id: orderId, order_review: rating };
      dispatch(postReviewAction(payload, storeID, reviewId, true));
      dispatch(updateReviewActionLocally(payload));
    }
    dispatch(resetOrderRecipt());
  });
  useEffect(() => () => close(), []);

  return {
    receipt,
    rating,
    comment,
    items,
    isEdit,
    isReadOnly,
    isPosting,
    canSubmit: rating > 0 && isReady && !isPosting,
    setRating: (value: number) => setChoices((before) => ({ ...before, rating: value })),
    setComment: (value: string) => setChoices((before) => ({ ...before, comment: value })),
    setItemRating: (cartId: LooseNumber, value: number) =>
      setChoices((before) => ({ ...before, items: { ...before.items, [String(cartId)]: value } })),
    submit() {
      // Before the receipt has come, an old comment isn't known, and an empty one would replace it.
      const isCommentKnown = receipt !== undefined || choices.comment !== undefined;
      const payload = {
        order_info_id: orderId,
        order_review: rating,
        ...(isCommentKnown && { message: comment }),
        ...itemReviewOf(items),
      };
      isDone.current = true;
      dispatch(postReviewAction(payload, storeID, reviewId));
      dispatch(updateReviewActionLocally(payload, storeID, reviewId));
    },
    /** The worker shows it in the order list, and takes that back if it fails. */
    deleteReview() {
      isDone.current = true;
      if (reviewId !== undefined) dispatch(editDeleteAction({ id: reviewId, orderId, storeID }));
    },
  };
}

export type OrderReview = ReturnType<typeof useOrderReview>;

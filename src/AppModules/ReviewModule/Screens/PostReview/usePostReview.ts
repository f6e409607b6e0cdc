/*
 * Keeps the draft of an order's review, three scores and a comment, and sends it either as a new
 * review or as a change to an existing one. The draft starts from the review in the route's
 * params, and `isEdit` decides which of the two senders a press reaches. Both dispatch an action
 * and then start a timer that pops the modal, without waiting for the outcome. A ref remembers
 * that a review was posted, because leaving the screen without posting a new one reports the order
 * as ignored.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { selectUserProfile } from '#/AppModules/ProfileModule/ProfileSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  dispatch as dispatchNavigation,
  getPreviousRouteName,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { getCurrentDateTime } from '#/K3VBaseModule/Utils/Dates';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isValidNotEmptyString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { editReviewAction, ignoreReviewAction, postReviewAction } from '../../ReviewActions';
import { SCREEN_NAME } from '../../ReviewViewIds';

const PRESS_PAUSE_MS = 300;
const CLOSE_AFTER_POST_MS = 220;
const CLOSE_AFTER_EDIT_MS = 300;

type ScoreName = 'value' | 'delivery' | 'food';

/** What the customer says of an order: three scores, 0 while he hasn't given them, and a comment. */
type Draft = Readonly<Record<ScoreName, number>> & { readonly comments: string };

export function usePostReview({ navigation, route }: ScreenProps<'post_review_modal'>) {
  const { order_id, storeID, review, isEdit = false } = route.params ?? {};
  const store = useAppStore();
  // Worked out once per mount, so it stays the baseline for `isUnchanged` even if the route's
  // params change later.
  const [initialReview] = useState<Draft>(() => ({
    value: safeIntValue(review?.value),
    delivery: safeIntValue(review?.delivery),
    food: safeIntValue(review?.food),
    comments: review?.message ?? '',
  }));
  const [draft, setDraft] = useState(initialReview);
  // A ref, not state: a second press and the cleanup at unmount must see the new value without
  // waiting for a render.
  const isPosted = useRef(false);
  const closing = useTimer();
  const { comments, ...scores } = draft;

  /** The user may have gone elsewhere by then. */
  function closeAfter(wait: number, screens: number) {
    closing.start(wait, () => {
      if (navigation.isFocused()) dispatchNavigation(StackActions.pop(screens));
    });
  }

  function postNewReview() {
    const { value, delivery, food } = scores;
    // A score of 0 counts as missing, so 5, 4 and 0 sends nothing. A second send after a
    // successful one stops here too.
    if (isPosted.current || !value || !delivery || !food)
      return showErrorMessage(LOCALIZATION_STRINGS.KINDLY_UPDATE_RATING_DETAILS);
    if (order_id === undefined) return;
    const state = store.getState();
    const body = {
      name: getUserName(selectUserProfile(state)),
      ...scores,
      ...(isValidNotEmptyString(comments) && { message: comments }),
      host: selectStoreConfigResponse(state)?.host ?? (false as const),
      device: JSON.stringify(getDeviceInfo()),
      order_info_id: order_id,
      date: getCurrentDateTime(),
    };
    // Set before the screen is popped; otherwise the cleanup at unmount would report the order
    // just rated as ignored.
    isPosted.current = true;
    store.dispatch(postReviewAction(body, storeID ?? undefined));
    closeAfter(CLOSE_AFTER_POST_MS, 1);
    // The mean goes out as text with two decimals: 4, 5 and 4 give "4.33".
    trackEvent(SEGMENT_EVENTS.ORDER_RATING_GIVEN, {
      orderId: order_id,
      rating: ((delivery + value + food) / 3).toFixed(2),
      screenName: SCREEN_NAME.POST_REVIEWS,
      storeID,
      ...(isValidNotEmptyString(comments) && { comments }),
    });
    logEvent(ANALYTICS_SCREENS.POST_REVIEW, ANALYTICS_EVENTS.ICON_SUBMIT);
  }

  function editReview() {
    if (order_id === undefined || review?.id === undefined) return;
    // Unlike in a new review, `message` is present even when empty, so a comment the customer has
    // wiped out reaches the action as well.
    const body = { id: review.id, ...scores, message: comments, orderId: order_id };
    store.dispatch(editReviewAction(body, storeID ?? undefined));
    // The page below still shows the review as it was.
    const isAboveReview =
      getPreviousRouteName(navigation) === SCREEN_OPTIONS.VIEW_REVIEW.route_name;
    closeAfter(CLOSE_AFTER_EDIT_MS, isAboveReview ? 2 : 1);
  }

  // An effect event reads the params of the latest render, though the effect that calls it was set
  // up at mount.
  const close = useEffectEvent(() => {
    const isDeclined = review?.is_ignored === 'YES';
    if (isEdit || isPosted.current || isDeclined || order_id === undefined) return;
    const name = selectUserProfile(store.getState())?.first_name;
    store.dispatch(
      ignoreReviewAction({ storeID, order_info_id: order_id, name, is_ignored: 'YES' }),
    );
  });
  // The empty dependency list ties this to unmounting; with dependencies, a changed param could
  // report the order as ignored while the screen is still open.
  useEffect(() => () => close(), []);

  return {
    isEdit,
    scores,
    comments,
    isUnchanged: isEdit && isDeepEqual(draft, initialReview),
    // Built on the state before it, so several changes within one render don't overwrite each
    // other.
    setScore: (name: ScoreName, score: number) =>
      setDraft((before) => ({ ...before, [name]: score })),
    setComments: (text: string) => setDraft((before) => ({ ...before, comments: text })),
    send: useLeadingPress(isEdit ? editReview : postNewReview, PRESS_PAUSE_MS),
  };
}

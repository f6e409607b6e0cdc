/*
 * Joins the popup's sheet to the store, the navigation and the analytics. useReviewOrder names the
 * order to ask about, and without one nothing is drawn. Stars or a tap beside them lead to the
 * review page, while closing the sheet records a refusal. Both ways call closePopUp, which forgets
 * the order and lowers the flag shortly after.
 */
import { useState } from 'react';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { QUICK_REVIEW_EVENT_CONSTANTS } from '#/K3VBaseModule/Analytics/TagManagerTables';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectShowQuickReviewPopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { getTakeawayId } from '#/K3VBaseModule/Utils/Takeaways';
import { replaceWindowRoute } from '#/K3VBaseModule/Utils/WebPage';
import { ignoreReviewAction } from '../../ReviewActions';
import { QuickReviewSheet } from './QuickReviewSheet';
import { useReviewOrder } from './useReviewOrder';

const NEXT_ROUTES = ['order_review_modal'] as const;

/** Asks a customer to rate his newest finished order with one tap. */
export function QuickReviewFeedback() {
  const store = useAppStore();
  // Anything but true, undefined included, keeps the sheet hidden.
  const isWanted = useAppSelector((state) => selectShowQuickReviewPopup(state) === true);
  const { order, forget, closePopUp } = useReviewOrder();
  // The stars are stored with their order and count just while that same object is shown, so the
  // next order starts at 0 without a reset.
  const [starRating, setStarRating] = useState<{ order?: OrderRecord; stars: number }>();
  // Stands above the early return because hooks may not be skipped; the condition is passed in
  // instead.
  usePreload(NEXT_ROUTES, isWanted && order !== undefined);
  if (!order) return null;

  // A tap beside the stars gives no number, and the page then opens without a rating.
  function openReview(orderRating?: number) {
    handleNavigation('order_review_modal', {
      orderRating,
      data: order,
      order_id: order?.id,
      store: order?.store,
      storeID: getTakeawayId(order?.store),
    });
    closePopUp();
  }

  function handleRatingValue(stars: number) {
    setStarRating({ order, stars });
    openReview(stars);
  }

  function handleCloseModal() {
    logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.RATING_IGNORED);
    const { SEARCH_TERM, IGNORED } = QUICK_REVIEW_EVENT_CONSTANTS;
    replaceWindowRoute(null, null, `${SEARCH_TERM}${IGNORED}`);
    closePopUp();
    // Forgets at once instead of after the delay in closePopUp, so the question goes with the
    // press.
    forget(order);
    // Without an id the refusal can't be tied to an order, so the popup closes and no action is
    // sent.
    if (order?.id === undefined) return;
    // Read at the moment of the press, so a change of profile doesn't redraw the popup.
    const name = store.getState().profileState.profileResponse?.first_name;
    const storeID = order.store?.id;
    store.dispatch(
      ignoreReviewAction({ storeID, order_info_id: order.id, name, is_ignored: 'YES' }),
    );
  }

  return (
    <QuickReviewSheet
      order={order}
      isVisible={isWanted}
      starRating={starRating?.order === order ? starRating.stars : 0}
      onRate={handleRatingValue}
      onPress={() => openReview()}
      onClose={handleCloseModal}
    />
  );
}

/*
 * Turns actions on the help pages into analytics events, taking the customer's profile from the
 * store's state that the caller passes in. A pressed help item goes to two trackers with the same
 * properties object, and a submitted form goes to one.
 */
import type { RootState } from '#/App/rootReducer';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { convertProfileResponseToAnalytics } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getEmail, getPhoneNumber, getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import { getOrderHelpViewType } from '../../Utils/helpOptions';

/** Tells which help was asked for. */
export function trackOnPressHelpItem(
  state: RootState,
  type: LooseNumber,
  orderId: LooseNumber | Missing,
) {
  // The method names the event as well as filling a property: for a cancellation it is
  // `cancel_order`, which makes the first event `cancel_order_CLICK`.
  const method = getOrderHelpViewType(type);
  // Without a valid order id the spread adds nothing, so the key `order_id` is absent rather than
  // empty.
  const properties = {
    ...convertProfileResponseToAnalytics(selectUserResponse(state), selectCountryIso(state)),
    ...(isValidString(orderId) && { order_id: orderId }),
    method,
  };
  // This adds the screen and the category, which the second event carries too.
  logEvent(ANALYTICS_SCREENS.ORDER_HELP_VIEW, `${method}_CLICK`, properties);
  trackEvent(SEGMENT_EVENTS.HELP_CLICKED, properties);
}

/** Missing items and a cancellation go out under the same event. */
export function logHelpSubmit(state: RootState, screen: string, orderID: LooseNumber) {
  // The `screen` argument is what tells the two forms apart, since the event's name is the same
  // for both.
  const profile = selectUserResponse(state);
  logEvent(screen, ANALYTICS_EVENTS.REPORT_MISSING_ITEMS_SUBMIT_CLICKED, {
    name: getUserName(profile),
    emailId: getEmail(profile),
    phoneNo: getPhoneNumber(profile),
    orderID,
  });
}

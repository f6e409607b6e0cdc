import { noteGuestOrderAction } from '#/AppModules/AuthModule/AuthActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isRefused, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGuestUserToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateOrderTrackingState } from '#/K3VBaseModule/UIState/UIStateActions';
import type { getGuestOrderDetailsAction } from '../OrderManagementActions';
import type { GuestOrderDetails } from '../OrderManagementModels';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import { selectOrderDetailResponse } from '../OrderManagementSelectors';
import {
  guestOrderDetailsSuccessAction,
  orderTrackingDetailsSuccessAction,
} from '../OrderResultActions';
import { checkIfOrderIsApplicableForLiveTrackingCheck } from '../Utils/liveTracking';
import { underWayUntil } from '../Utils/underWayUntil';
import { askWithKey } from './askWithKey';
import { isNotFound, untilFiled } from './retries';
import { tellOfLostOrder } from './tellOfLostOrder';

type Request = Omit<ReturnType<typeof getGuestOrderDetailsAction>, 'type'>;

/**
 * Sends a guest away from a page that his token doesn't open. Elsewhere a push may have asked, while he
 * pays for his next order.
 */
export function turnAwayGuest(page: 'order_tracking' | 'view_order') {
  if (getCurrentPageFromNavigation() !== page) return;
  showFailedPress(LOCALIZATION_STRINGS.USER_NOT_AUTHORIZED_TO_VIEW_ORDER);
  handleNavigation(SCREEN_OPTIONS.HOME_SCREEN.route_name);
}

/** The page that the token opened may be closed by now, or its guest signed in. */
export function* isTokenInUse(token: string) {
  return token === (yield* select(selectGuestUserToken));
}

function* storeDriver(details: GuestOrderDetails) {
  const { data: order, tracking } = details;
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  if (order && tracking && checkIfOrderIsApplicableForLiveTrackingCheck(details, gates))
    yield* put(orderTrackingDetailsSuccessAction({ data: tracking, orderId: order.id }));
}

/** Follows a guest's order; a lost answer leaves what is shown, for the next poll asks again. */
export function* makeGetGuestOrderDetailsCall({ token, enableRetryLogic }: Request) {
  const ask = () => askWithKey(OrderManagementNetwork.makeGuestOrderDetailsCall, token);
  try {
    const details = yield* enableRetryLogic ? untilFiled(ask) : ask();
    if (!(yield* isTokenInUse(token))) return;
    if (!details) throw unreadableAnswer();
    yield* put(updateOrderTrackingState(UI_STATE_TYPES.SUCCESS));
    yield* put(guestOrderDetailsSuccessAction(details));
    if (details.data) yield* put(noteGuestOrderAction(token, underWayUntil(details.data)));
    yield* storeDriver(details);
  } catch (failure) {
    reportUnexpected(failure);
    if (!(yield* isTokenInUse(token))) return;
    if (isRefused(failure)) {
      yield* put(updateOrderTrackingState(UI_STATE_TYPES.FAILURE));
      // The front page finds one that is filed still later.
      if (!isNotFound(failure)) yield* put(noteGuestOrderAction(token, 0));
      turnAwayGuest('order_tracking');
    } else if (!(yield* select(selectOrderDetailResponse))) {
      yield* tellOfLostOrder(failure);
    }
  }
}

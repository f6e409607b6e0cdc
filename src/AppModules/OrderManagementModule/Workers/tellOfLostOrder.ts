import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateOrderTrackingState } from '#/K3VBaseModule/UIState/UIStateActions';

/** Whoever waits for an order on its page hears once why it doesn't come; the page asks again. */
export function* tellOfLostOrder(failure: unknown) {
  const isOpen = getCurrentPageFromNavigation() === SCREEN_OPTIONS.ORDER_TRACKING.route_name;
  const look = yield* select(({ uiState }) => uiState.orderStatusUIState);
  if (!isOpen || look !== UI_STATE_TYPES.LOADING) return;
  yield* put(updateOrderTrackingState(UI_STATE_TYPES.INITIAL));
  showFailedPress(failure);
}

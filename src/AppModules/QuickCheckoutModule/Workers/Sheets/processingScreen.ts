import {
  getCurrentPageFromNavigation,
  goBack,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

const SCREEN = SCREEN_OPTIONS.PAYMENT_PROCESSING_SCREEN.route_name;

/** Stands over the page from the sheet's end until the gateway has answered. */
export const openProcessingScreen = (orderId: LooseNumber) => handleNavigation(SCREEN, { orderId });

/** Whatever else is in front by now stays. */
export function closeProcessingScreen() {
  if (getCurrentPageFromNavigation() === SCREEN) goBack();
}

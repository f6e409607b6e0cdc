import {
  backTo,
  checkIfScreenInStack,
  getCurrentPageFromNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';

/**
 * The menu takes the place of the page in front, and of a basket below with all that lies above it.
 * That basket would come back later as it was left, without asking anything for its new order.
 */
export function openMenuInstead(params: ParamsOf<'menu_screen'> = {}) {
  const isBelow = getCurrentPageFromNavigation() !== 'basket' && checkIfScreenInStack('basket');
  if (isBelow) backTo('basket');
  handleReplace('menu_screen', params);
}

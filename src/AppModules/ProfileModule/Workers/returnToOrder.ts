import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { select } from '#/K3VBaseModule/Store/effects';
import { isMoreZero } from '#/K3VBaseModule/Utils/Guards';
import { selectIsPBLProfileUpdate, selectRecentPBLAction } from '../ProfileSelectors';
import { profileVisit } from './profileVisit';

/**
 * Leads back to the order that waits for the user's details. A link's order is paid on the link's page:
 * the basket holds another one, and would go on to pay that.
 */
export function* returnToOrder(isFromReOrder = profileVisit.isFromReOrder) {
  const isFromPayByLink = yield* select(selectIsPBLProfileUpdate);
  const payment = yield* select(selectRecentPBLAction);
  if (isFromPayByLink && payment && isMoreZero(payment.orderId)) {
    const { orderId, appLink, host, store_id } = payment;
    if (appLink) {
      handleNavigation('universal_pbl_page_payment', { url: appLink, deeplinkPaths: [] });
    } else {
      const order = { orderId, host, store: String(store_id ?? '') };
      handleNavigation('pbl_page_payment', { ...order, isFromPBL: true, isFromInitial: false });
    }
    return;
  }
  handleNavigation('basket', { isProfileUpdated: true, isFromReOrder });
  profileVisit.isFromReOrder = undefined;
}

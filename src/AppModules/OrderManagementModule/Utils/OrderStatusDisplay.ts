/*
 * Picks the picture and the wording for an order's present stage. Both functions take the stage as
 * a number, not the status code as a text, and return null for a stage other than placed, cooking
 * or ready, so a caller must be able to show nothing.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import type { AnimationDocument } from '#/platform/ui/animation/types';
import { ORDER_TYPE } from '../OrderManagementConstants';
import { ORDER_STATUS_ANIMATION_ICON, ORDER_STATUS_ENUM } from '../OrderStatusAnimations';

export function getOrderStatusWithIcon(status: number, orderType: Text): AnimationDocument | null {
  const icons = ORDER_STATUS_ANIMATION_ICON;
  if (status === ORDER_STATUS_ENUM.PLACED) return icons.PLACED;
  if (status === ORDER_STATUS_ENUM.COOKING) return icons.COOKING;
  if (status !== ORDER_STATUS_ENUM.READY) return null;
  // Each type but delivery, a missing one included, gets the collection picture.
  return orderType === ORDER_TYPE.DELIVERY ? icons.READY_DELIVERY : icons.READY_COLLECTION;
}

export function getOrderStatusWithText(
  status: number,
  orderType: Text,
  businessType: Text,
): string | null {
  const texts = LOCALIZATION_STRINGS;
  if (status === ORDER_STATUS_ENUM.PLACED) return texts.ORDER_PLACED_ORDER_STATUS;
  if (status === ORDER_STATUS_ENUM.COOKING) {
    // The business type matters at this stage alone.
    return isRestaurant(businessType)
      ? texts.PREPARING_YOUR_ORDER_ORDER_STATUS
      : texts.PREPARING_YOUR_ORDER_ORDER_STATUS_GROCERY;
  }
  // Past this line the stage is ready, and only the order type is left to decide.
  if (status !== ORDER_STATUS_ENUM.READY) return null;
  return orderType === ORDER_TYPE.DELIVERY
    ? texts.ON_THE_WAY_ORDER_STATUS
    : texts.ORDER_IS_READY_ORDER_STATUS;
}

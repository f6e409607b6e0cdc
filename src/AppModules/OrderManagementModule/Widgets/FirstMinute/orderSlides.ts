import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/Platform';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import type { OrderRecord } from '../../OrderManagementModels';
import { orderTrackingImageURL } from '../../OrderScreenConstants';
import { notAcceptedText } from '../Experience/orderProgress';

/** The last second of the slide show, and of each slide but the last. */
export const LAST_SECOND = 60;
const LAST_SECONDS = [10, 20, 25, 35];

/** Which slide shows so many seconds after the order was placed, from 0. */
export function slideAt(second: number): number {
  const slide = LAST_SECONDS.findIndex((last) => second <= last);
  return slide < 0 ? LAST_SECONDS.length : slide;
}

interface Slide {
  readonly text: string;
  readonly imagePath: string;
}

interface SlideLook {
  readonly texts: Texts;
  readonly isDark: boolean;
  readonly order: OrderRecord;
}

/** What passes the first minute of an order. */
export function createAnimationData({ texts, isDark, order }: SlideLook): readonly Slide[] {
  const isShop = isNotRestaurant(order.businessType);
  const look = `${isLandscapeDevice ? 'web' : 'app'}${isDark ? '_dark' : ''}`;
  return [
    isShop ? texts.ORDER_STATUS_RECEIVING_GROCERY : texts.ORDER_STATUS_RECEIVING,
    texts.ORDER_STATUS_MANUALLY,
    texts.ORDER_STATUS_NOTIFICATION,
    texts.ORDER_STATUS_DID_YOU,
    notAcceptedText(order, texts),
  ].map((text, index) => ({
    text,
    imagePath: `${orderTrackingImageURL}order_tracking_${look}_${index + 1}.jpg`,
  }));
}

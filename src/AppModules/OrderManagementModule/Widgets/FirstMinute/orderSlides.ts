import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/Platform';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { orderTrackingImageURL } from '../../OrderScreenConstants';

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
  readonly businessType?: Text;
}

/** What passes the first minute of an order. */
export function createAnimationData({ texts, isDark, businessType }: SlideLook): readonly Slide[] {
  const isShop = isNotRestaurant(businessType);
  const look = `${isLandscapeDevice ? 'web' : 'app'}${isDark ? '_dark' : ''}`;
  return [
    isShop ? texts.ORDER_STATUS_RECEIVING_GROCERY : texts.ORDER_STATUS_RECEIVING,
    texts.ORDER_STATUS_MANUALLY,
    texts.ORDER_STATUS_NOTIFICATION,
    texts.ORDER_STATUS_DID_YOU,
    isShop ? texts.ORDER_STATUS_CROWD_GROCERY : texts.ORDER_STATUS_CROWD,
  ].map((text, index) => ({
    text,
    imagePath: `${orderTrackingImageURL}order_tracking_${look}_${index + 1}.jpg`,
  }));
}

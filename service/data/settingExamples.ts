import { pictureUrl } from './pictureUrls.ts';

const REVIEW_FORM = 'https://reviews.yumvia.test/form';
const widget = (component: string, props?: object) => ({ component, status: 'ENABLED', props });

const notice = widget('ViewComponent', {
  text: 'Half price on Fridays',
  fontFamily: 'bold',
  icon: 'Gift',
});

/** Values worth trying, by their settings' names; the start page offers them. */
export const SETTING_EXAMPLES: Readonly<Record<string, Readonly<Record<string, unknown>>>> = {
  'switches.order_tracking_config.custom_config': {
    'A text, the tracker and the maps': [
      notice,
      ...['OrderTrackingWidget', 'OrderStatusAnimation', 'LiveTrackingMap', 'MapTracker'].map(
        (component) => widget(component),
      ),
    ],
    'Only a text': [notice],
  },
  'switches.order_tracking_config.replace_config': {
    'Another banner': [
      widget('ImageComponent', {
        imageUrl: pictureUrl('promotion', 'two-for-one'),
        webImageUrl: pictureUrl('promotion', 'two-for-one'),
        resizeMode: 'contain',
      }),
    ],
    'No coupon': [{ component: 'CouponPromotion', status: 'DISABLED' }],
  },
  'switches.order_experience_redirect_url_app.thumbs_up': { 'A review form': REVIEW_FORM },
  'switches.order_experience_redirect_url_app.thumbs_down': { 'A review form': REVIEW_FORM },
  'switches.order_experience_redirect_url_web.thumbs_up': { 'A review form': REVIEW_FORM },
  'switches.order_experience_redirect_url_web.thumbs_down': { 'A review form': REVIEW_FORM },
};

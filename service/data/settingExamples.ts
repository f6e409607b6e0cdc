/*
 * Maps the dotted path of a setting to labelled values that it can be given. The labels are for
 * people; the values differ in type from setting to setting, from texts and numbers to lists and
 * objects. They are typed as unknown, so the compiler checks neither a path nor whether its value
 * fits. Some objects appear in more than one example, so readers should copy before they change
 * anything.
 */
import { OFFER_BANNERS } from './offerBanners.ts';
import { pictureUrl } from './pictureUrls.ts';

/**
 * One address for four settings: thumbs up and thumbs down, in the app and on the web.
 */
const REVIEW_FORM = 'https://reviews.yumvia.test/form';
/**
 * Serves both examples of a broken picture. For the offers it replaces the image in a copy of the
 * first banner, so OFFER_BANNERS itself stays as it is.
 */
const NO_PICTURE = 'https://pictures.yumvia.test/promotion/lost.svg';
/**
 * Always enabled, which is why the disabled coupon below is written out by hand. Without props the
 * key is still there, holding undefined, and JSON leaves it out. When mapping over names, pass the
 * name alone, as the list of trackers does: given directly to map, this function would take the
 * index for its props.
 */
const widget = (component: string, props?: object) => ({ component, status: 'ENABLED', props });

/**
 * The same object stands in both examples of the custom config, once before the trackers and once
 * alone.
 */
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
    'The score game': [widget('FootballBanner')],
  },
  'switches.order_experience_redirect_url_app.thumbs_up': { 'A review form': REVIEW_FORM },
  'switches.order_experience_redirect_url_app.thumbs_down': { 'A review form': REVIEW_FORM },
  'switches.order_experience_redirect_url_web.thumbs_up': { 'A review form': REVIEW_FORM },
  'switches.order_experience_redirect_url_web.thumbs_down': { 'A review form': REVIEW_FORM },
  'takeaways.tavola.offer_banners': {
    'One offer': [OFFER_BANNERS[0]],
    'No offers': [],
    'A broken picture': [{ ...OFFER_BANNERS[0], image: NO_PICTURE }],
  },
  'policies.support': {
    'In our own words':
      '<h2>We’re here from 9 to 23</h2><p>Call <a href="tel:+441632960100">01632 960 100</a> or write to <a href="mailto:support@yumvia.test">support@yumvia.test</a>.</p>',
  },
  'takeaways.tavola.client_type': { 'A reseller’s client': 'RESELLER' },
  'takeaways.tavola.show_customer_website_powered_by': {
    'The reseller’s own mark': {
      show: 'YES',
      reseller_logo: pictureUrl('brand', 'munchara'),
      reseller_host: 'munchara.test',
    },
    'No mark': 'NO',
  },
  'site.landing_page': { 'The menu': 'order-now', 'The takeaway’s page': 'contact-us' },
  'takeaways.tavola.allergens_content': {
    'A page': 'https://allergens.tavola.test/list',
    'A document': 'https://allergens.tavola.test/list.pdf?lang=en&size=a4',
  },
  'takeaways.tavola.setting.banner_url': { 'No banner': '', 'A broken picture': NO_PICTURE },
  'takeaways.tavola.ADVANCED_LOYALTY_SCHEME': { 'Levels and rewards': 'ENABLED' },
  'takeaways.tavola.ADVANCED_LOYALTY_SCHEME_FORCE_MIGRATION': { 'Move points again': 'ENABLED' },
  'takeaways.tavola.loyalty_status': { 'No points': 'DISABLED' },
  'takeaways.tavola.loyalty_status_message': {
    'A reason': 'Points can’t be used this week.',
  },
  'takeaways.tavola.booking_page': { 'No bookings': 0 },
  'style.eventBgImage': { 'A laid table': pictureUrl('promotion', 'laidTable') },
  'site.extra_page': { 'A tab of its own': 'Club' },
  'site.dynamicPromotionComponentConfig': {
    'One offer and the questions': [
      widget('OffersSection', {
        type: 'text',
        imageUrl: 'https://yumvia.test/assets/promotions/offerPage-offer4.png',
        offerText: 'Half price on Fridays',
      }),
      widget('FAQSection', { isAccordian: true, showAccordianIcon: true }),
    ],
    'No sections': [],
  },
};

import type { PromotionImageSettings } from '#/K3VBaseModule/AppState/HeaderConfigModels';
import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';
import { DYNAMIC_COMPONENT_NAMES as WIDGET } from './OrderScreenConstants';

/** One entry of the page of an order under way, as the server configures it. */
export interface OrderWidgetConfig {
  readonly component: string;
  /** Only "ENABLED" shows, in any case of letters. */
  readonly status?: string;
  /** The only app that shows it: "YUMVIA", "CUSTOMER" or "FRANCHISE". */
  readonly platform?: string;
  readonly props?: Readonly<Record<string, unknown>>;
  /** A variant, as "grocery". */
  readonly type?: string;
}

const enabled = (component: string): OrderWidgetConfig => ({ component, status: 'ENABLED' });

function banner(
  status: 'ENABLED' | 'DISABLED',
  name: string,
  settings: PromotionImageSettings,
): OrderWidgetConfig {
  const picture = (size: string) => `${OUTSIDE_LINKS.staticHost}/yumvia/banner/${size}/${name}`;
  return {
    component: WIDGET.IMAGECOMPONENT,
    status,
    platform: 'YUMVIA',
    props: { ...settings, imageUrl: picture('app'), webImageUrl: picture('web') },
  };
}

const BESIDE = { marginHorizontal: 16 };

/** Stands in until the server configures the page. */
export const DEFAULT_ORDER_WIDGETS: readonly OrderWidgetConfig[] = [
  enabled(WIDGET.ORDERTRACKING_WIDGET),
  enabled(WIDGET.DRIVER_PIN_COMPONENT),
  enabled(WIDGET.ORDERSTATUS_ANIMATION),
  enabled(WIDGET.ITEM_SUBSTITUTED_INFO_WIDGET),
  { component: WIDGET.FOOTBALL_BANNER, status: 'DISABLED' },
  banner('DISABLED', 'banner_cheaper.jpg', {
    customImageStyle: { ...BESIDE, borderWidth: 0.5, borderRadius: 8 },
  }),
  enabled('CouponPromotion'),
  enabled(WIDGET.LIVETRACKING_MAP),
  enabled(WIDGET.MAPTRACKER),
  enabled(WIDGET.CUSTOMER_EXPERIENCE),
  banner('DISABLED', 'zoho_review_banner.jpg', {
    resizeMode: 'contain',
    customImageStyle: BESIDE,
    linkingUrl: OUTSIDE_LINKS.reviewForm,
  }),
  banner('ENABLED', 'driver_tracking.png', { resizeMode: 'contain', customImageStyle: BESIDE }),
  enabled(WIDGET.ORDER_EXPERIENCE),
  enabled(WIDGET.RECEIVE_OFFERS),
  enabled(WIDGET.JOINBETAVIEW),
];

import { pictureUrl } from './pictureUrls.ts';

const enabled = (component: string) => ({ component, status: 'ENABLED' });

const OFFERS = {
  ...enabled('ImageComponent'),
  platform: 'YUMVIA',
  props: {
    imageUrl: pictureUrl('promotion', 'cheaper-app'),
    webImageUrl: pictureUrl('promotion', 'cheaper-web'),
    deepLinkParams: { defaults: { screen: 'promotions_deals' } },
    resizeMode: 'contain',
    customImageStyle: { marginHorizontal: 16 },
  },
};

/** The page of an order under way: as the apps have it, with a picture that leads to the offers. */
export const ORDER_WIDGETS = [
  enabled('OrderTrackingWidget'),
  enabled('DriverPinComponent'),
  enabled('OrderStatusAnimation'),
  enabled('ItemSubstitutedInfoWidget'),
  { component: 'FootballBanner', status: 'DISABLED' },
  enabled('CouponPromotion'),
  enabled('LiveTrackingMap'),
  enabled('MapTracker'),
  enabled('CustomerExperience'),
  OFFERS,
  enabled('OrderExperience'),
  enabled('ReceiveOffers'),
  enabled('JoinBetaView'),
];

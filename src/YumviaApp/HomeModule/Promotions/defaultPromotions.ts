/*
 * Builds the list of promotion sections that the app brings along: a slider, the offers, the
 * partner section and the questions, each in the shape of a configured section. Small helpers fill
 * in what the entries have in common, so an entry states only what is its own. The list is a
 * function of the currency because the coupon's small print names an amount: "£" gives "*Minimum
 * order £15."
 */
import { WEB_HOST } from '#/K3VBaseModule/Config/Environments';
import { DYNAMIC_COMPONENT, PROMOTION_CONTANTS, SLIDER_OPTIONS } from './PromotionConstants';
import type {
  DynamicPromotionSection,
  FaqSettings,
  OfferSettings,
  PartnerStyles,
  PromotionSlide,
  SliderSettings,
} from './PromotionModels';

/**
 * The host is the same in whatever environment the app runs, so a picture has to be there before
 * an entry can name it.
 */
const picture = (file: string) => `https://${WEB_HOST.YUMVIA_LIVE}/assets/promotions/${file}`;

/**
 * The styles stay a group of their own under props and are not spread among the other settings,
 * which is the form that updateFontFamily takes. An entry without styles, such as the slider,
 * still has the key, with undefined as its value.
 */
const enabled = <Props extends object>(
  component: string,
  { customStyles, ...props }: Partial<Props> & { readonly customStyles?: Partial<Props> },
): DynamicPromotionSection => ({
  component,
  status: 'ENABLED',
  platform: 'YUMVIA',
  props: { ...props, customStyles },
});

/**
 * The link is spread last, so it overrides the defaults one by one. The entry for cuisines
 * replaces route, address and status but keeps its pictures; an entry without a link leads to
 * PROMOTION_DEALS. A key given as undefined would also wipe out its default. Slides that are
 * DISABLED stay in this list, and the slider filters them out when it draws.
 */
const slide = (file: string, link: Partial<PromotionSlide> = {}): PromotionSlide => ({
  imageUrl: picture(file),
  webImageUrl: picture(file),
  linkType: PROMOTION_CONTANTS.INTERNAL,
  linkRoute: 'PROMOTION_DEALS',
  linkingUrl: '',
  status: 'ENABLED',
  ...link,
});

/**
 * The type of the props is read off the second parameter of enabled, so a change there reaches the
 * offers by itself.
 */
const offer = (props: Parameters<typeof enabled<OfferSettings>>[1]) =>
  enabled<OfferSettings>(DYNAMIC_COMPONENT.OFFER_SECTION, props);

// The right panel continues the ground of its picture.
const INK = '#2B1A10';
/**
 * Ground and text colour are set together because INK is dark and needs a light ground, in either
 * theme. Where the result is spread into further styles, a later key of the same name replaces the
 * whole style object and does not merge with it.
 */
const onPanel = (backgroundColor: string) => ({
  customrightWrapperStyle: { backgroundColor },
  customOfferTextStyle: { color: INK },
});

/** Stands in where a site configures no sections, and on phones. */
export const DEFAULT_PROMOTION_COMPONENT_CONFIG = (
  currency: string,
): readonly DynamicPromotionSection[] => [
  enabled<SliderSettings>(DYNAMIC_COMPONENT.HOME_SLIDER_SECTION, {
    sliderOptions: {
      loop: true,
      autoPlay: true,
      autoPlayInterval: 3000,
      scrollAnimationDuration: 1000,
      snapEnabled: false,
      height: SLIDER_OPTIONS.HEIGHT,
      width: SLIDER_OPTIONS.WIDTH,
      gutter: SLIDER_OPTIONS.GUTTER,
    },
    imageList: [
      slide('homepage_first_order_offer.png'),
      slide('homepage_discount_offer.png'),
      slide('homepage_download_app.png', { linkingUrl: '#bodySection3' }),
      slide('homepage_promotion.png'),
      slide('cuisines.png', { linkRoute: '', linkingUrl: '/cuisines', status: 'DISABLED' }),
      slide('locations.png', { linkRoute: '', linkingUrl: '/locations', status: 'DISABLED' }),
    ],
  }),
  offer({
    type: PROMOTION_CONTANTS.COUPON,
    imageUrl: picture('offerPage-offer1.png'),
    offerText: '',
    code: 'XHXUI',
    showCopy: true,
    showCopyText: false,
    showOrderNowButton: true,
    description: `*Minimum order ${currency}15. The code is only for new customers, on their first order.`,
    customStyles: {
      ...onPanel('#FFE3B0'),
      customCodeTextStyle: { color: INK },
      customDescriptionTextStyle: { color: INK },
      customCopyWrapperStyle: { backgroundColor: '#B3261E' },
      customCopyStyle: { color: '#FFFFFF' },
      customButtonStyle: {},
      customeButtonBackground: '#B3261E',
    },
  }),
  offer({
    type: PROMOTION_CONTANTS.DISCOUNT,
    imageUrl: picture('offerPage-offer2.png'),
    offerText: 'Up to 25% off your favourites*',
    showOrderNowButton: true,
    description: '*The discount depends on what our partner restaurants offer.',
    customStyles: {
      ...onPanel('#D5EBD3'),
      customDescriptionTextStyle: { color: INK },
      customButtonStyle: {},
      customeButtonBackground: '#1E6B34',
    },
  }),
  offer({
    type: PROMOTION_CONTANTS.DOWNLOAD,
    imageUrl: picture('offerPage-offer3.png'),
    offerText: 'Scan the code and start ordering',
    descriptionImageURL: picture('QRcode.png'),
    showOrderNowButton: false,
    customStyles: onPanel('#FFD9CC'),
  }),
  offer({
    type: PROMOTION_CONTANTS.TEXT,
    imageUrl: picture('offerPage-offer4.png'),
    offerText: 'The same food from the same restaurant costs less here',
    showOrderNowButton: false,
    customStyles: onPanel('#DDE3F7'),
  }),
  enabled<PartnerStyles>(DYNAMIC_COMPONENT.PARTNER_SECTION, {
    customStyles: {
      customWrapperStyle: { backgroundColor: '#3A1F2B' },
      customTitleTextStyle: { color: '#FFFFFF' },
      customSubTitleTextStyle: { color: '#FFE3B0' },
      customButtonStyle: { fontFamily: 'MEDIUM', color: INK, backgroundColor: '#FFE3B0' },
    },
  }),
  // Their colours are those of the theme.
  enabled<FaqSettings>(DYNAMIC_COMPONENT.FAQ_SECTION, {
    isAccordian: true,
    showAccordianIcon: true,
    customStyles: {
      customTitleTextStyle: { fontFamily: 'BOLD' },
      customQuestionTextStyle: { fontFamily: 'SEMI_BOLD' },
      customIconStyle: { fontFamily: 'BOLD' },
      customAnswerStyle: { fontFamily: 'REGULAR' },
    },
  }),
];

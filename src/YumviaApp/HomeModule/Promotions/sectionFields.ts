/*
 * Tables that give, for each field of a section, a slide or the slider's options, the kind of
 * value it should have. Code that reads untyped configuration passes them to fieldsOfKind, as the
 * slider does for its slides and options. Each table is typed by its model, so the two have to
 * change together.
 */
import type { FieldKinds } from '#/K3VBaseModule/Utils/fieldsOfKind';
import type {
  DynamicPromotionSection,
  FaqSettings,
  OfferSettings,
  PartnerStyles,
  PromotionSlide,
  SectionHost,
  SliderOptions,
  SliderSettings,
} from './PromotionModels';

/**
 * What the page hands to its sections, spread into each section's table. A function is nothing
 * that JSON could carry, so handleButtonPress has to come from code.
 */
const OF_PAGE: FieldKinds<SectionHost> = {
  screenName: 'string',
  isLandscapeTabletWebDevice: 'boolean',
  handleButtonPress: 'function',
};

/**
 * Here props need only be an object; what is inside is a matter for the table of the section
 * concerned.
 */
export const SECTION_FIELDS: FieldKinds<DynamicPromotionSection> = {
  component: 'string',
  status: 'string',
  platform: 'string',
  props: 'object',
};

export const PARTNER_FIELDS: FieldKinds<PartnerStyles & SectionHost> = {
  ...OF_PAGE,
  customWrapperStyle: 'object',
  customTitleTextStyle: 'object',
  customSubTitleTextStyle: 'object',
  customButtonStyle: 'object',
};

export const FAQ_FIELDS: FieldKinds<FaqSettings & SectionHost> = {
  ...OF_PAGE,
  isAccordian: 'boolean',
  showAccordianIcon: 'boolean',
  customTitleTextStyle: 'object',
  customQuestionTextStyle: 'object',
  customIconStyle: 'object',
  customAnswerStyle: 'object',
};

/**
 * The button's background is a plain colour and therefore a string, while the other custom fields
 * are style objects.
 */
export const OFFER_FIELDS: FieldKinds<OfferSettings & SectionHost> = {
  ...OF_PAGE,
  type: 'string',
  imageUrl: 'string',
  offerText: 'string',
  code: 'string',
  showCopy: 'boolean',
  showCopyText: 'boolean',
  description: 'string',
  descriptionImageURL: 'string',
  showOrderNowButton: 'boolean',
  customrightWrapperStyle: 'object',
  customOfferTextStyle: 'object',
  customCodeTextStyle: 'object',
  customDescriptionTextStyle: 'object',
  customCopyWrapperStyle: 'object',
  customCopyStyle: 'object',
  customButtonStyle: 'object',
  customeButtonBackground: 'string',
};

/**
 * An array counts as an object too, so the slider still has to check that imageList is one.
 */
export const SLIDER_FIELDS: FieldKinds<SliderSettings & SectionHost> = {
  ...OF_PAGE,
  imageList: 'object',
  sliderOptions: 'object',
};

export const SLIDE_FIELDS: FieldKinds<PromotionSlide> = {
  imageUrl: 'string',
  webImageUrl: 'string',
  linkType: 'string',
  linkRoute: 'string',
  linkingUrl: 'string',
  status: 'string',
};

/**
 * The slider has fallbacks of its own for height, width and gutter; the other options reach the
 * carousel as they are, or undefined.
 */
export const SLIDER_OPTION_FIELDS: FieldKinds<SliderOptions> = {
  loop: 'boolean',
  autoPlay: 'boolean',
  autoPlayInterval: 'number',
  scrollAnimationDuration: 'number',
  snapEnabled: 'boolean',
  height: 'number',
  width: 'number',
  gutter: 'number',
};

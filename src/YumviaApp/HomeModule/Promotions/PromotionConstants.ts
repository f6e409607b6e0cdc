/** The kinds of section that a promotion page is made of. */
export const DYNAMIC_COMPONENT = {
  HOME_SLIDER_SECTION: 'PromotionSliderSection',
  PARTNER_SECTION: 'PartnerSection',
  FAQ_SECTION: 'FAQSection',
  OFFER_SECTION: 'OffersSection',
} as const;

/** Where a slide leads, and the kinds of offer. */
export const PROMOTION_CONTANTS = {
  INTERNAL: 'internal',
  EXTERNAL: 'external',
  COUPON: 'coupon',
  DISCOUNT: 'discount',
  DOWNLOAD: 'download',
  TEXT: 'text',
} as const;

export const PROMOTIONS_FAQ_ICONS = { OPEN: '-', CLOSE: '+' } as const;

/** What analytics call a press on a slide, by its place. */
export const OFFER_BANNER_EVENT_CONSTANTS = [
  'first_order_banner',
  'offer_banner',
  'app_banner',
  'cheaper_banner',
] as const;

/** Measures of the built-in slider. */
export const SLIDER_OPTIONS = {
  GUTTER: 15,
  WIDTH: 360,
  HEIGHT: 203,
  SLIDER_3: 3,
  SLIDER_1: 1,
} as const;

export const VIEW_ID = {
  PROMOTIONS_DEALS_BACK_BUTTON: 'back_button',
  FAQ: 'faq',
  FAQ_QUESTION: 'faq_question',
  FAQ_QUESTION_ICON: 'faq_question_icon',
  FAQ_ANSWER: 'faq_answer',
  FAQ_BLOCK: 'faq_block',
  FAQ_TITLE: 'faq_title',
  FAQ_CONTENTS: 'faq_contents',
  PROMOTION_LISTS: 'promotion_lists',
  BECOME_A_PARTNER: 'become_a_partner',
  BECOME_A_PARTNER_TITLE: 'become_a_partner_title',
  BECOME_A_PARTNER_SUBTITLE: 'become_a_partner_subtitle',
  BECOME_A_PARTNER_BUTTON: 'become_a_partner',
  BECOME_A_PARTNER_BUTTON_TEXT: 'become_a_partner',
  HOME_SLIDER: 'home_slider',
  ORDER_NOW_BUTTON: 'order_now_button',
  COPY_CODE: 'copy_code',
  COPY_CODE_ICON: 'copy_code_icon',
  COPY_CODE_TEXT: 'copy_code_text',
  OFFER_TEXT: 'offer_text',
  USE_CODE: 'use_code',
  OFFER_DESCRIPTION: 'offer_description',
  PROMOTION_CODE: 'promotion_code',
  PROMOTION_IMAGE_LEFT: 'promotion_image_left',
  PROMOTION_IMAGE_RIGHT: 'promotion_image_right',
  HEADER: 'header',
  FOOTER: 'footer',
} as const;

/*
 * Collects the fixed data of the gift card pages: view ids, accessibility labels, paths, pictures
 * and the two lists of steps. Texts are held as keys and looked up where they are drawn. The
 * choices by app flavour are made once, when the module loads, so they cannot change while the app
 * runs. Ids equal to their key in small letters come from `lowerCaseTable`; those that differ,
 * such as `buy_now`, are written out.
 */
import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';
import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';

/** The element part of the test ids of the page about gift cards. */
export const VIEW_ID = {
  ...lowerCaseTable([
    'INTRO_SECTION',
    'PAGE_HEADING',
    'PARAGRAPH_TEXT',
    'BUTTONS_ROW',
    'INTRO_IMAGE',
    'HOW_IT_WORKS_SECTION',
    'HOW_IT_WORKS_WRAPPER',
    'HOW_IT_WORKS_BANNER',
    'HOW_IT_WORKS_BANNER_IMAGE',
    'HOW_IT_WORKS_LIST',
    'FAQ',
    'FAQ_QUESTION',
    'FAQ_QUESTION_ICON',
    'FAQ_ANSWER',
    'FAQ_BLOCK',
    'FAQ_TITLE',
    'FAQ_CONTENTS',
    'HEADER',
    'FOOTER',
  ]),
  BUY_NOW_BUTTON: 'buy_now',
  REDEEM_BUTTON: 'redeem',
  CHECK_BALANCE_BUTTON: 'check_balance',
  HOW_IT_WORKS_STEP: 'how_it_works',
  HOW_IT_WORKS_IMAGE_STEP: 'how_it_works_image',
  HOW_IT_WORKS_TITLE_STEP: 'how_it_works_title',
  HOW_IT_WORKS_DESCRIPTION_STEP: 'how_it_works_description',
  HOW_IT_WORKS_CONTENT_STEP: 'how_it_works_content',
} as const;

/**
 * These are fixed strings and not text keys, so they do not change with the language.
 */
export const ACCESSIBILITY_LABELS = {
  INTRO_SECTION_BANNER: 'introSectionBanner',
  HOW_IT_WORKS_BANNER: 'howItWorksBanner',
} as const;

/** Addresses of the site's own pages. */
export const giftCardHrefLinks = {
  landing: '/giftcards',
  purchase: '/giftcards/purchase',
  checkBalance: '/giftcards/check-balance',
} as const;

/**
 * `step1` becomes `/static/giftcards/step1.png` on the static host, so a name is given without
 * folder or ending.
 */
const pictureOf = (name: string) => `${OUTSIDE_LINKS.staticHost}/static/giftcards/${name}.png`;
/**
 * Only the intro and the how-it-works pictures take this ending: `intro-marketplace.png` in the
 * Yumvia app, `intro.png` elsewhere. The step pictures are shared, so a new flavoured picture
 * needs a file under both names.
 */
const ofFlavour = isYumviaApp() ? '-marketplace' : '';

export const giftCardCDNImages = {
  introImage: pictureOf(`intro${ofFlavour}`),
  howItWorks: pictureOf(`how-it-works${ofFlavour}`),
  howItWorksStep1: pictureOf('step1'),
  howItWorksStep2: pictureOf('step2'),
  howItWorksStep3: pictureOf('step3'),
  howItWorksStep4: pictureOf('step4'),
};

/**
 * The list built from this has four steps in a customer app and five otherwise, so a step's number
 * must come from its position in the list.
 */
interface RedeemStep {
  /**
   * When a `highlight` is given, this text has to leave a place for it.
   */
  readonly text: StringKey;
  /** Stands in the text, in bold. */
  readonly highlight?: StringKey;
}

/** How a card is redeemed; a takeaway's own app has no takeaway to choose. */
export const REDEEM_STEPS: readonly RedeemStep[] = [
  { text: 'CLICK_ON_REDEEEM_NOW', highlight: 'REDEEM_NOW' },
  ...(isCustomerApp() ? [] : [{ text: 'CHOOSE_YOUR_PREFERRED_TAKEAWAY' } as const]),
  { text: 'ADD_DESIRED_ITEMS_TO_YOUR_BASKET_AND_PROCEED_TO_CHECKOUT' },
  {
    text: 'ENTER_YOUR_GIFT_CARD_CODE_IN_THE_ADD_GIFT_CARD_FIELD',
    highlight: 'ADD_GIFT_CARD',
  },
  { text: 'FINALISE_THE_ORDER_AND_ENJOY_YOUR_MEAL' },
];

/**
 * Title and description are keys, while the picture is a finished address. Only the third step's
 * description depends on the flavour; the order of the list is the order of the steps.
 */
interface GiftCardStep {
  readonly title: StringKey;
  readonly description: StringKey;
  readonly image: string;
}

/** From the choice of a card to the meal. */
export const giftCardSteps: readonly GiftCardStep[] = [
  {
    title: 'GIFTS_PROCESS_TITLE_1',
    description: 'GIFTS_PROCESS_DESCRIPTION_1',
    image: giftCardCDNImages.howItWorksStep1,
  },
  {
    title: 'GIFTS_PROCESS_TITLE_2',
    description: 'GIFTS_PROCESS_DESCRIPTION_2',
    image: giftCardCDNImages.howItWorksStep2,
  },
  {
    title: 'GIFTS_PROCESS_TITLE_3',
    description: isYumviaApp()
      ? 'GIFTS_PROCESS_DESCRIPTION_3'
      : 'GIFTS_PROCESS_DESCRIPTION_3_FOR_CUSTOMER',
    image: giftCardCDNImages.howItWorksStep3,
  },
  {
    title: 'GIFTS_PROCESS_TITLE_4',
    description: 'GIFTS_PROCESS_DESCRIPTION_4',
    image: giftCardCDNImages.howItWorksStep4,
  },
];

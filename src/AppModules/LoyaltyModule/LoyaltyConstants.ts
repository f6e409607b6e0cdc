import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';

export const LOYALTY_POINTS_VERSION = { ONE: '1', TWO: '2' } as const;

export const LOYALTY_STATUS = {
  ENABLED: Constants.ENABLED,
  DISABLED: Constants.DISABLED,
} as const;

/** In the addresses of the loyalty service. */
export const ENTITY_TYPES = { CUSTOMER: 'customer', FRNACHISE: 'franchise' } as const;

export const VIP = 'VIP';
export const SILVER = 'SILVER';
export const GOLD = 'GOLD';

/** The service's names of the tiers to those that people see. */
export const TIER_MAPPING = { STARTER: SILVER, VIP: GOLD, ELITE: 'PLATINUM' } as const;

/** What a transaction did to the points. */
export const CREDIT = 'Credit';
export const DEBIT = 'Debit';
export const CREDIT_DEBIT = 'Credit-Debit';

/** The history's order. */
export const ORDER_ID = 'orderId';
export const DESC = 'desc';

/** The tabs of the newer scheme's page, by the keys of their labels. */
export const OPTIONS = { DASHBOARD: 'DASHBOARD', REWARDS: 'REWARDS', HISTORY: 'HISTORY' } as const;
export type LoyaltyTab = keyof typeof OPTIONS;

export const SCREEN_NAME = {
  LOYALTY_POINTS: 'Loyalty Points',
  LOYALTY_HEADER: 'Loyalty Header',
  RENDER_COMMON_VIEW: 'Render Common View',
  LOYALTY_MOBILE_STATE_BANNER: 'Loyalty Mobile Banner',
  LOYALTY_DASHBOARD: 'Loyalty Dashboard',
  LOYALTY_REWARDS: 'Loyalty Rewards',
  LOYALTY_HISTORY: 'Loyalty History',
  LOYALTY_STATE_DASHBOARD: 'Loyalty State Dashboard',
  LOYALTY_TIER_STATUS: 'Loyalty Tier Status',
  LOYALTY_TIER_CARD_VIEW_WEB: 'Loyalty Tier Card View Web',
  LOYALTY_FAQ: 'Loyalty Faq',
} as const;

interface Faq {
  readonly question: StringKey;
  readonly answer: StringKey;
}

/** The last question has the first one's answer. */
export const FAQ_DATAS: readonly Faq[] = [
  { question: 'FAQ_1_QUESTION', answer: 'FAQ_1_ANSWER' },
  { question: 'FAQ_2_QUESTION', answer: 'FAQ_2_ANSWER' },
  { question: 'FAQ_3_QUESTION', answer: 'FAQ_3_ANSWER' },
  { question: 'FAQ_4_QUESTION', answer: 'FAQ_4_ANSWER' },
  { question: 'FAQ_5_QUESTION', answer: 'FAQ_1_ANSWER' },
];

// By a tier's place; those after the third look like it.
export const CARD_BORDER_COLOR = ['lightBorderColor', 'yellow', 'orange'] as const;
export const CARD_BG_COLOR = [
  ['lightBorderColor', 'lightWhite'],
  ['yellow', 'dullYellow'],
  ['dullYellow', 'OutrageousOrange'],
] as const;
export const CARD_BORDER_TOP_COLOR = ['lightWhite', 'dullYellow', 'OutrageousOrange'] as const;

import type { LanguageCode } from './languages.ts';

/**
 * Texts that owners changed after the apps were built. Such a file is older than the apps: in some texts
 * the days or the name still stood behind the words, and some were never filled in.
 */
export const OWNERS_WORDS: Partial<Record<LanguageCode, Readonly<Record<string, string>>>> = {
  'en-gb': {
    DO_YOU_HAVE_AN_ALLERGY_INFO: 'Any allergies?',
    GIVE_US_FEEDBACK: 'How was your meal?',
    HERE_ARE_SOME_GREAT_ADDON: 'Perfect with your order',
    POPULAR_CUISINES_NEAR_ME: 'What {0} likes to eat',
    READY_TO_CHECKOUT: 'Anything else?',
    AVAILABLE_DAILY_FROM: 'Available daily from',
    AVAILABLE_ON: 'Available on',
    NONE_OF_THE_ITEMS: 'None of the items in your basket is available for ',
    OFFER_INCOMPLETE: 'is incomplete',
    ORDER_TYPE_NOT_AVAILABLE: 'Sorry, this takeaway does not do ',
    SOME_OF_THE_ITEMS: 'Some items in your basket are not available for ',
    THANK_YOU_FOR_ORDER: '',
  },
  es: {
    GIVE_US_FEEDBACK: '¿Qué tal la comida?',
    READY_TO_CHECKOUT: '¿Algo más?',
    AVAILABLE_DAILY_FROM: 'Disponible todos los días de',
    AVAILABLE_ON: 'Disponible los',
    OFFER_INCOMPLETE: '',
  },
};

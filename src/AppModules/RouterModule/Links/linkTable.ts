/*
 * Pairs tests on a link with what to do when they pass: open a screen, or run a generator that
 * signs in, searches or reads the store first. Rows that look at single words stand beside rows
 * that look for text anywhere in the keywords, so a new row can take links from those below it.
 * The pay-by-link row must precede `isPaySite`, which looks at the host alone and would take those
 * links too. A row with an empty function still counts as a match: it keeps the link from the rows
 * after it. A wrapped test that fails in one flavour lets the link fall through.
 */
import {
  becomePartnerUrl,
  redirectURL,
  ROUTER_LIST_IDENTIFIER as WORD,
} from '#/K3VBaseModule/Navigation/RouterConstants';
import { redirectUrlFallback } from '#/K3VBaseModule/Navigation/RouterFallbacks';
import { nameOf } from '#/K3VBaseModule/Navigation/RouteTable';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { followEmailSignIn, openForUser, openOrderHistory } from './accountLinks';
import { handleCuisinesListNavigation, handleCuisinesLocationNavigation } from './cuisineLinks';
import { joinGroupOrder } from './groupOrderLinks';
import { isPaySite } from './isPageOfApp';
import {
  endsWith,
  hasWord,
  holds,
  inCustomerApp,
  inMarketplace,
  inOtherApps,
  inUK,
  type LinkRow,
  onOwnPage,
} from './LinkRow';
import { followTakeawayList, isTakeawayList } from './listPages';
import { open } from './openScreen';
import { followGameLink, followOrderLink } from './orderLinks';
import * as pages from './pageLinks';
import { openPayByLink, openPaySite } from './payByLinkLinks';
import { openDineIn, openEventOrder, openTableBooking } from './storeLinks';

/**
 * The rows call these two while the table is being built, and each call gives back the function
 * that follows the link, so they must be defined above it. Functions such as `pages.openBasket`
 * are passed uncalled and run only when a link arrives. `hasWord`, `holds` and `nameOf` also run
 * at build time, which fixes the words of a row once, whereas `inCustomerApp` and the like ask for
 * the flavour or country at each link. A row that needs the link's words or the visit takes them
 * as arguments: for "/cuisine/indian/leeds" `words[2]` is "indian", and without it the app opens
 * the list with no cuisine selected.
 */
const { opens, opensTerms } = pages;

/**
 * What links do beyond opening the screen of their path. The first row that takes a link follows it,
 * so the order counts.
 */
export const linkTable: readonly LinkRow[] = [
  [hasWord(WORD.YV_THRID_PART_OFFER), () => {}],
  [holds(WORD.TAKEAWAY_MENU_PAGE, WORD.CA_TAKEAWAY_MENU_PAGE), joinGroupOrder],
  [inOtherApps(isTakeawayList), followTakeawayList],
  [holds(WORD.GROUP_ORDERING), pages.openGroupMenu],
  [holds(WORD.YUMVIA_TOTAL_SAVINGS_PAGE), opens('TOTAL_SAVINGS')],

  [holds(WORD.YV_TERMS_AND_USE, WORD.OLD_TERMS_OF_USE), opensTerms('TERMS_OF_USE')],
  [holds(WORD.YV_COOKIES), opensTerms('COOKIES')],
  [holds(WORD.YV_TERMS_AND_CONDITION), opensTerms('TERMS_AND_CONDITIONS')],
  [holds(WORD.YV_CONTACT_US), opens('CONTACT_US')],
  [holds(WORD.YV_ABOUT_US), opens('ABOUT_US')],
  [holds(WORD.YV_PRIVACY), opensTerms('PRIVACY_POLICY')],
  [holds(WORD.YV_ALLERGY), opensTerms('ALLERGY_INFORMATION')],

  [hasWord(WORD.YV_NOTIFICATION), opens('NOTIFICATIONS')],
  [hasWord(WORD.LOGIN), opens('LOGIN')],
  [hasWord(WORD.FORGOT_PASSWORD), opens('FORGOT_PASSWORD')],
  [hasWord(WORD.EMAIL_VERIFICATION), opens('EMAIL_VERIFICATION')],
  [hasWord(WORD.SOCIAL_LOGIN), opens('SOCIAL_LOGIN')],
  [hasWord(WORD.SIGN_UP), opens('SIGN_UP')],
  [hasWord(WORD.AUTOMATION), opens('AUTOMATION')],
  [hasWord(WORD.WEBVIEW_PAYMENT), pages.openBasket],
  [hasWord(WORD.SAVED_CARD_DETAILS), openForUser('SAVED_CARD_DETAILS')],
  [hasWord(WORD.GIFT_CARDS), pages.openGiftCards],
  [hasWord(WORD.DELIVERY_ADDRESS), pages.openDeliveryAddress],
  [hasWord(WORD.REFERRAL_SCREEN), openForUser('REFERRAL_SCREEN')],
  [hasWord(WORD.CHECKOUT), opens('CHECKOUT')],
  [hasWord(WORD.FILTER_SCREEN), opens('FILTER_SCREEN_MODAL')],
  [holds(WORD.YV_SIGN_UP), (_link, { isSignedIn }) => open(isSignedIn ? 'HOME' : 'SOCIAL_LOGIN')],
  [holds(WORD.EMAIL_AUTH), followEmailSignIn],

  [onOwnPage(holds(WORD.PAY_BY_LINK)), openPayByLink],
  [isPaySite, openPaySite],

  [hasWord(WORD.YV_BASKET), pages.openBasket],
  [inCustomerApp(hasWord(WORD.TABLE_BOOKING)), openTableBooking],
  [
    inOtherApps(hasWord(WORD.CUISINES)),
    ({ words }, { countryId }) =>
      // The page itself asks for no takeaways.
      isWeb() || words[2]
        ? handleCuisinesLocationNavigation(words, countryId)
        : open('CUISINE_BASED_TA_LIST_SCREEN', { selectedCuisines: false }),
  ],
  [hasWord(WORD.ORDER_HISTORY), openOrderHistory],
  [inMarketplace(hasWord(WORD.WALLET)), openForUser('WALLET')],
  [hasWord(WORD.PROFILE), opens('PROFILE')],
  [inOtherApps(hasWord(WORD.FAVOURITES_TAKEAWAY)), openForUser('FAVOURITE_TAKEAWAY_SCREEN')],
  [hasWord(WORD.SUPPORT), opens('SUPPORT')],
  [
    hasWord(
      WORD.ORDER_TRACKING,
      WORD.VIEW_ORDER,
      WORD.ORDER_HELP_VIEW,
      WORD.WHERE_IS_MY_ORDER_SCREEN,
      WORD.REPORT_MISSING_ITEMS,
      // The app's own addresses have a hyphen there.
      'report-missing-item-screen',
      WORD.CANCEL_ORDER_SCREEN,
    ),
    followOrderLink,
  ],
  [inUK(hasWord(WORD.LOCATIONS)), pages.openLocations],
  [
    hasWord(WORD.CUISINES_LIST),
    ({ words }, { countryId }) => handleCuisinesListNavigation(countryId, words),
  ],

  [holds(WORD.ORDER_REVIEW, WORD.POST_REVIEW), opens('ORDER_HISTORY', 10)],
  [holds(WORD.ADDRESS_SELECTION_SCREEN), opens('BASKET', 40)],
  [
    hasWord(nameOf('LOCATION_SEARCH_SCREEN'), nameOf('ADD_ADDRESS_FORM_SCREEN')),
    pages.openRedirectScreen,
  ],
  [holds(nameOf('PROFILE_MODAL'), nameOf('SCHEDULE_ORDER')), pages.openRedirectScreen],
  [inCustomerApp(endsWith(WORD.CA_REVIEW)), () => open('VIEW_ALL_REVIEWS', { isFromMenu: true })],
  [holds(nameOf('EVENT_ORDER')), openEventOrder],
  [holds(nameOf('TABLE_SELECTION')), opens('TABLE_SELECTION', 100)],
  [holds(nameOf('SLOT_SELECTION')), opens('SLOT_SELECTION', 100)],
  [holds(becomePartnerUrl.URL), pages.becomePartner],
  [inCustomerApp(endsWith(redirectURL.MENU)), redirectUrlFallback],
  [hasWord(nameOf('QUICK_FEEDBACK')), opens('HOME_SCREEN', 40)],
  [holds(nameOf('DINE_IN')), openDineIn],
  [holds(nameOf('GUESS_THE_SCORE_SCREEN')), followGameLink],
  [holds(nameOf('APPLICABLE_DEAL_ITEMS_SCREEN')), opens('APPLICABLE_DEAL_ITEMS_SCREEN', 50)],
];

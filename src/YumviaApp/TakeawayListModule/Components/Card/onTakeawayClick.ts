/*
 * Handles a press on a takeaway card: it opens the takeaway and then reports the press to
 * analytics. Opening ends in one of three ways, namely a page elsewhere, an alert for a blocked
 * takeaway, or the card's own `handlePersistLogic`, and the report follows in each case. State and
 * card come in as arguments, so the caller decides how fresh they are.
 */
import type { RootState } from '#/App/rootReducer';
import { getAdvancedDiscounts } from '#/AppModules/BasketModule/Utils/getAdvancedDiscounts';
import { OPEN_HOURS_CONSTANTS } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import {
  dispatch,
  getCurrentPageFromNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectCurrencyFromS3Config,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectHasUserLoggedIn,
  selectInitialConfigWeb,
  selectLanguageKey,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { distanceValue, seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { showInformationAlert } from '#/K3VBaseModule/Utils/informationAlert';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { browserPage } from '#/platform/page/browserPage';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { isTakeawayBlocked, takeawayBlockedMessage } from '../../Utils/takeawayFields';
import { getExternalLink } from './getExternalLink';

/**
 * One object serves both halves of a press: `open` takes what it needs to open the takeaway, and
 * the analytics events take the rest.
 */
export interface CardPress {
  readonly item: TakeawayListItem;
  /** The source of the analytics event, too. */
  readonly screenName: string;
  /** The order type that the user chose. */
  readonly filterByType?: string | null;
  /** Counted from 0. */
  readonly position?: number;
  readonly selectedCarouselName?: string;
  /** The section of the page in which the card stands, for analytics. */
  readonly takeawaySelectedSection?: string;
  /** Joins the analytics event, and wins over its own properties. */
  readonly trackingEventObj?: object;
  /** Opens the takeaway; not called for one that is blocked or has a site of its own. */
  readonly handlePersistLogic: (
    takeaway: TakeawayListItem,
    filterByType: CardPress['filterByType'],
    position?: number,
    selectedCarouselName?: string,
  ) => void;
}

/**
 * The order of the checks matters. A takeaway with a link of its own leaves at once, with no
 * haptic feedback and no look at the blocked list; a blocked one gives the feedback and then the
 * alert. Only what passes both checks reaches `handlePersistLogic`.
 */
function open(state: RootState, card: CardPress) {
  const { item, filterByType, position, selectedCarouselName } = card;
  const link = getExternalLink(selectInitialConfigWeb(state)?.externalLinks, item.id);
  if (link) return browserPage.load(link);

  makeHapticFeedback(selectCountryBaseFeatureGateSelector(state), HapticFrom.TAKEAWAY_ITEM_CLICKED);
  const associated = state.takeawayListReducer.associateTakeawayResponseObject;
  if (isTakeawayBlocked(item.id, associated)) {
    const message = takeawayBlockedMessage(item.id, associated, selectLanguageKey(state));
    return dispatch(showInformationAlert('', message));
  }
  card.handlePersistLogic(item, filterByType, position, selectedCarouselName);
}

/**
 * Analytics counts from 1, while `handlePersistLogic` gets the position as it is, from 0. Position
 * 4 is reported as 5, and a card without a position as 1.
 */
const rankOf = ({ position = 0 }: CardPress) => position + 1;

/**
 * The order of the spreads decides who wins: the discounts come first, so a named property
 * replaces one of theirs, and `trackingEventObj` comes last and replaces either. `store` is
 * present only when `isNotRestaurant` holds, since spreading false adds nothing. `user_id` is null
 * for a guest and for a profile without an id.
 */
function describeSelection(state: RootState, card: CardPress) {
  const { item } = card;
  return {
    ...getAdvancedDiscounts(item.advanced_discounts, selectCurrencyFromS3Config(state)),
    ...(isNotRestaurant(item.businessType) && { store: item.name }),
    country_code: selectS3Response(state)?.country?.iso,
    source: card.screenName,
    takeaway: item.name,
    user_id: selectHasUserLoggedIn(state) ? (selectProfileResponseState(state)?.id ?? null) : null,
    store_id: item.id,
    takeaway_banner: item.banner_url,
    takeaway_logo: item.logo_url,
    town: seoFriendlyUrl(item.town),
    slug_name: seoFriendlyUrl(item.slug_name),
    offer_section: card.takeawaySelectedSection ?? null,
    delivery_time: item.delivery_time ?? OPEN_HOURS_CONSTANTS.CLOSED,
    collection_time: item.collection_time ?? OPEN_HOURS_CONSTANTS.CLOSED,
    distance: distanceValue(item.distanceInMiles),
    rating: item.rating,
    total_reviews: item.total_reviews,
    position: rankOf(card),
    ...card.trackingEventObj,
  };
}

export function onTakeawayClick(state: RootState, card: CardPress) {
  // Must be read before `open`, which may navigate; afterwards the current page could be the one
  // just opened instead of the one pressed on.
  const pressedOn = getCurrentPageFromNavigation();
  // Without a valid id the press does nothing at all: no opening and no event.
  if (!isValidElement(card.item.id)) return;
  open(state, card);

  // A press on this page sends its own, smaller event in place of the general one.
  if (pressedOn === 'region_based_ta')
    return trackEvent(SEGMENT_EVENTS.LOCATION_SELECT_TAKEAWAY, {
      takeaway_name: card.item.name,
      takeaway_selected_from: card.takeawaySelectedSection,
      position: rankOf(card),
    });
  // Covers building the record as well as sending it, because the arguments are evaluated inside
  // the block.
  try {
    trackEvent(SEGMENT_EVENTS.TAKEAWAY_SELECT, describeSelection(state, card));
  } catch {
    // The takeaway is open; an odd record costs only the event.
  }
}

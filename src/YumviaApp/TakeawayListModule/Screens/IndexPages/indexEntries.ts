/*
 * Prepares the entries of the index pages and decides where they lead. Each set of links pairs an
 * address, for the link itself, with an open function that navigates within the app, asks for the
 * matching list and tracks the event. The grid and the town sections know only this pair, so a
 * page changes its target by taking another set.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { handleNavigation, push } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString, textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { TOP_CUISINES } from '#/Web/Seo/getSeoContentForCuisineList';
import { seoFriendlyUrlForCuisines } from '#/Web/Seo/seoFriendlyUrlForCuisines';
import {
  getCuisinesList,
  getCuisinesListBasedOnLocation,
  updateSelectedCuisines,
} from '../../TakeawayListActions';
import {
  getTakeawayListByPostcodeAction,
  resetSelectedPostCodeAction,
  resetUserSearchedAddress,
} from '../../TakeawaySearchActions';

/** One link of an index page. */
interface IndexEntry {
  /** As it is shown. */
  readonly text: string;
  /** As addresses and requests name it. */
  readonly value: string;
  readonly picture?: string;
}

const textAt = (entry: unknown, field: string) => textOrNothing(valueAt(entry, [field]));

/** An entry is a name, or a record with one. */
export function entriesOf(list: readonly unknown[]): IndexEntry[] {
  // An entry without a usable name gives an empty array, so flatMap drops it and the grid has no
  // blank link.
  return list.flatMap((entry) => {
    const name = isNonEmptyString(entry) ? entry : textAt(entry, 'name');
    if (!name) return [];
    const near = textAt(entry, 'near_me');
    // The value comes from the name alone: near_me changes only the text shown. Apostrophes go
    // first, so "Land's End" is turned into a slug as "Lands End".
    const value = seoFriendlyUrl(name.replaceAll("'", ''));
    return { text: near ? `${name} ${near}` : name, value, picture: textAt(entry, 'image_url') };
  });
}

/**
 * Encodes each word by itself, so a slash within a name can't begin a new path segment, and an
 * accent is allowed: caersŵs becomes caers%C5%B5s.
 */
const pathOf = (...words: readonly string[]) => `/${words.map(encodeURIComponent).join('/')}`;

/** Where the entries of a page lead. */
export interface IndexLinks {
  addressOf(value: string): string;
  open(value: string): void;
}

/**
 * Returns the form of the town that was searched for, which differs between the two branches, so
 * that townLinks can track that same word.
 */
function searchTown(town: string) {
  const { dispatch } = getStore();
  if (isYumviaApp()) {
    const slug = seoFriendlyUrl(town, true, true);
    // The earlier postcode and address are cleared before the request for the town is sent.
    dispatch(resetSelectedPostCodeAction());
    dispatch(resetUserSearchedAddress());
    dispatch(getTakeawayListByPostcodeAction({ town: slug, redirectTAList: false }));
    handleNavigation(SCREEN_OPTIONS.REGION_BASED_TA.route_name, { town: slug });
    return slug;
  }
  const word = seoFriendlyUrlForCuisines(town);
  handleNavigation(SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name, { town: word });
  dispatch(getTakeawayListByPostcodeAction({ town: word }));
  return word;
}

export const townLinks: IndexLinks = {
  addressOf: (town) => pathOf('locations', seoFriendlyUrlForCuisines(town)),
  open(town) {
    trackEvent(SEGMENT_EVENTS.VIEW_SELECTED_LOCATION, { location: searchTown(town) });
  },
};

export const cuisineLinks: IndexLinks = {
  addressOf: (cuisine) => pathOf(TOP_CUISINES, seoFriendlyUrlForCuisines(cuisine)),
  open(cuisine) {
    // Above the list of all, to which the way back leads.
    push(SCREEN_OPTIONS.CUISINES_LOCATION_LIST.route_name, {
      type: TOP_CUISINES,
      selectedCuisines: seoFriendlyUrlForCuisines(cuisine),
    });
    getStore().dispatch(getCuisinesList(cuisine));
    trackEvent(SEGMENT_EVENTS.VIEW_SELECTED_CUISINE, { location: cuisine });
  },
};

/**
 * A function, unlike the two sets above, because both the address and the request need the cuisine
 * as well as the town. Callers should keep the result, as each call makes a new object.
 */
export const linksOfCuisine = (selectedCuisines: string): IndexLinks => ({
  addressOf: (town) => pathOf('cuisine', selectedCuisines, seoFriendlyUrlForCuisines(town)),
  open(town) {
    const { dispatch } = getStore();
    handleNavigation(SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN.route_name, {
      selectedCuisines,
      town: seoFriendlyUrlForCuisines(town),
    });
    dispatch(updateSelectedCuisines([selectedCuisines], false));
    dispatch(getCuisinesListBasedOnLocation(town, selectedCuisines));
    const event = { cuisine: selectedCuisines, location: town };
    trackEvent(SEGMENT_EVENTS.CUISINE_SELECTED_LOCATION, event);
  },
});

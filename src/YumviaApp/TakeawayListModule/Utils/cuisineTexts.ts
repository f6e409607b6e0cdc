import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { Colors } from '#/K3VBaseModule/UI/Theme/Colors';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';

/** "Pizza, Burgers". */
export const cuisinesList = (cuisines: StoreConfiguration['cuisines'] | null): string =>
  safeArray(cuisines)
    .map((cuisine) => (typeof cuisine === 'string' ? cuisine : cuisine?.name))
    .filter(isNonEmptyString)
    .join(', ');

/** The ticked cuisines as they stand in the fragment of a page's address. */
export const convertStringToArrayForCuisines = (
  cuisines: readonly string[] | Missing,
  leftOut?: Text,
): string =>
  safeArray(cuisines)
    .filter((name) => name !== leftOut)
    .map((name) => seoFriendlyUrl(name, false))
    .join('#');

export const decodeCuisinesArray = (slugs: readonly string[] = []): readonly string[] =>
  slugs.map((slug) => slug.replaceAll('-', ' '));

const CUISINE_COLORS = ['orange', 'purple', 'yellow', 'green', 'blue'] as const;

export const getCuisineColorCode = (position: number): string =>
  Colors[CUISINE_COLORS[position % CUISINE_COLORS.length] ?? 'orange'];

export const logCuisine = (name: Text, wasSelected?: boolean | Missing): void =>
  trackEvent(SEGMENT_EVENTS.SELECT_CUISINE, {
    cuisine_name: name,
    cuisine_select: wasSelected ? 'cuisine_unselected' : 'cuisine_selected',
  });

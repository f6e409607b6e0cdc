import {
  getAnimatedCuisinesBannerURL,
  getGroceriesInListPosition,
} from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { FILTER_TAKEAWAY_CONSTANTS, NATIONAL_BRAND } from '../TakeawayListConstants';
import type { TakeawayListItem, TakeawayListState } from '../TakeawayListModels';

const CUISINES_ROW = { key: FILTER_TAKEAWAY_CONSTANTS.ANIMATED_CUISINES } as const;
const GROCERIES_ROW = { key: FILTER_TAKEAWAY_CONSTANTS.GROCERIES_LIST } as const;
const BRANDS_ROW = { key: NATIONAL_BRAND, isFullWidth: true } as const;
const TOO_FEW_CUISINES = 5;

export type MarkerRow = typeof CUISINES_ROW | typeof GROCERIES_ROW | typeof BRANDS_ROW;
export type ListRow = TakeawayListItem | MarkerRow;

export const isMarkerRow = (row: ListRow): row is MarkerRow =>
  row === CUISINES_ROW || row === GROCERIES_ROW || row === BRANDS_ROW;

export interface ListAssemblyRequest {
  readonly filteredTakeaways: readonly TakeawayListItem[] | Missing;
  readonly animatedCuisineBanner?: unknown;
  readonly showAnimatedCuisinesList?: boolean | Missing;
  readonly cuisines?: readonly unknown[] | Missing;
  readonly groceriesPosition?: unknown;
  readonly showNearByGrocery?: boolean | Missing;
  readonly context?: { readonly isSmallScreenMode?: boolean } | Missing;
  readonly showSearch?: boolean | Missing;
  readonly showBrandedtakeaways?: boolean | Missing;
  readonly brandsNameList?: readonly string[] | Missing;
  readonly brandsFilteredTakeawaylist?: TakeawayListState['brandsFilteredTakeawaylist'];
  /** Both in rows of cards. */
  readonly brandedTakeawaysListPosition?: number | Missing;
  readonly brandedTakeawaysListPositionWeb?: number | Missing;
  readonly numColumns?: number;
}

/** The takeaways with the rows between them; each row counts those put in before it. */
export function getModifiedTakeawayList(request: ListAssemblyRequest): readonly ListRow[] {
  const { filteredTakeaways, numColumns = 1 } = request;
  const isSmall = request.context?.isSmallScreenMode;
  const rows: ListRow[] = [...safeArray(filteredTakeaways)];

  const bannerAt = getAnimatedCuisinesBannerURL(request.animatedCuisineBanner, true);
  const offersMoods =
    request.showAnimatedCuisinesList && safeArray(request.cuisines).length > TOO_FEW_CUISINES;
  if (offersMoods && isSmall && !request.showSearch && bannerAt > 0 && rows.length > bannerAt)
    rows.splice(bannerAt, 0, CUISINES_ROW);

  if (request.showNearByGrocery && isSmall && filteredTakeaways)
    rows.splice(getGroceriesInListPosition(request.groceriesPosition), 0, GROCERIES_ROW);

  const branded = request.brandsFilteredTakeawaylist?.[NATIONAL_BRAND];
  if (request.showBrandedtakeaways && request.brandsNameList?.length && branded?.length) {
    const position = isSmall
      ? request.brandedTakeawaysListPosition
      : request.brandedTakeawaysListPositionWeb;
    rows.splice((position ?? 0) * numColumns, 0, BRANDS_ROW);
  }
  return rows;
}

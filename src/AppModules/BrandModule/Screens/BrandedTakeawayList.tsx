/*
 * Shows the list of takeaways for one brand by picking its group out of the search result in the
 * store. The brand comes from the prop or the route, is decoded, and is translated from slug to
 * name, because that name is the key of the group. The same key also serves the title, the
 * carousel selection and the tracking.
 */
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { getSeoFriendlyBrandName } from '#/Web/Seo/getSeoFriendlyBrandName';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { TakeawayListWithFilters } from '#/YumviaApp/TakeawayListModule/Components/FilteredList/TakeawayListWithFilters';
import {
  NATIONAL_BRAND,
  OTHER_LIST_FILTER,
  POPULAR_BRANDS,
} from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { selectBrandsFilteredTakeawaylist } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { getBrandNameTitle } from '#/YumviaApp/TakeawayListModule/Utils/brands';
import { selectAllBrandsList } from '../BrandSelectors';

const LIST = SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name;

interface BrandedTakeawayListProps extends ScreenProps<'brands'> {
  /** Wins over the route's. */
  readonly brandName?: string;
}

/** The takeaways of one brand, or of all brands, that the last search found. */
export default function BrandedTakeawayList({ brandName, ...screen }: BrandedTakeawayListProps) {
  const groups = useAppSelector(selectBrandsFilteredTakeawaylist);
  const brands = useAppSelector(selectAllBrandsList);
  // The groups go by a brand's name, an address by its slug.
  const given = decoded(brandName ?? screen.route.params?.brandName ?? '');
  // NATIONAL_BRAND is used as a key as it stands, so it skips the lookup. If the brands are not
  // loaded or the slug is unknown, `row` is undefined and the given text itself becomes the key.
  const row = given === NATIONAL_BRAND ? undefined : brands?.find((one) => one.slug_name === given);
  const brand = row?.name ?? given;

  const name = getSeoFriendlyBrandName(brand, screen.route.params?.brandName);

  // `groups` being null counts as still fetching, while a result without this brand gives an
  // undefined list that is not fetching. `Object.hasOwn` matters because the key can come from the
  // address: a brand called "constructor" would otherwise pick up an inherited member instead of a
  // list.
  return (
    <>
      <MetaTagsWeb
        page={LIST}
        location={screen.route.params?.town}
        brandName={name === NATIONAL_BRAND ? POPULAR_BRANDS : name}
      />
      <TakeawayListWithFilters
        {...screen}
        screenName={LIST}
        showTAList
        takeawayListData={groups && Object.hasOwn(groups, brand) ? groups[brand] : undefined}
        filterKey={OTHER_LIST_FILTER}
        headerTitle={getBrandNameTitle(brand)}
        isOtherList
        isTakeawayFetching={groups === null}
        analyticsScreenName={ANALYTICS_SCREENS.BRANDED_TAKEAWAYLIST_SCREEN}
        selectedCarouselName={brand}
        trackingEventObj={{ brand_name: brand }}
      />
    </>
  );
}

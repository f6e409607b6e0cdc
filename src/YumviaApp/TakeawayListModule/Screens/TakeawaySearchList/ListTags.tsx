/*
 * Sets the page's meta tags from the place and cuisine in the route's address. The route's name,
 * the width and the postcode together decide which page name the tags are made for.
 */
import { useAddressParams } from '#/K3VBaseModule/Navigation/Linking/addressParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isUKTakeaway } from '#/K3VBaseModule/Utils/Postcodes';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import type { ListRoute } from './listRoute';

const { CUISINE_BASED_TA_LIST_SCREEN, HOME, HOME_SCREEN, TAKEAWAY_LIST_SCREEN } = SCREEN_OPTIONS;

/** By which name search engines' texts know the list; some of its routes have none. */
function getPageName(routeName: string, isWide: boolean, isOfPostcode: boolean) {
  // HOME counts as a place on narrow screens alone; on wide ones it goes on to the checks below.
  const isOfPlace =
    routeName === TAKEAWAY_LIST_SCREEN.route_name || (routeName === HOME.route_name && !isWide);
  if (isOfPlace) return isOfPostcode ? 'POSTAL_CODE' : 'LOCATION_AREA';
  if (routeName === CUISINE_BASED_TA_LIST_SCREEN.route_name) return 'CUISINE';
  return routeName === HOME_SCREEN.route_name ? routeName : undefined;
}

export function ListTags({ route }: { readonly route: ListRoute }) {
  // A route without address parameters gives undefined for all three.
  const { postcode, selectedCuisines, town } = useAddressParams(route) ?? {};
  const isUK = isUKTakeaway(useAppSelector(selectCountryId));
  // A postcode matters just in the UK: elsewhere a list of a place stays 'LOCATION_AREA' even with
  // one.
  return (
    <MetaTagsWeb
      page={getPageName(route.name, useIsWide(), isUK && Boolean(postcode))}
      postcode={postcode}
      cuisineName={selectedCuisines || null}
      cuisineLocation={town}
      location={town}
    />
  );
}

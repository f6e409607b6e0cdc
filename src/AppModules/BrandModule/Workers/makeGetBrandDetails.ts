/*
 * Loads one brand's details into the store while a fetching flag is up. Details and takeaways are
 * written as a pair, and on the brand page the takeaways also go out as a schema. A reply without
 * data and a thrown failure both end with an empty brand.
 */
import { getSchemaAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  type getBrandDetailsAction,
  setBrandDetailsAction,
  setBrandDetailsFectingAction,
  setBrandsTakeawaysAction,
} from '../BrandActions';
import type { BrandDetails } from '../BrandModels';
import { BrandHomeNetwork } from '../BrandNetwork';

const PAGE = SCREEN_OPTIONS.BRAND_HOME_PAGE.route_name;

/**
 * Details without stores give null takeaways, so the last brand's list can't stay beside the new
 * details.
 */
function* showBrand(details: BrandDetails | null) {
  yield* put(setBrandDetailsAction(details));
  yield* put(setBrandsTakeawaysAction(details?.stores ?? null));
}

export function* makeGetBrandDetails({ brandName }: ReturnType<typeof getBrandDetailsAction>) {
  yield* put(setBrandDetailsFectingAction(true));
  try {
    const request = { brandName };
    const details = (yield* askForAnyone(BrandHomeNetwork.makeGetBrandDetailsCall, request))?.data;
    // The message doesn't end the work: the next step still empties the brand.
    if (!details) showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
    yield* showBrand(details ?? null);
    // Search engines are told of the takeaways only while their page is in front.
    if (details?.stores?.length && getCurrentPageFromNavigation() === PAGE)
      yield* put(getSchemaAction(PAGE, details.stores));
  } catch (failure) {
    reportUnexpected(failure);
    yield* showBrand(null);
  }
  // Placed after the catch, so the flag drops after a failure too.
  yield* put(setBrandDetailsFectingAction(false));
}

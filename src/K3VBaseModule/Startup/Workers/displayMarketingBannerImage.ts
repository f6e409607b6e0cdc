/*
 * Decides at startup whether the marketing banner is shown, fetching its picture beforehand.
 */
import { call, put } from 'typed-redux-saga';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { getMarketingBannerURL } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { prefetchPicture } from '#/platform/picture';
import { showMarketingBannerAction } from '../StartupActions';

/** The banner only shows once its picture is on the device. */
export default function* displayMarketingBannerImage(location: CountryRecord) {
  const address = getMarketingBannerURL(location);
  const isWanted = isValidString(address);
  // If the picture can't be fetched, no action goes out and the flag stays as it was; a country
  // without an address sends false.
  if (isWanted && !(yield* call(prefetchPicture, address))) return;
  yield* put(showMarketingBannerAction(isWanted));
}

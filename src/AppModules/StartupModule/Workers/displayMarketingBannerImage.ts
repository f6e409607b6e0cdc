/*
 * Decides whether a country's marketing banner shows. With a valid address it prefetches the
 * picture and then dispatches true, without one it dispatches false at once.
 */
import { call } from 'typed-redux-saga';
import { showMarketingBannerAction } from '#/K3VBaseModule/AppState/StartupActions';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { getMarketingBannerURL } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { put } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { prefetchPicture } from '#/platform/ui/picture';

/** The banner only shows once its picture is on the device. */
export function* displayMarketingBannerImage(location: CountryRecord) {
  const address = getMarketingBannerURL(location);
  const isWanted = isValidString(address);
  // If the prefetch doesn't succeed, no action goes out and the banner's state stays as it was.
  if (isWanted && !(yield* call(prefetchPicture, address))) return;
  yield* put(showMarketingBannerAction(isWanted));
}

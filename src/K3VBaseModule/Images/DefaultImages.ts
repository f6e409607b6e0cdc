import { FRANCHISE_APP_NAMES } from '#/K3VBaseModule/Constants/Constants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { isPetalvex, isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  FRANCHISE_IMAGES,
  INITIAL_LOCATION_IMAGES,
  NO_STORE_IMAGES,
  YUMVIA_IMAGES,
} from './OrderManagementImages';

/**
 * In an app the build's flavour decides and the name is ignored.
 */
function imagesOf(appName: string | Missing) {
  const isMarketplace = isWeb() ? isSameString(appName, FRANCHISE_APP_NAMES.YUMVIA) : isYumviaApp();
  return isMarketplace ? YUMVIA_IMAGES : FRANCHISE_IMAGES;
}

/** The app's name counts on the web only. */
export const getDefaultTALogoSmall = (appName?: string | null) =>
  imagesOf(appName).NO_TAKEAWAY_IMAGE;

export const getDefaultBannerImage = (appName?: string | null) => imagesOf(appName).DEFAULT_BANNER;

/** Stands in for a menu's banner until the takeaway's own has loaded. */
export const appDefaultImage = (appName?: string | null) => getDefaultBannerImage(appName);

/**
 * Petalvex is asked first, so its flower picture wins even if isFranchiseApp is true as well.
 */
export function getInitialLocationImage() {
  if (isPetalvex()) return INITIAL_LOCATION_IMAGES.LOCATION_BG_FLOWER_IMAGE;
  return isFranchiseApp()
    ? INITIAL_LOCATION_IMAGES.LOCATION_BG_FRANCHISE_IMAGE
    : INITIAL_LOCATION_IMAGES.LOCATION_BG_FOOD_IMAGE;
}

/**
 * Franchise apps have no picture of their own here and get the food one.
 */
export const getNoStoreImages = () =>
  isPetalvex() ? NO_STORE_IMAGES.NO_STORE_FLOWER_IMAGE : NO_STORE_IMAGES.NO_STORE_FOOD_IMAGE;

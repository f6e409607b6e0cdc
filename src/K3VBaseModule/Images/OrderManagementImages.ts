import defaultBanner from '#/FranchiseApp/Images/default_banner_image.png';
import franchiseFood from '#/FranchiseApp/Images/location_bg_food.jpg';
import noImage from '#/FranchiseApp/Images/no_image.png';
import locationFlower from '#/YumviaApp/Images/location_bg_flower.jpg';
import locationFood from '#/YumviaApp/Images/location_bg_food.jpg';
import noStoreFlower from '#/YumviaApp/Images/no_store_flower.png';
import noStoreFood from '#/YumviaApp/Images/no_store_food.png';
import yumviaBanner from '#/YumviaApp/Images/YV_default_banner.png';
import defaultLogo from './DefaultTakeawayLogo.png';

/** Stand in for pictures that a takeaway doesn't have. */
export const YUMVIA_IMAGES = { NO_TAKEAWAY_IMAGE: defaultLogo, DEFAULT_BANNER: yumviaBanner };
/**
 * Has the same two keys as YUMVIA_IMAGES, so code can swap one set for the other without changing
 * how it reads them.
 */
export const FRANCHISE_IMAGES = { NO_TAKEAWAY_IMAGE: noImage, DEFAULT_BANNER: defaultBanner };

/**
 * One background each for flowers, food and the franchise; the franchise picture comes from the
 * other app's folder.
 */
export const INITIAL_LOCATION_IMAGES = {
  LOCATION_BG_FLOWER_IMAGE: locationFlower,
  LOCATION_BG_FOOD_IMAGE: locationFood,
  LOCATION_BG_FRANCHISE_IMAGE: franchiseFood,
};

export const NO_STORE_IMAGES = {
  NO_STORE_FLOWER_IMAGE: noStoreFlower,
  NO_STORE_FOOD_IMAGE: noStoreFood,
};

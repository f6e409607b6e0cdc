import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import type { GalleryEntry, HygieneRating } from './TakeawayDetailsModels';

export const TAKEAWAY_DETAILS_TYPE = {
  IMAGE_GALLERY: 'image_gallery',
  IMAGE_GALLERY_SUCCESS: 'image_gallery_success',
  IMAGE_GALLERY_FAILED: 'image_gallery_failed',
  HYGIENE_RATING: 'HYGIENE_RATING',
  HYGIENE_RATING_SUCCESS: 'HYGIENE_RATING_SUCCESS',
  GET_STORE_CONFIG: 'GET_STORE_SETTINGS',
  UPDATE_PREV_STORE_CONFIG: 'UPDATE_PREV_STORE_CONFIG',
  FETCH_TAKEAWAY_DETAILS: 'FETCH_TAKEAWAY_DETAILS',
  HOME_OFFER_BANNER: 'home_offer_banner',
  HOME_OFFER_BANNER_SUCCESS: 'home_offer_banner_success',
} as const;

/** What a route tells of its takeaway; ids from an address are texts. */
export interface RouteTakeaway {
  readonly storeId?: LooseNumber | Missing;
  readonly storeID?: LooseNumber | Missing;
  readonly town?: Text;
  readonly slug_name?: Text;
  readonly storeConfig?: StoreConfiguration | Missing;
}

/** The route of the screen that asks; `path` is there when a link or a web address opened it. */
export interface TakeawayRoute {
  readonly name: string;
  readonly params?: RouteTakeaway;
  readonly path?: string;
}

export const getTakeawayImageListAction = (storeId: LooseNumber) => ({
  type: TAKEAWAY_DETAILS_TYPE.IMAGE_GALLERY,
  storeId,
});

export const getHygieneRatingAction = (storeId: LooseNumber) => ({
  type: TAKEAWAY_DETAILS_TYPE.HYGIENE_RATING,
  storeId,
});

export const getStoreConfigAction = () => ({ type: TAKEAWAY_DETAILS_TYPE.GET_STORE_CONFIG });

export const updatePrevStoreConfig = () => ({
  type: TAKEAWAY_DETAILS_TYPE.UPDATE_PREV_STORE_CONFIG,
});

export const fetchTakeawayDetails = (route: TakeawayRoute, buildLink?: unknown) => ({
  type: TAKEAWAY_DETAILS_TYPE.FETCH_TAKEAWAY_DETAILS,
  route,
  buildLink,
});

/** The same type, so that the running search ends; the new one stops at once. */
export const cancelFetchTakeawayDetails = () => ({
  type: TAKEAWAY_DETAILS_TYPE.FETCH_TAKEAWAY_DETAILS,
  cancel: true,
});

export const getHomeOfferBannerDetails = () => ({ type: TAKEAWAY_DETAILS_TYPE.HOME_OFFER_BANNER });

export const imageGallerySuccessAction = (images?: readonly GalleryEntry[] | null) => ({
  type: TAKEAWAY_DETAILS_TYPE.IMAGE_GALLERY_SUCCESS,
  images,
});

/** The photos that are held stay. */
export const imageGalleryFailedAction = () => ({
  type: TAKEAWAY_DETAILS_TYPE.IMAGE_GALLERY_FAILED,
});

export const hygieneRatingSuccessAction = (rating: HygieneRating) => ({
  type: TAKEAWAY_DETAILS_TYPE.HYGIENE_RATING_SUCCESS,
  rating,
});

export const homeOfferBannerSuccessAction = (payload: readonly string[]) => ({
  type: TAKEAWAY_DETAILS_TYPE.HOME_OFFER_BANNER_SUCCESS,
  payload,
});

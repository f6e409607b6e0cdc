import type { AppAction } from '#/App/allActions';
import { isValidURL } from '#/K3VBaseModule/Utils/Guards';
import { TAKEAWAY_DETAILS_TYPE } from './TakeawayDetailsActions';
import type { TakeawayDetailsState } from './TakeawayDetailsModels';

const initialState: TakeawayDetailsState = {
  images: [],
  imagesLoad: 'done',
  rating: {},
  offerBannerResponse: [],
};

export function takeawayDetailsReducer(
  state = initialState,
  action: AppAction,
): TakeawayDetailsState {
  switch (action.type) {
    case TAKEAWAY_DETAILS_TYPE.IMAGE_GALLERY:
      return { ...state, imagesLoad: 'loading' };
    case TAKEAWAY_DETAILS_TYPE.IMAGE_GALLERY_SUCCESS: {
      const { images } = action;
      return {
        ...state,
        imagesLoad: 'done',
        images: images?.filter(({ image }) => isValidURL(image)) ?? state.images,
      };
    }
    case TAKEAWAY_DETAILS_TYPE.IMAGE_GALLERY_FAILED:
      return { ...state, imagesLoad: 'failed' };
    case TAKEAWAY_DETAILS_TYPE.HYGIENE_RATING_SUCCESS:
      return { ...state, rating: action.rating };
    case TAKEAWAY_DETAILS_TYPE.HOME_OFFER_BANNER_SUCCESS:
      return { ...state, offerBannerResponse: action.payload };
    default:
      return state;
  }
}

export { fetchTakeawayDetails } from './Workers/fetchTakeawayDetails';
export { makeStoreConfigCall } from './Workers/makeStoreConfigCall';
export {
  makeGetCurrentOffersCall,
  makeGetGalleryImageListCall,
  makeGetHygieneRatingCall,
} from './Workers/takeawayInformation';
export { updatePrevStoreConfig } from './Workers/updatePrevStoreConfig';

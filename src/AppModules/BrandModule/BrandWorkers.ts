export { getBrandedTakeawayList } from './Workers/getBrandedTakeawayList';
export { makeGetBrandDetails } from './Workers/makeGetBrandDetails';

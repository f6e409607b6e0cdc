export { refreshAddressBook } from './Workers/addLocalAddressToUser';
export { checkDeliveryAddressAvailability } from './Workers/checkDeliveryAddressAvailability';
export { getAddressResponseFormPlaceId } from './Workers/getAddressResponseFormPlaceId';
export { getSearchAddressByPlaceId } from './Workers/getSearchAddressByPlaceId';
export { getUserAddressFromBackground } from './Workers/getUserAddressFromBackground';
export { makeDeleteAddressCall } from './Workers/makeDeleteAddressCall';
export { makeDeliveryInstructionUpdate } from './Workers/makeDeliveryInstructionUpdate';
export { makeDeliveryLookupCall } from './Workers/makeDeliveryLookupCall';
export { makeGetAddressFromLocationCall } from './Workers/makeGetAddressFromLocationCall';
export { makePostAddAddressCall } from './Workers/makePostAddAddressCall';
export { makeUpdateAddressCall } from './Workers/makeUpdateAddressCall';
export {
  getAutoCompletePlaces,
  getNearbyAddressLocations,
  makeSearchAutoCompletePostcodeCall,
} from './Workers/placeSuggestions';
export {
  fetchDeliveryAddressByPostcode,
  makePostcodeLookupCall,
} from './Workers/postcodeLookups';

export { changeCountry } from './Workers/changeCountry';
export { chooseCountryScreen } from './Workers/chooseCountryScreen';
export { getStoreAndSyncLatestMenu } from './Workers/getStoreAndSyncLatestMenu';
export { getUserLocation } from './Workers/getUserLocation';
export { makePostUnsubscribe } from './Workers/makePostUnsubscribe';
export { orderStatusEventOccured } from './Workers/orderStatusEventOccured';
export { updateStoreConfigResponse } from './Workers/updateStoreConfigResponse';

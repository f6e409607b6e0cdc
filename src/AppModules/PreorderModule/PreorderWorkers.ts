export { constructPreOrderData } from './Workers/constructPreOrderData';
export { getPreOrderVolume } from './Workers/getPreOrderVolume';
export { getPreorderSlotFromAPI } from './Workers/getPreorderSlotFromAPI';
export { updateUserSelectedPreorderSlotSaga } from './Workers/updateUserSelectedPreorderSlotSaga';
export { validateSlotAndResetIfExpired } from './Workers/validateSlotAndResetIfExpired';

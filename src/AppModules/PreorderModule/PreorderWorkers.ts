export { constructPreOrderData } from './Workers/constructPreOrderData';
export { getPreorderSlotFromAPI } from './Workers/getPreorderSlotFromAPI';
export { updateUserSelectedPreorderSlotSaga } from './Workers/updateUserSelectedPreorderSlotSaga';
export { validateSlotAndResetIfExpired } from './Workers/validateSlotAndResetIfExpired';

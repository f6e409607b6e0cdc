export { getEventOrderInfo } from './Workers/getEventOrderInfo';
export { leaveEvent } from './Workers/leaveEvent';
export { setEventDetails } from './Workers/setEventDetails';
export { setEventOrderSlotDetail } from './Workers/setEventOrderSlotDetail';

export { acceptPartialOrder } from './Workers/ReOrder/acceptPartialOrder';
export { handleLegalItems } from './Workers/ReOrder/handleLegalItems';
export { initiateReOrder } from './Workers/ReOrder/initiateReOrder';
export { prePareForReOrder } from './Workers/ReOrder/makeReOrderCall';
export { reOrderBasketNavigation } from './Workers/ReOrder/reOrderBasketNavigation';
export { showOwnMenu } from './Workers/ReOrder/showOwnMenu';

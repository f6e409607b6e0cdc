export { makeAddCardCall } from './Workers/makeAddCardCall';
export { makeDeleteAllSavedCardsCall } from './Workers/makeDeleteAllSavedCardsCall';

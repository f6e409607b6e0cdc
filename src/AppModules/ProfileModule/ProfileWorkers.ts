export { makeGetCardDetailsCall } from './Workers/makeGetCardDetailsCall';

export { handle404Saga } from './Workers/handle404Saga';
export { handlePBLLink } from './Workers/handlePBLLink';
export { makeShortUrlCall } from './Workers/makeShortUrlCall';

export { inflateInTurns as inflateText } from './inflateInTurns';

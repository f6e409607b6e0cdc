export { refreshRecommendation } from './Workers/refreshRecommendation';

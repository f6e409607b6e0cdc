export { dashboardSync } from './Workers/dashboardSync';
export { hideRating } from './Workers/hideRating';
export { makeGetOurRecommendations } from './Workers/makeGetOurRecommendations';
export { refreshRecommendation } from './Workers/refreshRecommendation';

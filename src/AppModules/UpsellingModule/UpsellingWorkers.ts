export { fetchUpsellableCategoriesForMenu, updateCartLoopup } from './Workers/lookups';
export { resetUpsell } from './Workers/suggestions';

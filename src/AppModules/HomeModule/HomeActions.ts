/*
 * Names the home's actions and builds them. Some are requests, which the saga picks up and the
 * reducer passes over; others carry results, which the reducer stores. For the recommendations a
 * request is followed by the full list and then by the filtered one, and that last step ends the
 * loading.
 */
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { CurrentOffer, RecommendedItem } from './HomeModels';

/**
 * The values must differ from one another, since saga and reducer tell actions apart by them
 * alone. With as const each keeps its literal type, which lets the reducer know the payload in
 * each case.
 */
export const HOME_TYPE = {
  GET_CURRENT_ORDER_SUCCESS: 'get_current_order_success',
  GET_OUR_RECOMMENDATIONS_SUCCESS: 'get_our_recommendations_success',
  FILTER_OUR_RECOMMENDATIONS: 'filter_our_recommendations',
  DASHBOARD_SYNC: 'dashboard_sync',
  NO_RECOMMENDATIONS: 'no_recommendations',
  ZEN_DESK_MESSAGE_COUNT: 'zen_desk_message_count',
  CLOSE_RATING_STATUS: 'home_rating_status',
  CLOSE_RATING_STATUS_SUCCESS: 'home_rating_status_success',
  GET_CURRENT_OFFERS: 'get_current_offers',
  CURRENT_OFFERS_SUCCESS: 'current_offers_success',
  GET_MENU_RECOMMENDATION: 'get_menu_recommendation',
  GET_FILTER_MENU_RECOMMENDATION: 'get_filter_menu_recommendation',
  RESET_MENU_RECOMMENDATIONS: 'reset_menu_recommendations',
  GET_MENU_RECOMMENDATION_STATUS: 'get_menu_recommendation_status',
} as const;

/**
 * The type allows the id to be missing or null, as when no takeaway is known yet.
 */
export const dashboardSync = (storeID?: LooseNumber | null) => ({
  type: HOME_TYPE.DASHBOARD_SYNC,
  storeID,
});

export const zenDeskMessageCountAction = (payload: number) => ({
  type: HOME_TYPE.ZEN_DESK_MESSAGE_COUNT,
  payload,
});

/**
 * Only asks for the prompt to be dismissed; the order is remembered when
 * closeRatingStatusSuccessAction arrives.
 */
export const hideRatingAction = (payload: LooseNumber) => ({
  type: HOME_TYPE.CLOSE_RATING_STATUS,
  payload,
});

/**
 * Has the same effect in the reducer as clearRecommendation: both lists become null and the
 * loading ends.
 */
export const resetRecommendationAction = () => ({
  type: HOME_TYPE.NO_RECOMMENDATIONS,
  payload: null,
});

/**
 * A request despite its type's name: the list goes to a worker, and the reducer changes nothing on
 * it.
 */
export const refreshRecommendation = (ourRecommendations: readonly RecommendedItem[] | null) => ({
  type: HOME_TYPE.GET_FILTER_MENU_RECOMMENDATION,
  ourRecommendations,
});

export const clearRecommendation = () => ({ type: HOME_TYPE.RESET_MENU_RECOMMENDATIONS });

export const getMenuRecommendationAction = (isFromBasketCreation = false) => ({
  type: HOME_TYPE.GET_MENU_RECOMMENDATION,
  isFromBasketCreation,
});

/**
 * Sets the loading flag directly, both ways, and leaves the lists alone.
 */
export const getMenuRecommendationStatusAction = (payload: boolean) => ({
  type: HOME_TYPE.GET_MENU_RECOMMENDATION_STATUS,
  payload,
});

export const getCurrentOrderSuccessAction = (payload: OrderRecord | null) => ({
  type: HOME_TYPE.GET_CURRENT_ORDER_SUCCESS,
  payload,
});

/**
 * Stores the list as it came and does not end the loading.
 */
export const getOurRecommendationsSuccessAction = (payload: readonly RecommendedItem[] | null) => ({
  type: HOME_TYPE.GET_OUR_RECOMMENDATIONS_SUCCESS,
  payload,
});

/**
 * Stores the filtered list and ends the loading in the same step, also when the payload is null.
 */
export const filterOurRecommendationsAction = (payload: readonly RecommendedItem[] | null) => ({
  type: HOME_TYPE.FILTER_OUR_RECOMMENDATIONS,
  payload,
});

export const closeRatingStatusSuccessAction = (payload: LooseNumber) => ({
  type: HOME_TYPE.CLOSE_RATING_STATUS_SUCCESS,
  payload,
});

export const currentOffersSuccessAction = (payload: readonly CurrentOffer[]) => ({
  type: HOME_TYPE.CURRENT_OFFERS_SUCCESS,
  payload,
});

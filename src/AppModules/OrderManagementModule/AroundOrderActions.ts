import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { ORDER_MANAGEMENT_TYPE } from './OrderManagementActions';

// Weather, the score game and takeaways to recommend

export const fetchWeatherDetailsAction = ({
  latitude,
  longitude,
  postcode = null,
}: {
  readonly latitude: LooseNumber;
  readonly longitude: LooseNumber;
  readonly postcode?: string | null;
}) => ({ type: ORDER_MANAGEMENT_TYPE.FETCH_WEATHER_DETAILS, latitude, longitude, postcode });

export const resetWeatherDetailsAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.RESET_WEATHER_DETAILS,
});

export const fetchMatchDetailsAction = () => ({ type: ORDER_MANAGEMENT_TYPE.FETCH_MATCH_DETAILS });

export const fetchMatchPredictionsAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.FETCH_MATCH_PREDICTIONS,
});

export const updateMatchScoreAction = (
  data: ServerRecord,
  eventTrackingData: ServerRecord = {},
) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_MATCH_SCORE,
  data,
  eventTrackingData,
});

/** The orders that the game was offered for. */
export const updateGameModalShown = (payload: readonly LooseNumber[]) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_GAME_MODAL_SHOWN,
  payload,
});

export const resetMatchScoreUpdateStatus = () => ({
  type: ORDER_MANAGEMENT_TYPE.RESET_UPDATE_MATCH_SCORE_STATUS,
});

export const makeOrderHistoryStoreRecomendationAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.MAKE_ORDER_HISTORY_STORE_RECOMMENDATION,
});

import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { FilterTakeawayNetwork } from '#/YumviaApp/TakeawayListModule/TakeawayListNetwork';

export default function* fetchBestMatch() {
  try {
    const config = yield* select(getConfiguration);
    const bestMatchResponse = yield* apiCall(FilterTakeawayNetwork.makeS3BestMatchWeightageCall, {
      config,
    });
    if (isValidObject(bestMatchResponse))
      yield* put({ type: TYPES_CONFIG.UPDATE_BEST_MATCH_RESPONSE, bestMatchResponse });
  } catch {
    // The weights of the last start stay.
  }
}

/*
 * Fetches the best match weights with the current configuration and puts them into the store,
 * where a failure changes nothing and doesn't reach the caller.
 */
import { put, select } from 'typed-redux-saga';
import { FilterTakeawayNetwork } from '#/AppModules/TakeawayListModule/TakeawayListNetwork';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';

export default function* fetchBestMatch() {
  try {
    const config = yield* select(getConfiguration);
    const answer = yield* apiCall(FilterTakeawayNetwork.makeS3BestMatchWeightageCall, { config });
    const bestMatchResponse = usableRecord(answer);
    // An answer without a usable record is treated like a failure: no action, so the held weights
    // aren't overwritten.
    if (bestMatchResponse)
      yield* put({ type: TYPES_CONFIG.UPDATE_BEST_MATCH_RESPONSE, bestMatchResponse });
  } catch {
    // The weights of the last start stay.
  }
}

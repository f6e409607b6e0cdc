import type { BestMatchWeightage } from '#/K3VBaseModule/AppState/AppModels';
import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import { getBaseURLWithoutSlash } from '#/K3VBaseModule/Config/Configuration';
import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { TrackingAnswer } from './TakeawayListModels';

export const FilterTakeawayNetwork = {
  /** How much each quality of a takeaway counts when the list is sorted by best match. */
  makeS3BestMatchWeightageCall: ({
    config,
  }: {
    readonly config: EnvConfigRecord;
  }): ApiRequest<BestMatchWeightage> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl(
      `${getBaseURLWithoutSlash(config)}/lang/yumvia/best_match_weightage_united_kingdom.json`,
      { ...OPEN_TOKEN, ...APP },
    ),
    isAccessTokenRequired: false,
    excludeStoreId: true,
  }),

  /** Counts how a visitor came to a takeaway. */
  makeLiveTrackingCall: (body: ServerRecord): ApiRequest<TrackingAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/list_takeaway_tracking', { ...OPEN_TOKEN, ...APP }),
    data: { ...body },
  }),
};

import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import { getBaseURLWithoutSlash } from '#/K3VBaseModule/Config/Configuration';
import {
  BASE_API_CONFIG,
  BASE_PRODUCT_CONFIG,
  NETWORK_METHOD,
} from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

interface TrackingAnswer extends ServerRecord {
  readonly outcome?: string;
  readonly id?: LooseNumber;
}

const { applicationName } = BASE_API_CONFIG;
const { OPEN_API_TOKEN } = BASE_PRODUCT_CONFIG;

export const FilterTakeawayNetwork = {
  /** How much each quality of a takeaway counts when the list is sorted by best match. */
  makeS3BestMatchWeightageCall: ({
    config,
  }: {
    readonly config: EnvConfigRecord;
  }): ApiRequest<ServerRecord> => ({
    method: NETWORK_METHOD.GET,
    url: `${getBaseURLWithoutSlash(config)}/lang/yumvia/best_match_weightage_united_kingdom.json?api_token=${OPEN_API_TOKEN}&app_name=${applicationName}`,
    isAccessTokenRequired: false,
    excludeStoreId: true,
  }),

  /** Counts how a visitor came to a takeaway. */
  makeLiveTrackingCall: (body: ServerRecord): ApiRequest<TrackingAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: `/list_takeaway_tracking?api_token=${OPEN_API_TOKEN}&app_name=${applicationName}`,
    data: { ...body },
  }),
};

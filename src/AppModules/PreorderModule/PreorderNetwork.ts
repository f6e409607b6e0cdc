/*
 * Describes the two requests of the pre-order flow: a GET for a takeaway's slot file and a POST
 * for the order volume of a day. Nothing is sent here; each method returns an ApiRequest for the
 * caller to run. The slot file's address is put together from a folder that depends on the
 * environment and a hash of the takeaway's id or host.
 */
import { getMd5Hash } from '#/K3VBaseModule/Config/AppConfig';
import { getEnvType } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { ENV_TYPE, S3_ENV_PATH, S3_PUBLIC_URL } from '#/K3VBaseModule/Config/Environments';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  getLowerEnvironment,
  getWebHost,
  isLowerEnvironment,
  isWeb,
} from '#/K3VBaseModule/Utils/Platform';
import { NAME_ONLY, withQuery } from '#/platform/network/query';
import type { SlotFileSource } from './PreorderActions';
import type { PreorderData } from './PreorderModels';
import type { OrderVolume } from './Utils/orderVolume';

/**
 * Sent unchanged as the body. The day comes first here, unlike the "YYYY-MM-DD" of the module's
 * slots, so 2026-01-05 has to be passed as "05-01-2026".
 */
interface VolumeRequest {
  readonly service_type: 'collection' | 'to';
  /** "DD-MM-YYYY" */
  readonly pre_order_time: string;
  readonly store_id: LooseNumber | Missing;
}

/** Where the environment's slot files lie: on a site the page's host decides. */
function slotFolder(configType: SlotFileSource['configType']): string {
  // Without a configuration the environment counts as live.
  const type = configType ? getEnvType(configType) : ENV_TYPE.LIVE;
  // In a browser the page's host decides and `type` has no say; elsewhere the environment's own
  // name stands in for the host.
  const host = isWeb() ? getWebHost() : type.toLowerCase();
  if (!isLowerEnvironment(host)) return `${S3_PUBLIC_URL.LIVE}/lookup/slots/${S3_ENV_PATH.LIVE}`;
  const folder = isWeb() ? getLowerEnvironment(host) : S3_ENV_PATH[type];
  // A lower environment without a folder of its own reads the SIT files.
  return `${S3_PUBLIC_URL.SIT}/lookup/slots/${folder ?? S3_ENV_PATH.SIT}`;
}

export const PreorderNetwork = {
  /** The file is named after the takeaway's id, else after its host. */
  getPreOrderDates: ({ storeId, host, configType }: SlotFileSource): ApiRequest<PreorderData> => {
    // `||` rather than `??` lets an id of 0 or an empty one fall back to the host. String() makes
    // a numeric id and the same id as text hash alike: 7 and "7" lead to one file.
    const name = String(storeId || host);
    const address = `${slotFolder(configType)}/${getMd5Hash(name)}.json`;
    return {
      method: NETWORK_METHOD.GET,
      // The time in the address keeps caches from answering.
      url: withQuery(address, { [Date.now()]: NAME_ONLY }),
      isAuthRequired: false,
      isAccessTokenRequired: false,
    };
  },

  /** How many orders are due on a day. */
  getPreOrderVolume: (body: VolumeRequest): ApiRequest<{ readonly data?: OrderVolume }> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/lookup/preorder_volume', APP),
    data: body,
  }),
};

/*
 * Builds the request that posts feedback, which needs no signed-in user. A browser gets a full
 * address made from the web host, other platforms just the path.
 */
import { WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';

const PATH = '/code-merge/feedback';

export const AppFeedbackNetwork = {
  postFeedback: (record: Readonly<Record<string, string>>): ApiRequest => ({
    method: NETWORK_METHOD.POST,
    url: isWeb()
      ? `${WEB_CONSTANTS.PROTOCOL}${getWebHost()}${WEB_CONSTANTS.VANTOR_SLASH_API}${PATH}`
      : PATH,
    data: { ...record },
    isAuthRequired: false,
  }),
};

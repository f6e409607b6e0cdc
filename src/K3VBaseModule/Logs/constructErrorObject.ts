import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import {
  headersWithoutSecrets,
  urlWithoutSecrets,
  withoutSecrets,
} from '#/K3VBaseModule/Network/redact';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import { valueAt } from '#/K3VBaseModule/Utils/records';

export interface FailedRequest {
  readonly customerId?: unknown;
  readonly [field: string]: unknown;
}

/** Describes a failed request for the log, without anything that could open an account. */
export function constructErrorObject({
  error,
  networkConfig: { url, method, data, config },
  profile,
  store_id,
}: {
  readonly error: unknown;
  readonly networkConfig: ApiRequest;
  readonly profile?: UserProfile | null;
  readonly store_id?: unknown;
}): FailedRequest {
  return {
    message: valueAt(error, ['message']),
    ...(isApiError(error) && { type: error.type, status_code: error.status }),
    ...(isValidString(store_id) ? { store_id } : {}),
    url: urlWithoutSecrets(url),
    method,
    body: withoutSecrets(data),
    ...(isValidString(config?.data) ? { data: withoutSecrets(config.data) } : {}),
    ...(config?.headers ? { requestHeader: headersWithoutSecrets(config.headers) } : {}),
    phone: profile?.phone,
    customerId: profile?.id,
    name: profile ? getUserName(profile) : undefined,
  };
}

import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { ByToken } from '../OrderManagementNetwork';

interface AboutOrder {
  readonly data?: { readonly id?: LooseNumber } | null;
}

/**
 * Asks for what a key opens without an account. A guest's own is for the one order that he has placed
 * with it, however the answer names that.
 */
export function* askWithKey<Answer extends AboutOrder>(
  build: (request: ByToken) => ApiRequest<Answer>,
  token: string,
) {
  const envConfig = yield* select(selectEnvConfig);
  const answer = usableRecord(yield* apiCall(build, { token, envConfig }));
  const orders = yield* select((state) => state.authState.guestOrders);
  const own = orders.find((order) => order.token === token);
  if (!own || !answer?.data || isSameId(answer.data.id, own.orderId)) return answer;
  return { ...answer, data: { ...answer.data, id: own.orderId } };
}

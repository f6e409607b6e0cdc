import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

/** What the service has refused, until its takeaway has been looked at anew. */
let refusedId: LooseNumber | null = null;

export function setRefusedOrder(id: LooseNumber | null) {
  refusedId = id;
}

export const isRefusedOrder = (id: LooseNumber | Missing): boolean => isSameId(refusedId, id);

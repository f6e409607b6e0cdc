import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { EventConfirmation } from '../EventOrderModels';
import { EventOrderNetwork } from '../EventOrderNetwork';

/** Tells the service which event an order belongs to. The order stays placed, whatever comes of it. */
export function* confirmEventOrder(confirmation: EventConfirmation) {
  try {
    yield* apiCall(EventOrderNetwork.confirmEventOrder, confirmation);
  } catch (failure) {
    reportUnexpected(failure);
  }
}

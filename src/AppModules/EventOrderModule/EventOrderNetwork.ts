/*
 * Describes the two requests of an event order, one that reads the events and one that ties a
 * placed order to its event. Calling a member only builds the object and sends nothing.
 */
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { EventConfirmation, EventRecord } from './EventOrderModels';

interface EventListAnswer {
  /**
   * May be absent or null, so a reader needs a fallback before treating it as a list.
   */
  readonly eventData?: readonly EventRecord[] | null;
}

export const EventOrderNetwork = {
  getEventOrderInfo: ({
    store,
    time_zone,
  }: {
    readonly store?: LooseNumber;
    readonly time_zone: string;
  }): ApiRequest<EventListAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: '/v2/consumer/preorderevent',
    config: { headers: { store, time_zone } },
  }),

  confirmEventOrder: (confirmation: EventConfirmation): ApiRequest => ({
    method: NETWORK_METHOD.POST,
    url: '/consumer/event/order/confirmation',
    data: { ...confirmation },
    // The order is placed, so the app may have left its event by now.
    config: { headers: { event_ordering: true } },
  }),
};

import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';

export const SavedCardsNetwork = {
  makeDeleteAllSavedCardsCall: (): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.DELETE,
    url: apiUrl('/consumer/card', APP),
    isAuthRequired: true,
  }),

  /** The provider's page for a new card, which leads to `redirectUrl` once the card is stored. */
  makeAddCardLinkCall: (redirectUrl: string): ApiRequest<{ readonly url?: string }> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('consumer/card/tokenization', { redirectUrl, ...APP }),
    isAuthRequired: true,
  }),
};

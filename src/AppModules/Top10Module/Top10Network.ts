/*
 * Describes the GET for the top picks without sending it. The search's address part is joined on
 * unchanged, so it must already be fit to follow the path; no sign-in is asked for.
 */
import { apiUrl, appNamed } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { TopPicksAnswer } from './Top10Models';

export const Top10Network = {
  /** `searchUrl` is that of the takeaway search. */
  makeGetTopPicksCall: ({
    searchUrl,
  }: {
    readonly searchUrl: string;
  }): ApiRequest<TopPicksAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/franchise/top/picks/list', appNamed('FRANCHISE')) + searchUrl,
    isAuthRequired: false,
  }),
};

/*
 * Describes the GET for the customer's total savings without sending it. It takes no arguments,
 * requires sign-in and asks for the store's id to be left out.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { TotalSavingsAnswer } from './TotalSavingsReducer';

export const TotalSavingNetwork = {
  makeGetTotalSavingCall: (): ApiRequest<TotalSavingsAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/orders/total_savings', APP),
    isAuthRequired: true,
    excludeStoreId: true,
  }),
};

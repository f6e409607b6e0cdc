import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';

export const isLoadingState = (state: unknown): boolean => state === UI_STATE_TYPES.LOADING;
export const isFailedState = (state: unknown): boolean => state === UI_STATE_TYPES.FAILURE;

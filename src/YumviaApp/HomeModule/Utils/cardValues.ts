/*
 * Turns loose server values into strings for display.
 */
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';

/**
 * 4 becomes "4.0", an invalid rating "0.0".
 */
export const getModifiedRating = (rating: unknown): string =>
  (isValidNumber(rating) ? Number(rating) : 0).toFixed(1);

export const getModifiedImageURL = (url: Text): string => url ?? '';

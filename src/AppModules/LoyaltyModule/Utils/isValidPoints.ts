/*
 * Decides whether a price row carries points: its value as an integer must be above zero.
 */
import type { PriceRow } from '#/AppModules/BasketModule/BasketModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';

export const isValidPoints = (points: PriceRow | Missing): boolean =>
  safeIntValue(points?.value) > 0;

import type { Missing } from '#/K3VBaseModule/Network/ServerModels';

export const hasGroceries = (isEnabled: unknown, stores: readonly unknown[] | Missing): boolean =>
  Boolean(isEnabled && stores?.length);

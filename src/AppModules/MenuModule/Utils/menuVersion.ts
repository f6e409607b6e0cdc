import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';

/** Another one with each change of a takeaway's dishes and prices. */
export const menuVersionOf = ({ id, syncMenu }: Pick<StoreConfiguration, 'id' | 'syncMenu'>) =>
  `${id}_${syncMenu ?? ''}`;

import type { RootState } from '#/App/rootReducer';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';

/** Differs after each change of a takeaway's dishes or prices. */
export const menuVersionOf = ({ id, syncMenu }: Pick<StoreConfiguration, 'id' | 'syncMenu'>) =>
  `${id}_${syncMenu ?? ''}`;

/** No menu is held, or another one than the takeaway has now. */
export const selectIsMenuDue = ({ menuState }: RootState, store: StoreConfiguration): boolean =>
  !menuState.menuResponse || menuState.lastSyncMenuVersion !== menuVersionOf(store);

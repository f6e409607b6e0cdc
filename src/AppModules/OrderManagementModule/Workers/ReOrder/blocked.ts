/*
 * Tells whether a takeaway is blocked and what to say about it. Both selectors read the same
 * stored record, so the two answers fit together, and both take the takeaway's id as an argument
 * that select passes on.
 */
import type { RootState } from '#/App/rootReducer';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import {
  isTakeawayBlocked,
  takeawayBlockedMessage,
} from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';

type StoreId = LooseNumber | Missing;

const associatedIn = (state: RootState) =>
  state.takeawayListReducer.associateTakeawayResponseObject;

export const selectIsBlocked = (state: RootState, storeID: StoreId): boolean =>
  isTakeawayBlocked(storeID, associatedIn(state));

export const selectBlockedMessage = (state: RootState, storeID: StoreId): string =>
  takeawayBlockedMessage(storeID, associatedIn(state), selectLanguageKey(state));

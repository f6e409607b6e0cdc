import type { RootState } from '#/App/rootReducer';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';

/** What analytics hears of a group order, besides the order itself. */
export function groupRecord(state: RootState) {
  if (!selectGroupOrdering(state)) return {};
  const isParticipant = selectGroupParticipant(state);
  return {
    groupOrdering: true,
    groupId: selectBasketID(state),
    ...(isParticipant && { groupParticipant: true }),
  };
}

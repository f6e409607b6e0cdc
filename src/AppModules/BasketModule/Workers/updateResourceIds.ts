import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { BasketRecord } from '../BasketModels';
import { updateResourceIdsAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { isSameUser } from '../Utils/customers';
import { referenceTo } from '../Utils/lineReferences';

/** In a group, everybody changes only his own lines; a guest's are those of his participant id. */
export function* updateResourceIds({ item = [] }: BasketRecord) {
  const { groupOrdering, groupParticipantID } = yield* select(selectBasketState);
  const own = groupParticipantID ?? (yield* select(selectUserID));
  const lines = item.filter(({ customer_id }) => !groupOrdering || isSameUser(customer_id, own));
  yield* put(updateResourceIdsAction(lines.map((line) => referenceTo(line))));
}

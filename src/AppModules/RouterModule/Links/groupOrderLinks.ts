import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { getGroupOrderStatus } from '#/AppModules/BasketModule/BasketActions';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { download } from '#/K3VBaseModule/Store/download';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { later, open } from './openScreen';
import type { Link } from './parseLink';

interface Invitation {
  readonly group_id: LooseNumber;
  readonly creator_id?: LooseNumber;
  readonly group_name?: unknown;
}

const isInvitation = (value: unknown): value is Invitation =>
  typeof value === 'object' &&
  value !== null &&
  'group_id' in value &&
  (typeof value.group_id === 'string' || typeof value.group_id === 'number');

/** Whether the group's cart would take the place of a basket that is being filled. */
const wouldReplaceBasket = (state: RootState, groupId: LooseNumber) =>
  state.basketState.cartItems.length > 0 && String(selectBasketID(state)) !== String(groupId);

const hasJoined = (state: RootState, groupId: LooseNumber) =>
  selectGroupParticipant(state) && isSameId(selectBasketID(state), groupId);

/** Only a link with an invitation fetches the code that unpacks it. */
function* unpack(packed: string | undefined) {
  if (!packed) return null;
  const { decompressApiResponse } = yield* call(() =>
    download(() => import('#/K3VBaseModule/Utils/decompressApiResponse')),
  );
  return decompressApiResponse(packed);
}

/** A menu's link may invite to a group order; its creator goes on with it, others are asked to join. */
export function* joinGroupOrder({ query }: Link) {
  const group = yield* unpack(query.get(ROUTER_LIST_IDENTIFIER.GROUP_ORDER));
  if (!isInvitation(group)) return;
  const { group_id, creator_id } = group;
  if (isSameId(yield* select(selectUserID), creator_id)) {
    // Anybody can write such a link, in anybody's name.
    if (yield* select(wouldReplaceBasket, group_id)) return;
    // A later link must not leave him with half of it.
    yield* besideLate(
      () => import('#/AppModules/BasketModule/Workers/resumeOwnGroup'),
      'resumeOwnGroup',
      String(group_id),
    );
    return;
  }
  yield* put(getGroupOrderStatus(group_id));
  if (!(yield* select(hasJoined, group_id))) {
    const params = { groupId: group_id, groupParticipant: true, groupData: group };
    yield* later(500, () => open('GROUP_ORDERING', params));
  }
}

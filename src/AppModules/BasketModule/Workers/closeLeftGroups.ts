import { delay, take } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { isOfSession, isRefused } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createQueue } from '#/K3VBaseModule/Store/queue';
import { STORE_TYPE } from '#/K3VBaseModule/Store/StoreActions';
import { isSameId, isSameString } from '#/K3VBaseModule/Utils/Guards';
import { BASKET_TYPE } from '../BasketActions';
import { noteLeftGroupAction } from '../BasketGroupActions';
import { groupOrderRequests } from '../BasketGroupNetwork';
import { ownGroupOf } from '../BasketGroupSelectors';
import type { LeftGroup } from '../BasketModels';

const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 400_000;
const LOCKED = GROUP_ORDER_STATUS.LOCKED.toUpperCase();

interface Closing {
  readonly group: LeftGroup;
  /** Of its creator, when he has signed out: nobody else may close it. */
  readonly authorization?: string | null;
}

/** The requests that close groups. */
export const groupClosings = createQueue();

/** The earlier basket comes back unless the order that is placed again takes its place. */
const ownGroupsOf = ({ basketState, orderManagementState }: RootState) =>
  [basketState, orderManagementState.earlierBasket?.basketState].flatMap(
    (basket) => ownGroupOf(basket) ?? [],
  );

const selectIsHeld = (state: RootState, id: LooseNumber) =>
  [selectBasketID(state), ...ownGroupsOf(state).map(({ groupId }) => groupId)].some((held) =>
    isSameId(held, id),
  );

const selectIsWaiting = ({ waitingBasketState: { basket } }: RootState, id: LooseNumber) =>
  isSameId(ownGroupOf(basket?.slices.basketState)?.groupId, id);

/** Those that the last action has taken from the user; one that was ordered or cancelled is over. */
function groupsLeft(before: RootState, now: RootState, action: string): readonly LeftGroup[] {
  const ordered = action === BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY ? selectBasketID(before) : null;
  return ownGroupsOf(before).flatMap(({ groupId, storeId: storeID, status }) => {
    const isOver = isSameId(groupId, ordered) || isSameString(status, GROUP_ORDER_STATUS.CANCELLED);
    return !groupId || isOver || selectIsHeld(now, groupId) ? [] : { groupId, storeID };
  });
}

/** Those that are to be tried again, but for what only somebody else could close. */
const openGroupsOf = (state: RootState) =>
  state.orderManagementState.leftGroups.filter(
    ({ ownerId }) => !ownerId || isSameId(ownerId, selectUserID(state)),
  );

function closingsDue(before: RootState, now: RootState, action: string): readonly Closing[] {
  // The last launch may have ended too early.
  if (action === STORE_TYPE.RESTORED) return openGroupsOf(now).map((group) => ({ group }));
  const left = groupsLeft(before, now, action);
  const ownerId = selectUserID(before);
  if (ownerId === selectUserID(now)) return left.map((group) => ({ group }));
  // His session ends: what was to be tried again later has to be done now.
  const authorization = getAccessTokenWithTokenType(before);
  const all = [...openGroupsOf(before), ...left];
  const waiting = openGroupsOf(now).filter((group) => group.ownerId);
  return [
    ...all.map((group) => ({ group: { ...group, ownerId }, authorization })),
    ...waiting.map((group) => ({ group })),
  ];
}

function* close({ group, authorization }: Closing) {
  // The group’s creator may have come back to it.
  if (yield* select(selectIsHeld, group.groupId)) return 'done';
  // A waiting group comes back when its creator signs in again, which may be under way.
  if (yield* select(selectIsWaiting, group.groupId)) return authorization ? 'signedOut' : 'failed';
  try {
    const environment = yield* select(getConfiguration);
    const request = { ...group, authorization, environment, status: LOCKED };
    const answer = yield* apiCall(groupOrderRequests.makeUpdateGroupOrderStatus, request);
    if (answer?.outcome !== Constants.SUCCESS) return 'done';
    const { resource_id: groupId, userId: user_id } = answer;
    trackEvent('update_group_order', { groupId, user_id, status: LOCKED });
    return 'done';
  } catch (failure) {
    reportUnexpected(failure);
    if (isOfSession(failure)) return 'signedOut';
    return isRefused(failure) ? 'done' : 'failed';
  }
}

/** Tries again for as long as it takes. */
export function* closeInTheEnd(closing: Closing) {
  const { group, authorization } = closing;
  const hasUserGone = watchDeparture();
  // Whoever signs out leaves nothing on the device.
  if (!authorization) yield* put(noteLeftGroupAction(group, true));
  for (let pause = FIRST_PAUSE_MS; pause < LONGEST_PAUSE_MS; pause *= 2) {
    const outcome = yield* groupClosings.inTurn(close, closing);
    // Then it is closed in his name.
    if (!authorization && hasUserGone()) return;
    if (outcome !== 'failed') {
      // The service had ended his session before.
      yield* put(noteLeftGroupAction(group, outcome === 'signedOut' && Boolean(authorization)));
      return;
    }
    yield* delay(pause);
  }
}

/**
 * Whoever gives up the basket that he had opened for a group closes the group: his friends would go
 * on filling what nobody pays. There are many ways out of a basket, so this looks at the state alone.
 */
export function* closeLeftGroups() {
  let before = yield* select();
  while (true) {
    const { type } = yield* take('*');
    const now = yield* select();
    for (const closing of closingsDue(before, now, type)) yield* beside(closeInTheEnd, closing);
    before = now;
  }
}

import type { RootState } from '#/App/rootReducer';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectShowGroupOrderGuestOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { isNonEmptyString, isSameString, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { BasketState } from './BasketState';
import { isSameUser } from './Utils/customers';

/** Ordering in a group. Whether the basket is one: see GroupOrderSelectors. */

const read =
  <Name extends keyof BasketState>(name: Name) =>
  (state: RootState) =>
    state.basketState[name];

export const selectGroupOrderData = read('groupOrderData');
export const selectGroupOrderStatus = (state: RootState) => selectGroupOrderData(state)?.status;
export const selectGroupOrderStoreId = (state: RootState) => selectGroupOrderData(state)?.storeId;
export const selectGroupOrderName = (state: RootState) => selectGroupOrderData(state)?.name;

/** The name that its creator typed. */
export const selectGroupName = read('groupName');
export const selectGroupParticipantName = read('groupParticipantName');
/** Marks the lines of a guest who has joined. */
export const selectGroupParticipantID = read('groupParticipantID');
/** By what the user's next lines are known in a group. */
export const selectLineOwner = (state: RootState) =>
  selectUserID(state) || selectGroupParticipantID(state);
/** A guest may have signed in since he joined, and keeps what he had added. */
export const selectIsOwnLine = (state: RootState, customerId: LooseNumber | Missing) =>
  [selectUserID(state), selectGroupParticipantID(state)].some((id) => isSameUser(customerId, id));

export const selectGroupOrderLoader = read('showGroupOrderLoader');
export const selectGroupOrderPrompt = read('showGroupOrderPrompt');
export const selectIsGroupOrderCashPayment = read('isGroupOrderCashPayment');
/** What the prompt goes on with. */
export const selectGroupActionParams = read('actionParams');
/** Its creator is paying for everybody. */
export const selectGroupOrderPayment = read('groupOrderPayment');

/** The group that such a basket belongs to, if its user has opened it himself. */
export const ownGroupOf = (basket: BasketState | Missing) => {
  // A phone forgets with its launch that it has joined, but not that the basket is shared.
  const isJoined = basket?.groupParticipant || basket?.groupOrderParticipantBasket;
  return basket?.groupOrdering && !isJoined ? basket.groupOrderData : null;
};

/** The user's own group takes no dishes until it is paid, or opened again. */
export const selectIsOwnGroupLocked = (state: RootState): boolean =>
  isSameString(ownGroupOf(state.basketState)?.status, GROUP_ORDER_STATUS.LOCKED);

/** The payment for which it was locked has come to nothing. */
export const selectIsGroupLeftLocked = (state: RootState): boolean =>
  selectIsOwnGroupLocked(state) &&
  Boolean(selectGroupOrderPayment(state)) &&
  !state.basketState.showOrderProcessingLoader;

/** The user has joined by a name alone. */
export const selectIsGuestParticipant = (state: RootState): boolean =>
  isValidElement(selectGroupParticipantID(state)) &&
  isNonEmptyString(selectGroupParticipantName(state)) &&
  Boolean(selectShowGroupOrderGuestOption(state));

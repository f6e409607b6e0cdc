/*
 * Builds the plain action objects for ordering in a group: creating the group, changing its
 * status, prompting, paying, joining and leaving. Nothing is dispatched or checked here; arguments
 * are copied into the action under the names that its handlers must read.
 */
import { BASKET_TYPE } from './BasketActions';
import type { LeftGroup } from './BasketModels';
import type { PaymentAction } from './BasketPaymentModels';

export const createGroupOrder = (url: string | undefined, groupName: string) => ({
  type: BASKET_TYPE.CREATE_GROUP_ORDER,
  url,
  groupName,
});

/** `unlock` tells the user that the basket can be changed again. */
export const updateGroupOrderStatus = (status: string, unlock = false) => ({
  type: BASKET_TYPE.UPDATE_GROUP_ORDER_STATUS,
  status,
  unlock,
});

/**
 * Carries what the user was about to pay with, so that it can go on after the prompt. Without
 * actionParams the field is undefined, not null.
 */
export const updateGroupOrderPrompt = (
  value: boolean,
  isGroupOrderCashPayment = false,
  actionParams?: PaymentAction | null,
) => ({
  type: BASKET_TYPE.SHOW_GROUP_ORDER_PROMPT,
  value,
  isGroupOrderCashPayment,
  actionParams,
});

export const changeGroupOrderPromptModal = (value: boolean) => ({
  type: BASKET_TYPE.UPDATE_GROUP_ORDER_PROMPT,
  value,
});

export const setForceClearGroupOrder = (value: boolean) => ({
  type: BASKET_TYPE.SET_FORCE_CLEAR_GROUP_ORDER,
  value,
});

export const proceedToGOPaymentAction = (actionParams: PaymentAction | null | undefined) => ({
  type: BASKET_TYPE.PROCEED_TO_GO_PAYMENT,
  actionParams,
});

/**
 * The defaults replace undefined only. Calling it with just a groupId gives null for both
 * participant fields, so the action never holds undefined.
 */
export const setParticipantJoin = ({
  groupId = null,
  participantName = null,
  participantID = null,
}: {
  readonly groupId?: string | null;
  readonly participantName?: string | null;
  readonly participantID?: string | null;
}) => ({ type: BASKET_TYPE.SET_PARTICIPANT_JOIN, groupId, participantName, participantID });

export const cancelGroupOrderAction = () => ({ type: BASKET_TYPE.CANCEL_GROUP_ORDER });

export const resetGroupOrdering = () => ({ type: BASKET_TYPE.RESET_GROUP_ORDERING });

/** It still has to be closed, or no longer. */
export const noteLeftGroupAction = (group: LeftGroup, isOpen: boolean) => ({
  type: BASKET_TYPE.NOTE_LEFT_GROUP,
  group,
  isOpen,
});

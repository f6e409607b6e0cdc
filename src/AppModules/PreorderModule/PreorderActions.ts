/*
 * Builds the plain action objects through which the rest of the app loads, holds and changes
 * pre-order times. They take two paths: requests to load, construct or validate slots, to change
 * the user's slot or to fetch the order volume are picked up by preorderSaga and have no case in
 * preorderReducer, while the others change the reducer's state directly. The creators hold no
 * state and check nothing, so a wrong takeaway id passes straight through to the worker or the
 * reducer.
 */
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { DisabledInterval, PreorderData, PreorderState } from './PreorderModels';

/**
 * `as const` keeps each value a literal type, which lets the reducer's switch narrow an action to
 * its own payload. Two equal strings here would make one action set off the other's handler.
 */
export const PREORDER_TYPE = {
  GET_PREORDER_SLOTS_FORM_API_SAGA: 'get_preporder_slots_from_api_saga',
  CONSTRUCT_PREORDER_DATA: 'contruct_preorder_data',
  SET_PREORDER_DATA: 'set_preorder_data',
  SLOTS_FAILED: 'slots_failed',
  SET_USER_SELECTED_SLOT: 'set_user_selected_preorder_slot',
  SLOT_VALIDATION_SAGA: 'slot_validation_saga',
  UPDATE_SLOT_DATA: 'update_slot_data',
  SET_SHOW_AFP: 'set_show_afp',
  UPDATE_USER_SELECTED_PREORDER_SLOT: 'update_user_selected_preorder_slot',
  SET_UI_PREORDER_SLOT: 'set_ui_preorder_slot',
  GET_PREORDER_VOLUME_SLOTS: 'get_preorder_volume_slots',
  UPDATE_DISABLE_PREORDER_SLOTS: 'update_disable_preorder_slots',
  RESET_SLOT: 'reset_slot',
  RESET_PREORDER: 'reset_preorder',
} as const;

type Slot = string | null;

/** A time with its takeaway, which only a time that the search has asked for lacks. */
export interface TimeOfStore {
  /** Null is as soon as possible. */
  readonly slot: Slot;
  /**
   * The reducer stores an undefined id as null, meaning that the time was chosen before any
   * takeaway.
   */
  readonly storeID: LooseNumber | Missing;
}

/** Names a takeaway's slot file. */
export interface SlotFileSource {
  /**
   * An id wins over the host when the file is named; the host counts only if the id is null,
   * missing, 0 or empty.
   */
  readonly storeId?: LooseNumber | null;
  readonly host?: string;
  readonly configType?: EnvConfigData;
}

export const getPreorderSlotsFormAPISAction = (storeConfigId: SlotFileSource) => ({
  type: PREORDER_TYPE.GET_PREORDER_SLOTS_FORM_API_SAGA,
  storeConfigId,
});

export const constructPreorderDataAction = (data: PreorderData, storeId: LooseNumber) => ({
  type: PREORDER_TYPE.CONSTRUCT_PREORDER_DATA,
  data,
  storeId,
});

/**
 * A key that is left out is not kept: the reducer puts null in its place. Pass all three together,
 * since the id also marks the takeaway as answered.
 */
export const setPreorderDataAction = (
  payload: Partial<Pick<PreorderState, 'preorderData' | 'nextAvailableDaysSlots' | 'storeId'>>,
) => ({ type: PREORDER_TYPE.SET_PREORDER_DATA, payload });

/** What is held of the takeaway's slots stays. */
export const slotsFailedAction = (storeId: LooseNumber | null) => ({
  type: PREORDER_TYPE.SLOTS_FAILED,
  storeId,
});

/**
 * Changes the time without making the controls name it: they go on showing a choice only if they
 * already showed one of the same takeaway.
 */
export const setUserSelelctedPreorderSlot = (slot: Slot, storeID: TimeOfStore['storeID']) => ({
  type: PREORDER_TYPE.SET_USER_SELECTED_SLOT,
  payload: { slot, storeID },
});

/**
 * Unlike setUserSelelctedPreorderSlot, this makes the controls name the time at once. The
 * exception is a null slot with fromAFP true, which is held but not shown.
 */
export const setUIPreorderSlotAction = ({
  slot,
  storeID,
  fromAFP = false,
}: TimeOfStore & { readonly fromAFP?: boolean }) => ({
  type: PREORDER_TYPE.SET_UI_PREORDER_SLOT,
  payload: { slot, storeID, fromAFP },
});

export const slotValidationAction = (
  storeID?: LooseNumber | null,
  doDataCheckBeforeValidate = false,
) => ({ type: PREORDER_TYPE.SLOT_VALIDATION_SAGA, storeID, doDataCheckBeforeValidate });

/**
 * Replaces the time and the next available slots in one step, so no state in between pairs the new
 * time with the old slots.
 */
export const updateSlotData = (
  payload: TimeOfStore & Pick<PreorderState, 'nextAvailableDaysSlots'>,
) => ({ type: PREORDER_TYPE.UPDATE_SLOT_DATA, payload });

export const setShowAFP = (payload: boolean) => ({ type: PREORDER_TYPE.SET_SHOW_AFP, payload });

/**
 * Goes to a worker, not to the reducer. The old slot has to be read before this is dispatched and
 * travels along for the worker.
 */
export const updateUserSelectedPreorderSlotAction = (
  /** Null is as soon as possible. */
  slotData: { readonly value?: Slot } | null,
  oldPreorderSlot: Slot,
  storeID: TimeOfStore['storeID'],
) => ({
  type: PREORDER_TYPE.UPDATE_USER_SELECTED_PREORDER_SLOT,
  payload: { slotData, oldPreorderSlot, storeID },
});

/** With "YYYY-MM-DD HH:mm:ss". */
export const getOrderVolumeOnPreOrderSlots = (payload: string) => ({
  type: PREORDER_TYPE.GET_PREORDER_VOLUME_SLOTS,
  payload,
});

export const updateDisablePreOrderSlots = (payload: readonly DisabledInterval[] | null) => ({
  type: PREORDER_TYPE.UPDATE_DISABLE_PREORDER_SLOTS,
  payload,
});

export const resetPreorderSlot = (resetBasketSlot = false) => ({
  type: PREORDER_TYPE.RESET_SLOT,
  resetBasketSlot,
});

/**
 * Without keys everything returns to its initial value, the chosen time included. A caller that
 * must not lose the user's choice has to list `chosenTime`.
 */
export const resetPreorder = (keysToRetain: readonly (keyof PreorderState)[] = []) => ({
  type: PREORDER_TYPE.RESET_PREORDER,
  keysToRetain,
});

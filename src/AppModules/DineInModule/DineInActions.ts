import type { DineInTableDetails } from './DineInModels';

export const DINE_IN_TYPES = {
  SELECTED_DINE_IN_TABLE_ID: 'selected_dine_in_table_id',
  SET_DINE_IN_ORDER_TYPE: 'set_dine_in_order_type',
  SET_SHOW_DINE_IN: 'set_show_dine_in',
  SET_SELECTED_DINE_IN_TABLE_DETAILS: 'set_selected_dine_in_table_details',
  DINE_IN_SCREEN_LEFT: 'dine_in_screen_left',
  DROP_DINE_IN_ORDER_TYPE: 'drop_dine_in_order_type',
} as const;

export const setSelectedDineInTableId = (tableId: number | null = null) => ({
  type: DINE_IN_TYPES.SELECTED_DINE_IN_TABLE_ID,
  tableId,
});

export const setSelectedDineInTableDetails = (payload: DineInTableDetails | null) => ({
  type: DINE_IN_TYPES.SET_SELECTED_DINE_IN_TABLE_DETAILS,
  payload,
});

/** The address slice takes it: every order type becomes this one. */
export const setDineInASOrderType = (payload: string) => ({
  type: DINE_IN_TYPES.SET_DINE_IN_ORDER_TYPE,
  payload,
});

export const setShowDineInFlag = (payload: boolean) => ({
  type: DINE_IN_TYPES.SET_SHOW_DINE_IN,
  payload,
});

export const dineInScreenLeft = () => ({ type: DINE_IN_TYPES.DINE_IN_SCREEN_LEFT });

/** The address slice takes it: an order type that stands for a table becomes this one. */
export const dropDineInOrderType = (payload: string) => ({
  type: DINE_IN_TYPES.DROP_DINE_IN_ORDER_TYPE,
  payload,
});

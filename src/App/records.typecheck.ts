import type { RootState } from './rootReducer';

/** Never run: the type checker fails when one of these misspelt fields compiles. */
export const mistakes = (state: RootState) => [
  // @ts-expect-error a takeaway
  state.appState.storeConfigResponse?.time_zoen,
  // @ts-expect-error a record within it
  state.appState.storeConfigResponse?.preorder_hours?.delivery?.next_opne,
  // @ts-expect-error a takeaway of a list
  state.takeawayListReducer.takeawayList?.[0]?.total_review,
  // @ts-expect-error a menu item, in a map that takes any id
  state.menuState.menuItemsObject?.['any id']?.pirce,
  // @ts-expect-error an add-on of a line of the cart
  state.basketState.viewBasketResponse?.item?.[0]?.addons?.[0]?.quantiy,
  // @ts-expect-error an order
  state.orderManagementState.orderDetailsResponse?.data?.order_placed_at,
  // @ts-expect-error a receipt
  state.orderManagementState.viewOrderResponse?.total?.valeu,
  // @ts-expect-error a saved card
  state.profileState.savedCardDetails[0]?.expiry,
];

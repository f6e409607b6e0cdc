import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { getDineInTableDetails } from '#/AppModules/DineInModule/DineInSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { updateUserSelectedPreorderSlotAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { describeSlot } from '#/AppModules/PreorderModule/Workers/tellOfNewTime';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectIsAtTable, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectSlotOfBasket } from './selectSlotOfBasket';

/** What the order is for, in the middle of a sentence. */
function describeOrderType(state: RootState): string {
  if (selectIsAtTable(state))
    return `${texts.TABLE.toLocaleLowerCase()} ${getDineInTableDetails(state)?.table_name ?? ''}`;
  const isCollected = selectOrderType(state) === ORDER_TYPE.COLLECTION;
  return (isCollected ? texts.COLLECTION : texts.DELIVERY).toLocaleLowerCase();
}

/** The basket of another tab is ordered as that one has it. Gives what the user is told of it. */
export function followOtherTab({ getState, dispatch }: AppStore, before: RootState): string {
  const state = getState();
  const news: unknown[] = [];
  const orderType = describeOrderType(state);
  // Whoever was asked here hears which answer holds.
  const { move, timeStatus: wasTimeAsked } = before.basketState;
  if (orderType !== describeOrderType(before) || move.at === 'question')
    news.push(texts.formatString(texts.ORDER_TYPE_NOW, orderType));
  const timeBefore = selectUserSelectedPreorderSlot(before);
  const value = selectSlotOfBasket(state);
  if (value !== timeBefore) {
    // The menu follows.
    const storeId = selectBasketStoreID(state);
    const { timeStatus, oldPreorderSlot = null } = state.basketState;
    // A question about the time that came along leads back to the one before it.
    const old = timeStatus ? oldPreorderSlot : timeBefore;
    dispatch(updateUserSelectedPreorderSlotAction({ value }, old, storeId));
  }
  if (value !== timeBefore || wasTimeAsked)
    news.push(texts.formatString(texts.ORDER_TIME_NOW, describeSlot(state, value)));
  return news.join('\n');
}

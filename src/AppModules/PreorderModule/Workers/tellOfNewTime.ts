import type { RootState } from '#/App/rootReducer';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { formatPreOrderTime } from '#/AppModules/QuickCheckoutModule/Utils/preOrderTimes';
import { isRefusedOrder } from '#/AppModules/QuickCheckoutModule/Utils/refusedOrder';
import { drawAttentionToSchedule } from '#/AppModules/QuickCheckoutModule/Utils/scheduleAttention';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { preOrderSelectDateOnly } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { now, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { selectSlotAt, selectTimeChosenAt } from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { selectSlotQuestion } from '../Utils/slotQuestion';

/** Null is as soon as possible. */
type Slot = string | null;

/** "Today, 07:30 PM", or that it comes as soon as possible. */
export function describeSlot(state: RootState, slot: Slot, current?: TimeValue): string {
  const texts = LOCALIZATION_STRINGS;
  const isDateOnly = preOrderSelectDateOnly(state);
  if (!slot && !isDateOnly) return texts.AS_SOON_AS_POSSIBLE;
  const [timeZone, countryId] = [selectTimeZone(state), selectCountryId(state)];
  return formatPreOrderTime({ slot, timeZone, countryId, isDateOnly, current }, texts);
}

/** Whoever had it as soon as possible has lost no time that he had chosen. */
export function sayNewTime(before: Slot, news: string) {
  const options = { isRed: true, duration: FAILED_PRESS_MS };
  if (before === null) forceErrorMessage(news, options);
  else forceErrorMessage(LOCALIZATION_STRINGS.SLOT_UNAVAILABLE, { ...options, description: news });
}

/**
 * The time that an order goes by, or that somebody has chosen for one. Missing without either: where
 * nothing can be had now, a time is chosen for whoever looks at the menu.
 */
export function selectTimeInUse(state: RootState, storeID: LooseNumber | Missing) {
  const slot = selectSlotAt(state, storeID);
  if (isSameStore(selectBasketStoreID(state), storeID) && selectBasketViewItems(state)) return slot;
  const isChosen = selectTimeChosenAt(state, storeID)?.isShown || preOrderSelectDateOnly(state);
  const isToCome =
    slot !== null && slot > now(selectTimeZone(state)).format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
  return isChosen && isToCome ? slot : undefined;
}

interface Move {
  /** `selectTimeInUse` before the change. */
  readonly before: Slot | undefined;
  readonly after: Slot;
  readonly storeID: LooseNumber | Missing;
}

/** Whoever goes by a time hears of it when another takes its place, and can choose again. */
export function* tellOfNewTime({ before, after, storeID }: Move) {
  if (before === undefined || before === after) return;
  const state = yield* select();
  const { ORDER_TIME_NOW, PAYMENT_TIME_NOW, formatString } = LOCALIZATION_STRINGS;
  // The page may be the first to notice after a refused payment.
  const news = isRefusedOrder(selectBasketID(state)) ? PAYMENT_TIME_NOW : ORDER_TIME_NOW;
  const isTaken = after !== null || checkIsASAPPossible(selectSlotQuestion(state, null, storeID));
  sayNewTime(before, isTaken ? formatString(news, describeSlot(state, after)) : '');
  drawAttentionToSchedule();
}

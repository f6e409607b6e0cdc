import type { RootState } from '#/App/rootReducer';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { formatPreOrderTime } from '#/AppModules/QuickCheckoutModule/Utils/preOrderTimes';
import { drawAttentionToSchedule } from '#/AppModules/QuickCheckoutModule/Utils/scheduleAttention';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { preOrderSelectDateOnly } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { now } from '#/K3VBaseModule/Utils/TimeValue';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { selectSlotQuestion } from '../Utils/slotQuestion';

/** Null is as soon as possible. */
type Slot = string | null;

/** "Today, 07:30 PM", or that it comes as soon as possible. */
export function describeSlot(state: RootState, slot: Slot): string {
  const texts = LOCALIZATION_STRINGS;
  const isDateOnly = preOrderSelectDateOnly(state);
  if (!slot && !isDateOnly) return texts.AS_SOON_AS_POSSIBLE;
  const [timeZone, countryId] = [selectTimeZone(state), selectCountryId(state)];
  return formatPreOrderTime({ slot, timeZone, countryId, isDateOnly }, texts);
}

export const sayNewTime = (description: string) =>
  forceErrorMessage(LOCALIZATION_STRINGS.SLOT_UNAVAILABLE, {
    isRed: true,
    description,
    duration: FAILED_PRESS_MS,
  });

interface Move {
  readonly before: Slot;
  readonly after: Slot;
  readonly storeID: LooseNumber | Missing;
}

/** Without an order, nothing is lost with a time that has passed, or that nobody chose. */
function isMissed(state: RootState, { before, storeID }: Move): boolean {
  if (isSameStore(selectBasketStoreID(state), storeID) && selectBasketViewItems(state)) return true;
  return (
    before !== null && before > now(selectTimeZone(state)).format(DATE_FORMAT.YYYY_MM_DD_HH_mm)
  );
}

/** Whoever has chosen a time hears of it when another takes its place, and can choose again. */
export function* tellOfNewTime(move: Move) {
  const state = yield* select();
  if (move.before === move.after || !isMissed(state, move)) return;
  const { ORDER_TIME_NOW, formatString } = LOCALIZATION_STRINGS;
  const isTaken =
    move.after !== null || checkIsASAPPossible(selectSlotQuestion(state, null, move.storeID));
  sayNewTime(isTaken ? formatString(ORDER_TIME_NOW, describeSlot(state, move.after)) : '');
  drawAttentionToSchedule();
}

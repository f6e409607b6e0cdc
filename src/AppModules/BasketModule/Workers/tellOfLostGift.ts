import { call } from 'typed-redux-saga';
import { getName } from '#/AppModules/MenuModule/Utils/itemNames';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { boolValue, isArrayNonEmpty, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { BasketLine, BasketRecord } from '../BasketModels';
import { tellWhatEnded } from '../Utils/tellWhatEnded';

const isGift = (line: unknown) => boolValue(valueAt(line, ['free']));

/** A coupon's dish may be free too, but goes with the coupon. */
const giftsOf = ({ item: lines = [], free_items }: BasketRecord) =>
  lines.filter(
    (line) =>
      isGift(line) && !free_items?.some(({ item }) => isSameId(item?.item_id, line.item_id)),
  );

/** The free gift that the order no longer earns. Whoever gives one back, or takes another, still earns it. */
export function lostGift(
  before: BasketRecord | Missing,
  now: BasketRecord,
): BasketLine | undefined {
  if (!before || boolValue(now.free_gift) || !isArrayNonEmpty(now.item) || giftsOf(now).length > 0)
    return undefined;
  return giftsOf(before)[0];
}

/** Begins before the answer without it is stored: another tab may have had one, and told of it. */
export function* tellOfLostGift({ name, second_language_name }: BasketLine) {
  const others = yield* call(async () => getStore().persistor?.othersBasket());
  const lines = valueAt(others, ['viewBasketResponse', 'item']);
  if (Array.isArray(lines) && !lines.some(isGift)) return;
  tellWhatEnded(texts.formatString(texts.GIFT_TAKEN_OFF, getName(name, second_language_name)));
}

import { selectLineOwner } from '#/AppModules/BasketModule/BasketGroupSelectors';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { checkIsItemPrepTimeEnabled } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { ShownItem } from '../../MenuModels';
import { selectPreCalculatedFromPrice } from '../../MenuSelectors';
import { getOfferText } from '../../Utils/getOfferText';
import { parseItemJsonFields } from '../../Utils/itemFields';
import { getName } from '../../Utils/itemNames';
import { getDiscountedMenuPrice } from '../../Utils/itemPrices';
import { getQuantity } from '../../Utils/menuAndCart';
import { getItemPrepTimeText } from '../../Utils/menuTexts';

/** The previous orders hold items as the server sent them. */
function readFields(item: ShownItem) {
  if ('dualPrice' in item) return item;
  const { calories, parsedMisc } = parseItemJsonFields(item);
  return { calories, misc: parsedMisc, dualPrice: 0 };
}

/**
 * What a row or a card says of its item. Each value is selected by itself, so that an add draws
 * only the row of the item that was added.
 */
export function useItemFacts(item: ShownItem) {
  const texts = useTexts();
  const quantity = useAppSelector((state) =>
    getQuantity(
      item,
      selectCartItems(state),
      false,
      false,
      selectLineOwner(state),
      Boolean(selectGroupOrdering(state)),
    ),
  );
  const fromPrice = useAppSelector((state) => selectPreCalculatedFromPrice(state)[String(item.id)]);
  const discountedPrice = useAppSelector((state) =>
    item.discounts
      ? getDiscountedMenuPrice(
          item.discounts,
          selectUserSelectedPreorderSlot(state),
          selectTimeZone(state),
        )
      : null,
  );
  const hasPrepTime = useAppSelector(checkIsItemPrepTimeEnabled);
  const { calories, misc, dualPrice } = readFields(item);
  return {
    item,
    quantity,
    calories,
    dualPrice,
    fromPrice,
    discountedPrice,
    name: getName(item.name, item.second_language_name) ?? '',
    description: getName(item.description, item.second_language_description),
    prepTimeText: hasPrepTime ? getItemPrepTimeText(misc?.prep_time, texts) : null,
    offerText: getOfferText(item.offer, texts),
  };
}

export type ItemFacts = ReturnType<typeof useItemFacts>;

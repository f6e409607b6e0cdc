/*
 * Chooses which price of an item to show and how to word it. PriceLabel goes through the
 * candidates in the facts and hands an item with two prices on to PriceLabelForDualPrice, which
 * the upselling card uses directly too. When the price it settles on is zero, nothing is drawn.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isMoreZero, isPriceZero, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import type { ItemFacts } from './useItemFacts';

interface PriceLabelProps {
  readonly facts: ItemFacts;
  readonly screenName?: string;
}

interface DualPriceProps {
  /**
   * Shown second and rounded, while dualPrice stands before the slash just as it was given. If
   * this one is zero, neither is shown.
   */
  readonly price: LooseNumber | Missing;
  readonly dualPrice: LooseNumber | Missing;
  readonly screenName?: string;
  readonly id?: string;
}

/** What it costs in cash, then by card. */
export function PriceLabelForDualPrice({ price, dualPrice, ...ids }: DualPriceProps) {
  const styles = useMenuCategoryItemsStyle();
  if (isPriceZero(price)) return null;
  return (
    <K3VText {...ids} style={styles.priceTextStyle}>
      {`${dualPrice} / `}
      <K3VText {...ids} style={[styles.priceTextStyle, styles.dualPriceColor]}>
        {getRoundedAmount(price)}
      </K3VText>
    </K3VText>
  );
}

/** The first that there is: two prices, the lowest with add-ons, the discounted one, the item's own. */
export function PriceLabel({ facts, screenName }: PriceLabelProps) {
  const styles = useMenuCategoryItemsStyle();
  const texts = useTexts();
  const { item, dualPrice, fromPrice, discountedPrice } = facts;
  const ids = { screenName, id: `${VIEW_ID.ITEM_PRICE}_${item.name}` };
  // Once there is a second price, the lowest and the discounted one are no longer looked at.
  if (!isPriceZero(dualPrice)) {
    return <PriceLabelForDualPrice {...ids} price={item.price} dualPrice={dualPrice} />;
  }
  // Passes over null and undefined only, so a candidate of 0 is still taken, and then hides the
  // label.
  const price = fromPrice ?? discountedPrice ?? item.price;
  if (!isMoreZero(price)) return null;
  const hasFromPrice = isValidString(fromPrice);
  // With a price of 10 and a discounted one of 8, this is the rounded 8, and the rounded 10 goes
  // on the line above it. With a lowest price that line is left out, even if there is a discount.
  const amount = getRoundedAmount(price);
  return (
    <View>
      {!hasFromPrice && discountedPrice !== null && (
        <K3VText
          style={styles.previousPriceText}
        >{`${texts.WAS}${getRoundedAmount(item.price)}`}</K3VText>
      )}
      <K3VText {...ids} style={styles.priceTextStyle}>
        {hasFromPrice ? `${texts.GO_FROM.toLowerCase()} ${amount}` : amount}
      </K3VText>
    </View>
  );
}

/*
 * Lays out the title row of a line, with the name on one side and either its price or a check mark
 * on the other. LineTitle keeps what it needs for the name and passes the remaining props to
 * LinePrice as they are, so a new price prop needs no change in between.
 */
import { View } from 'react-native';
import { getDualPrice } from '#/AppModules/MenuModule/Utils/getDualPrice';
import { getName } from '#/AppModules/MenuModule/Utils/itemNames';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { boolValue, isPriceZero, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../../BasketConstants';
import type { BasketLine } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { addonPriceWithItemPriceSum } from '../../Utils/basketAmounts';
import { isLeftOutByCoupon } from '../../Utils/coupons';
import { CheckMark } from './CheckMark';
import { useLineStyle } from './lineStyle';

const screenName = SCREEN_NAME.BASKET_SCREEN;

interface LinePriceProps {
  readonly line: BasketLine;
  readonly dualPriceFraction: number;
  readonly isLarge: boolean;
}

/** With its add-ons; in cash first, where that costs less. */
function LinePrice({ line, dualPriceFraction, isLarge }: LinePriceProps) {
  const styles = useLineStyle();
  const { name, addons, totalPrice, quantity, free } = line;
  const price = addonPriceWithItemPriceSum(addons, totalPrice, quantity, boolValue(free));
  // A line that costs nothing shows no price at all, rather than a zero.
  if (isPriceZero(price)) return null;
  const ids = {
    screenName,
    id: `${name}_${VIEW_ID.TOTAL_PRICE_ITEM}`,
    webID: VIEW_ID.TOTAL_PRICE_ITEM,
  };
  const style = isLarge ? styles.largePrice : styles.price;
  // Tests the line's own total, while the amounts drawn below come from the sum with add-ons.
  const hasDualPrice = !isPriceZero(getDualPrice(totalPrice, dualPriceFraction));
  if (!hasDualPrice) {
    return (
      <K3VText {...ids} style={style}>
        {price}
      </K3VText>
    );
  }
  // One text holds both amounts, so they wrap together: the dual price, a slash, then the regular
  // price nested inside with the dualPrice style on top of its own.
  return (
    <K3VText {...ids} style={style}>
      {`${getDualPrice(price, dualPriceFraction)} / `}
      <K3VText {...ids} style={[style, styles.dualPrice]}>
        {price}
      </K3VText>
    </K3VText>
  );
}

interface LineTitleProps extends LinePriceProps {
  readonly viewMode: boolean;
  readonly isSubstituted: boolean;
  /** In place of the price. */
  readonly check?: boolean;
}

/** The name of a line, and what it costs. */
export function LineTitle({ viewMode, isSubstituted, check, ...price }: LineTitleProps) {
  const styles = useLineStyle();
  const { name, second_language_name } = price.line;
  const fullName = getName(name, second_language_name);
  // The check is compared with undefined and not tested for truth, because false means an unticked
  // box. The price appears only when no check was passed. The coupon mark is left out in viewMode.
  return (
    <View style={[styles.titleRow, isSubstituted && styles.substituted]}>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.ITEM_QUANTITY}_${name}`}
        style={price.isLarge ? styles.largeName : styles.name}
      >
        <K3VText
          screenName={screenName}
          id={isValidString(second_language_name) ? fullName : `${name}_${VIEW_ID.ITEM_NAME}`}
          webID={VIEW_ID.ITEM_NAME}
        >
          {fullName}
        </K3VText>
        {!viewMode && isLeftOutByCoupon(price.line) && (
          <K3VText screenName={screenName} webID={VIEW_ID.COUPON_ASTERISK} style={styles.mark}>
            {' **'}
          </K3VText>
        )}
      </K3VText>
      {check === undefined ? <LinePrice {...price} /> : <CheckMark isSelected={check} />}
    </View>
  );
}

/*
 * Draws the labelled total, as one amount or, where there is a discount for cash, as a pair of
 * cash and card prices. PriceAmountComponent decides whether anything is drawn and hands the pair
 * to DualPrice, which reads the sub total and the chosen way to pay from the Redux state. The
 * given total belongs to the chosen way, and the other price is worked out from it.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectBasketViewResponse } from '#/AppModules/BasketModule/BasketSelectors';
import { getDualPriceFromTotal } from '#/AppModules/MenuModule/Utils/getDualPrice';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isMoreZero } from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { VIEW_ID } from '../QuickCheckoutViewIds';

interface DualPriceProps {
  readonly screenName: string;
  readonly totalPrice: LooseNumber;
  readonly dualPricePercentage: number;
}

/** What the basket costs in cash, then by card. Its total is that of the way that is chosen. */
export function DualPrice({ screenName, dualPricePercentage, ...given }: DualPriceProps) {
  const styles = useStyles();
  // The sub total is needed because the discount applies to it and not to the whole total.
  const subTotal = useAppSelector((state) => selectBasketViewResponse(state)?.sub_total?.value);
  const isPaidInCash = useAppSelector(selectPaymentMode) === PAYMENT_TYPE.CASH;
  const totalPrice = getRoundedAmount(given.totalPrice);
  // The last argument gives the direction: paid in cash, the result is the higher card price,
  // otherwise the lower cash price. With a sub total of 10.00 and 0.1 off, 12.50 turns into 13.50
  // or 11.50. A percentage of 0 makes both prices the same.
  const otherPrice = dualPricePercentage
    ? getDualPriceFromTotal(totalPrice, subTotal, dualPricePercentage, isPaidInCash)
    : totalPrice;
  const ids = { screenName, id: 'item_detail_price' };
  // Cash stands first whichever way is chosen; only the source of each amount swaps.
  return (
    <K3VText {...ids} style={styles.total}>
      {`${isPaidInCash ? totalPrice : otherPrice} / `}
      <K3VText {...ids} style={[styles.total, styles.byCard]}>
        {isPaidInCash ? otherPrice : totalPrice}
      </K3VText>
    </K3VText>
  );
}

interface PriceAmountProps {
  readonly screenName: string;
  readonly total: LooseNumber;
  /**
   * Replaces the default style instead of adding to it. The pair of prices keeps its own style.
   */
  readonly style?: StyleProp<TextStyle>;
  /** The discount for cash, as a fraction; 0 without one. */
  readonly dualPricePercentage: number;
}

/** The total in the header of basket and checkout. */
export function PriceAmountComponent({
  screenName,
  total,
  style,
  dualPricePercentage,
}: PriceAmountProps) {
  const styles = useStyles();
  const texts = useTexts();
  // A total that isn't above zero draws nothing, not even the label.
  if (!isMoreZero(total)) return null;
  return (
    <K3VText
      screenName={screenName}
      id={`${VIEW_ID.TOTAL_TEXT}_${total}`}
      style={style ?? styles.total}
    >
      {texts.formatString(
        texts.LABELLED,
        texts.TOTAL,
        dualPricePercentage ? (
          <DualPrice
            screenName={screenName}
            totalPrice={total}
            dualPricePercentage={dualPricePercentage}
          />
        ) : (
          getRoundedAmount(total)
        ),
      )}
    </K3VText>
  );
}

const useStyles = makeStyles((colors) => ({
  total: { ...typography('HEAVY', 16), color: colors.textMain },
  byCard: { color: colors.blue },
}));

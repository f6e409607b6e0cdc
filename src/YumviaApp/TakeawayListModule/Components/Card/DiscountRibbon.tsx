/*
 * Draws the coloured strip with a takeaway's discount and, where there is one, the order value it
 * needs. `bestOffer` first picks a value, a minimum and whether several offers compete; the
 * component then only words and lays out that result. Without a value above zero there is no
 * ribbon.
 */
import { Text, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { getDiscountAmount, getMaxAdvaceTakeList } from '../../Utils/discounts';
import { MinimumOrder } from './MinimumOrder';

export interface DiscountRibbonProps
  extends Pick<TakeawayListItem, 'discount' | 'advanced_discounts'> {
  readonly screenName: string;
  readonly onlineDiscountMinValue?: LooseNumber;
  /**
   * Used for the minimum order alone; the discount's amount is formatted without it.
   */
  readonly currencySymbol: string;
}

/** The best advanced discount of today, else the plain one. */
function bestOffer({ advanced_discounts, discount, onlineDiscountMinValue }: DiscountRibbonProps) {
  const { maxAdvanceDiscountItem: best, listCount = 0 } = getMaxAdvaceTakeList(advanced_discounts);
  // An advanced discount above zero wins even when the plain one is higher. With a best value of
  // 20, a minimum of 15 and two in the list, the result is 20, 15 and true, which leads to the "up
  // to" wording; with just one in the list it is the amount followed by `OFF`.
  if (isGreaterThanFloatZero(best?.value))
    return { value: best?.value, minimum: best?.min_order, isOneOfSeveral: listCount > 1 };
  const minimum = isGreaterThanFloatZero(best?.min_order)
    ? best?.min_order
    : onlineDiscountMinValue;
  // The plain discount has no rivals, so it isn't worded as "up to".
  return { value: discount, minimum, isOneOfSeveral: false };
}

export function DiscountRibbon(props: DiscountRibbonProps) {
  const { screenName } = props;
  const styles = useStyles();
  const texts = useTexts();
  const { value, minimum, isOneOfSeveral } = bestOffer(props);
  // A missing or zero value ends here, so a minimum order isn't shown without a discount.
  if (!isGreaterThanFloatZero(value)) return null;
  const amount = getDiscountAmount(value, texts);
  return (
    <View {...setTestId(screenName, VIEW_ID.DISCOUNT_OFFER_VIEW)} style={styles.ribbon}>
      <Text {...setTestId(screenName, VIEW_ID.DISCOUNT_TEXT)} numberOfLines={1} style={styles.text}>
        {isOneOfSeveral
          ? texts.formatString(texts.GET_UPTO_OFFER, amount)
          : `${amount} ${texts.OFF}`}
      </Text>
      {isGreaterThanFloatZero(minimum) && (
        <>
          <View style={styles.divider} />
          <MinimumOrder
            screenName={screenName}
            minOrder={minimum}
            currency={props.currencySymbol}
            isOnlineDiscount
            minOrderColor="buttonTextColor"
          />
        </>
      )}
    </View>
  );
}

/**
 * The ribbon is positioned absolutely, flush with the left edge and 12 above the bottom of the box
 * around it, so only its right corners are rounded. Text and divider share `buttonTextColor`, and
 * the minimum order gets the same colour by name; change them together, or part of the ribbon may
 * not stand out from `primaryColor`.
 */
const useStyles = makeStyles((colors) => ({
  ribbon: {
    position: 'absolute',
    left: 0,
    bottom: 12,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderTopRightRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: colors.primaryColor,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
  text: {
    ...typography('BOLD', 14, 18),
    color: colors.buttonTextColor,
  },
  divider: { width: 1, height: 14, opacity: 0.6, backgroundColor: colors.buttonTextColor },
}));

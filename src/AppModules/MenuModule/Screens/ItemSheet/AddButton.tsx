/*
 * Draws the sheet's button: a word for what a press does, the total and, where an offer applies,
 * the former price struck through. `useAction` chooses the word and `formerPrice` works out the
 * old total. The spoken label is built from the same two, so it agrees with what is seen.
 * Quantities, prices and the press handler all come in as props; nothing is stored here.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { RefButton } from '#/K3VBaseModule/UI/CustomUI/RefButton/RefButton';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../MenuViewIds';
import { sheetText } from '../../Styles/sheetText';
import { getDualPrice } from '../../Utils/getDualPrice';
import { getOfferText } from '../../Utils/getOfferText';
import { SHEET, type SheetItem } from './sheetItem';

interface AddButtonProps {
  readonly item: SheetItem;
  readonly isEditing: boolean;
  readonly quantity: number;
  readonly inCart: number;
  readonly isAtMaximum: boolean;
  /** Of one, and of all. */
  readonly price: string;
  readonly total: string;
  /**
   * Changes the opacity alone. A dimmed button can still be pressed unless `disabled` is set too.
   */
  readonly isDimmed: boolean;
  readonly disabled: boolean;
  readonly onPress: () => void;
}

/**
 * While editing, a quantity of zero is tested first, because it means removal whatever the basket
 * holds.
 */
function useAction({ isEditing, quantity, inCart, isAtMaximum }: AddButtonProps) {
  const { REMOVE, OK, UPDATE, CONTINUE_TXT, ADD } = useTexts();
  if (!isEditing) return isAtMaximum ? CONTINUE_TXT : ADD;
  if (quantity === 0) return REMOVE;
  // A count of 0 in the basket is taken as 1. With 3 in the basket, 3 gives OK and 2 gives UPDATE;
  // with 0, a quantity of 1 gives OK.
  return quantity === (inCart || 1) ? OK : UPDATE;
}

/** What so many cost without the dish's offer; none while it changes nothing. */
function formerPrice({ item, isEditing, quantity, price }: AddButtonProps): string | undefined {
  // One alone never shows a former price, and neither does a dish being edited.
  const hasOffer = !isEditing && quantity >= 2 && getOfferText(item.offer) !== null;
  // The price is text and is made a number first: '4.50' three times gives '13.50'.
  return hasOffer ? (Number(price) * quantity).toFixed(2) : undefined;
}

function Price(props: AddButtonProps) {
  const { isEditing, quantity, total } = props;
  const styles = useStyles();
  const dualPrice = getDualPrice(total, useAppSelector(selectDualPricePercentage));
  // No price stands beside the word for removal, nor is a total of zero shown. The return comes
  // after the hooks, which must run in the same order at each render.
  if ((isEditing && quantity === 0) || isPriceZero(total)) return null;
  const former = formerPrice(props);
  return (
    <K3VText screenName={SHEET} id={VIEW_ID.ITEM_DETAIL_PRICE} style={styles.text}>
      {!isPriceZero(dualPrice) && `${dualPrice} / `}
      {former ? `${total}  ` : total}
      {former && <K3VText style={styles.former}>{former}</K3VText>}
    </K3VText>
  );
}

/** Puts the item into the basket, and says for how much. */
export function AddButton(props: AddButtonProps) {
  const styles = useStyles();
  const { WAS } = useTexts();
  const action = useAction(props).toUpperCase();
  // Follows `Price`, which shows nothing for a total of zero. Without a former price the label
  // stays undefined; with one, it reads the action, the total, and then the old price after the
  // text `WAS`.
  const former = isPriceZero(props.total) ? undefined : formerPrice(props);
  return (
    <RefButton
      aria-label={former && `${action} ${props.total}, ${WAS}${former}`}
      screenName={SHEET}
      id={VIEW_ID.ADD_TO_BASKET_BUTTON}
      disabled={props.disabled}
      opacity={props.isDimmed ? 0.4 : 1}
      style={styles.button}
      buttonTextStyle={styles.fill}
      onPress={props.onPress}
      title={
        <View style={styles.title}>
          <K3VText style={styles.text}>{action}</K3VText>
          <Price {...props} />
        </View>
      }
    />
  );
}

const useStyles = makeStyles((colors) => ({
  button: { flex: 1, minWidth: 70, height: 65, borderRadius: 8 },
  text: { ...sheetText('BOLD', 14, 24), letterSpacing: 1, color: colors.buttonTextColor },
  fill: { flex: 1 },
  title: {
    flexDirection: 'row',
    // Two prices beside a long word take a line of their own.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    marginHorizontal: 16,
  },
  former: { ...typography('REGULAR', 13), textDecorationLine: 'line-through' },
}));

/*
 * Shows one wallet transaction as a pressable line: name, optional transferred tag and date on the
 * left, signed amount and arrow on the right. The wording and the figure come from the transaction
 * helpers, whereas the list decides through two flags whether the date is held back and which name
 * is used. Both kinds of press hand the whole transaction back to the list.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { OfferFade } from '#/AppModules/MenuModule/Components/ItemSheet/OfferFade';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import {
  getTransactionName,
  getWalletFormattedDate,
  isDebit,
  plainAmount,
} from '../Utils/transactionTexts';
import { isTransferred } from '../Utils/transfers';
import type { WalletTransaction } from '../WalletModels';
import { SCREEN_NAME, VIEW_ID } from '../WalletViewIds';
import { DatePlaceHolder } from './DatePlaceHolder';

/**
 * One name for the row and the texts in it, so that they are all identified under the same screen.
 */
const screenName = SCREEN_NAME.WALLET_SCREEN;

interface WalletRowProps {
  readonly transaction: WalletTransaction;
  /** Its money is on its way to the card. */
  readonly isPending: boolean;
  /** By its takeaway, in place of its kind. */
  readonly isNamedByTakeaway: boolean;
  /**
   * Takes the transaction as an argument, so a list can pass one and the same function to all its
   * rows. A function made anew at each render of the list would defeat the memo around this row;
   * the same goes for onLongPress.
   */
  readonly onPress: (transaction: WalletTransaction) => void;
  readonly onLongPress: (transaction: WalletTransaction) => void;
}

/** One movement of money. */
export const WalletRow = memo(function WalletRow({
  transaction,
  isPending,
  isNamedByTakeaway,
  onPress,
  onLongPress,
}: WalletRowProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // Settles both the sign and the colour of the amount: a debit gets the minus text and the brand
  // colour, anything else a plus and the main text colour. plainAmount is put after that sign.
  const isMinus = isDebit(transaction);
  // A takeaway's name can be missing and then leaves the line empty; it doesn't fall back to the
  // kind of the transaction.
  const name = isNamedByTakeaway
    ? (transaction.name ?? '')
    : getTransactionName(transaction, texts);
  // The tag and the date are decided apart from each other: isPending replaces the date with a
  // grey bar and leaves the tag as it is.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.WALLET_LIST_ITEM}
      activeOpacity={0.5}
      style={styles.row}
      onPress={() => onPress(transaction)}
      onLongPress={() => onLongPress(transaction)}
    >
      <View style={styles.texts}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.WALLET_TYPE_TEXT}
          numberOfLines={1}
          style={styles.name}
        >
          {name}
        </K3VText>
        {isTransferred(transaction) && (
          <OfferFade style={styles.tag}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.WALLET_TRANSFERRED_TEXT}
              style={styles.tagText}
            >
              {texts.TRANSFERRED}
            </K3VText>
          </OfferFade>
        )}
        {isPending ? (
          <DatePlaceHolder />
        ) : (
          <K3VText screenName={screenName} id={VIEW_ID.WALLET_DATE_TEXT} style={styles.date}>
            {getWalletFormattedDate(transaction.date, false, texts)}
          </K3VText>
        )}
      </View>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.WALLET_AMOUNT_TEXT}
        style={[styles.amount, isMinus && { color: brandText(colors) }]}
      >
        {`${isMinus ? texts.MINUS : '+'}${plainAmount(transaction)}`}
      </K3VText>
      <K3VIcon name={FONT_ICON.RIGHT_ARROW_2} size={18} color={colors.textGrey} />
    </K3VTouchableOpacity>
  );
});

/**
 * The column of texts takes the room that the amount and the arrow leave, so a long name is cut
 * before it can push the amount away. Aligning to the start keeps the tag as narrow as its word.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 68,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 5 },
  name: { ...typography('BOLD', 15), color: colors.textMain },
  date: { ...typography('REGULAR', 13), color: colors.textGrey },
  tag: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 4 },
  tagText: { ...typography('BOLD', 11), color: colors.defaultBlack },
  amount: { ...typography('BOLD', 16), color: colors.textMain },
}));

/*
 * Draws a saved card as a row with the brand's picture, the masked number, a line on its expiry
 * and a button to delete it. It keeps no state and decides nothing about the card: the texts and
 * the expiry come ready from the parent, and a press on the button only calls `onDelete`. The
 * width of the window chooses between a framed tile and a row with a line below.
 */
import { View } from 'react-native';
import { CARD_TYPE } from '#/AppModules/ProfileModule/ProfileConstants';
import { SCREEN_NAME } from '#/AppModules/ProfileModule/ProfileViewIds';
import mastercard from '#/AppModules/QuickCheckoutModule/Images/card_mastercard.png';
import otherCard from '#/AppModules/QuickCheckoutModule/Images/card_other.png';
import visa from '#/AppModules/QuickCheckoutModule/Images/card_visa.png';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface CustomerCardDetailsProps {
  /**
   * May be missing; the picture for other cards is shown then.
   */
  readonly cardType: Text;
  /** With its last digits. */
  readonly number: string;
  /** As "01/28". */
  readonly expiry: string | null;
  /**
   * Told apart from `expiry`, since an expired card shows a warning in place of its date.
   */
  readonly isExpired: boolean;
  readonly onDelete: () => void;
}

/**
 * Looks for the brand anywhere in the type and in any case, so longer names match too. As the type
 * is put in lower case first, the `CARD_TYPE` values must be lower case to be found.
 */
function brandImage(cardType: Text) {
  const brand = cardType?.toLowerCase() ?? '';
  if (brand.includes(CARD_TYPE.VISA)) return visa;
  return brand.includes(CARD_TYPE.MASTERCARD) ? mastercard : otherCard;
}

/** One saved card of the list. */
export function CustomerCardDetails({
  cardType,
  number,
  expiry,
  isExpired,
  onDelete,
}: CustomerCardDetailsProps) {
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  const isWide = useIsWide();
  // The line below the number has three cases: expired shows the warning alone, a date that still
  // holds is shown with its label, and no date leaves the line out. The button's label includes
  // the number, because a screen reader would otherwise read the same words on every row.
  return (
    <View style={[styles.row, isWide ? styles.card : styles.divided]}>
      <K3VImage source={brandImage(cardType)} resizeMode="contain" style={styles.brand} />
      <View style={styles.texts}>
        <K3VText
          screenName={SCREEN_NAME.SAVED_CARD_DETAILS}
          id="card_details_text"
          style={styles.number}
        >
          {number}
        </K3VText>
        {isExpired && <K3VText style={styles.expired}>{texts.CARD_EXPIRED}</K3VText>}
        {!isExpired && expiry && (
          <K3VText style={styles.expiry}>{`${texts.VALID_THROUGH} ${expiry}`}</K3VText>
        )}
      </View>
      <K3VTouchableOpacity
        aria-label={`${texts.APP_DELETE}: ${number}`}
        style={styles.delete}
        onPress={onDelete}
      >
        <K3VIcon icon={FONT_ICON.DELETE} size={25} color={colors.black} />
      </K3VTouchableOpacity>
    </View>
  );
}

/**
 * `row` sets the colour of the border but no width, so a line appears only together with `divided`
 * or `card`. `flex: 1` on the texts pushes the button to the far edge.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingLeft: 16,
    borderColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  divided: { borderBottomWidth: 1 },
  card: { margin: 8, borderWidth: 1, borderRadius: 14 },
  brand: { width: 40, height: 30 },
  texts: { flex: 1, gap: 2 },
  number: typography('SEMI_BOLD', 16),
  expiry: { ...typography('REGULAR', 13), color: colors.textGrey },
  expired: { ...typography('REGULAR', 13), color: colors.borderRed },
  delete: { width: 56, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
}));

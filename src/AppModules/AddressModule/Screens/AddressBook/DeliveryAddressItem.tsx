/*
 * Draws one saved address as two press targets side by side: the icon with its text, and a delete
 * button. The row keeps no state and changes nothing itself; a press hands the whole record to the
 * matching callback. The ready-made address line is shown as text and also goes into the test ids
 * and the delete button's label. Screen width decides between a divided row and a bordered card.
 */
import { View } from 'react-native';
import { SCREEN_NAME, VIEW_ID } from '#/AppModules/ProfileModule/ProfileViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { brandText, brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { AddressRecord } from '../../AddressModels';
import { dynamicIcon } from '../../AddressViewConstants';

interface DeliveryAddressItemProps {
  readonly item: AddressRecord;
  /** The address in one line. */
  readonly address: string;
  readonly handleAddressClickedAction: (address: AddressRecord) => void;
  /**
   * Called on the press itself, without a question to the user, so the owner of the list has to
   * ask for confirmation.
   */
  readonly handleDeleteOption: (address: AddressRecord) => void;
}

const SCREEN = SCREEN_NAME.DELIVERY_ADDRESS;

/**
 * Cuts at 10 characters but only from a length of 16, so a label of 15 stays whole. "Grandmother's
 * house" has 19 and becomes "Grandmothe...".
 */
const shortened = (label: string) => (label.length > 15 ? `${label.slice(0, 10)}...` : label);

export function DeliveryAddressItem({
  item,
  address,
  handleAddressClickedAction,
  handleDeleteOption,
}: DeliveryAddressItemProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // Also sets the address's line limit: beside a label on a narrow screen it gets one line,
  // otherwise two.
  const isWide = useIsWide();
  return (
    <K3VView
      screenName={SCREEN}
      id={VIEW_ID.BACKGROUND_VIEW}
      style={[styles.row, isWide ? styles.card : styles.divided]}
    >
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.EDIT_ADDRESS}
        activeOpacity={1}
        onPress={() => handleAddressClickedAction(item)}
        style={styles.content}
      >
        <View style={styles.badge}>
          <K3VIcon name={iconOf(item)} size={20} color={brandText(colors)} />
        </View>
        <View style={styles.texts}>
          {item.label ? <K3VText style={styles.label}>{shortened(item.label)}</K3VText> : null}
          <K3VText
            screenName={SCREEN}
            id={address + VIEW_ID.ADDRESS_TEXT}
            numberOfLines={item.label && !isWide ? 1 : 2}
            style={styles.address}
          >
            {address}
          </K3VText>
        </View>
      </K3VTouchableOpacity>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={address + VIEW_ID.DELETE_TOUCHABLE}
        aria-label={`${texts.APP_DELETE}: ${address}`}
        onPress={() => handleDeleteOption(item)}
        style={styles.delete}
      >
        <K3VIcon
          screenName={SCREEN}
          id={address + VIEW_ID.DELETE_ADDRESS_BTN}
          name={FONT_ICON.DELETE}
          size={20}
          color={colors.black}
        />
      </K3VTouchableOpacity>
    </K3VView>
  );
}

/**
 * Compares building_type with the keys exactly, including case, so a missing or unknown type gets
 * the icon of Others. Searching the entries also keeps inherited names such as "toString" from
 * matching, which plain indexing would not.
 */
const iconOf = ({ building_type }: AddressRecord) =>
  Object.entries(dynamicIcon).find(([type]) => type === building_type)?.[1] ?? dynamicIcon.Others;

// The ring of keyboard focus would be cut off at the edge of the row.
const focusable = { outlineOffset: -4 };

/**
 * The row style comes first and card or divided after it, so a card's minHeight of 96 replaces the
 * row's 72. content takes the width that the 56 of delete leaves, and both stretch to the full
 * height of the row because it sets no alignItems. Both press targets spread focusable, so a new
 * one in this row needs it too.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    borderColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  divided: { borderBottomWidth: 1 },
  card: { minHeight: 96, margin: 8, borderWidth: 1, borderRadius: 14 },
  content: {
    ...focusable,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingLeft: 16,
    paddingVertical: 12,
  },
  badge: {
    ...circle(40),
    backgroundColor: brandTint(colors),
  },
  texts: { flex: 1, gap: 2 },
  label: { ...typography('BOLD', 16), textTransform: 'capitalize' },
  address: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  delete: { ...focusable, width: 56, alignItems: 'center', justifyContent: 'center' },
}));

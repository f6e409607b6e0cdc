/*
 * Draws a header button with a pin, one line of address and an arrow; pressing it calls
 * openTakeawaySearch. The text comes from the store and falls through from the order's address to
 * the selected one, then the postcode, then a prompt.
 */
import { Text, useWindowDimensions } from 'react-native';
import { getTakeawayHeaderAddress } from '#/AppModules/AddressModule/Utils/getTakeawayHeaderAddress';
import { openTakeawaySearch } from '#/AppModules/AddressModule/Utils/openTakeawaySearch';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useHeaderStyles } from './useHeaderStyles';

interface AddressComponentProps {
  /** Beside an order that is being brought: shows where to. */
  readonly isOfOrder?: boolean;
}

/** Where the order goes to; a press chooses another place. */
export function AddressComponent({ isOfOrder }: AddressComponentProps) {
  const styles = useHeaderStyles();
  const colors = useColors();
  // A fifth of this, held between 190 and 280, caps the button below: 800 gives 160 and so 190,
  // 1200 gives 240, 1600 gives 320 and so 280.
  const { width } = useWindowDimensions();
  const texts = useTexts();
  const address = useAppSelector((state) => state.addressState.selectedAddress);
  const postcode = useAppSelector((state) => state.takeawayListReducer.selectedPostcode);
  // Read whether or not isOfOrder is set, since a hook can't be called conditionally.
  const ordered = getTakeawayHeaderAddress(
    useAppSelector((state) => state.addressState.deliveryAddress),
  );
  const searched = getTakeawayHeaderAddress(address) || postcode;
  // An empty text is passed over like a missing one. Without isOfOrder the delivery address is
  // left out even when there is one.
  const text = (isOfOrder && ordered) || searched || texts.SELECT_ADDRESS;
  // The menu beside it needs the rest.
  const maxWidth = Math.max(190, Math.min(280, width / 5));
  return (
    <K3VTouchableOpacity
      screenName="header"
      id={`post_code_${text}`}
      style={[styles.address, { maxWidth }]}
      onPress={openTakeawaySearch}
    >
      <K3VIcon name={FONT_ICON.MAP_FILL} size={22} color={colors.primaryColor} />
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.addressText}>
        {text}
      </Text>
      <K3VIcon
        screenName="header"
        id="arrow_down_icon"
        name={FONT_ICON.ARROW_DOWN}
        size={18}
        color={colors.textMain}
      />
    </K3VTouchableOpacity>
  );
}

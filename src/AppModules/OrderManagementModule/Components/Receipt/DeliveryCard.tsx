/*
 * Shows a delivery address as a card that unfolds to reveal the children given to it. One hook
 * works out the address texts from the receipt in the store, and the other owns the open state and
 * the height animation. Whether there is a building text goes from the first hook into the second,
 * because it changes the heights to move between.
 */
import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { addressFormaterSelector } from '#/AppModules/AddressModule/AddressConfigSelectors';
import { getFormattedFullAddress } from '#/AppModules/AddressModule/Utils/addressLines';
import {
  addressBuildingTypeFormat,
  getExisitngAddressDataWithFormat,
} from '#/AppModules/AddressModule/Utils/addressTexts';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { selectReceiptCustomer } from '../../OrderReceiptSelectors';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;

/**
 * Heights without the room for a building text, which `BUILDING` adds on top in both states. A
 * plain address goes from 40 to 100; one with a building goes from 40 + 30 = 70 to 80 + 30 = 110.
 */
const CLOSED = 40;
const OPEN = 100;
const OPEN_WITH_BUILDING = 80;
const BUILDING = 30;
const MOVE_MS = 100;

/** The address, and how to find the door where that is known. */
function useAddress() {
  const texts = useTexts();
  const templates = useAppSelector(addressFormaterSelector);
  const address = useAppSelector((state) => selectReceiptResponse(state)?.delivery_address);
  // May be missing; the spread below then gives an empty object to format.
  const customer = useAppSelector(selectReceiptCustomer);
  // Older orders have only the customer's, and a list in its place.
  if (!isRecord(address))
    return { line: getExisitngAddressDataWithFormat({ ...customer }), building: undefined };
  // `building` can be undefined here or, once trimmed, empty. The card treats both as no building,
  // for the text as well as for the heights.
  const record: ServerRecord = address;
  return {
    line: getFormattedFullAddress(record, templates),
    building: addressBuildingTypeFormat(record, true, texts)?.trim(),
  };
}

/** Moves between the heights, and then leaves room for a text that needs more. */
function useUnfolding(hasBuilding: boolean) {
  const [isOpen, setIsOpen] = useState(false);
  const [isMoving, setIsMoving] = useState(false);
  // Created in a state initialiser so that the same animated value lasts across renders; a fresh
  // one each time would lose the position of a running move.
  const [height] = useState(() => new Animated.Value(CLOSED));
  // Kept out of the animated value, so a building text that turns up later changes the height at
  // once, without a move of its own.
  const more = hasBuilding ? BUILDING : 0;
  const opened = hasBuilding ? OPEN_WITH_BUILDING : OPEN;

  // `isOpen` is still the value from before the press throughout this function, so true means that
  // the card is closing and the target is `CLOSED`.
  function toggle() {
    setIsOpen(!isOpen);
    // With reduced motion no animation starts, and the card takes its new resting height directly.
    if (prefersReducedMotion()) return;
    setIsMoving(true);
    const toValue = isOpen ? CLOSED : opened;
    // The native driver cannot animate layout properties such as `height`, so this one has to run
    // in JavaScript.
    const move = Animated.timing(height, { toValue, duration: MOVE_MS, useNativeDriver: false });
    move.start(() => setIsMoving(false));
  }
  // During a move the height is exact and the overflow hidden, so details that do not fit yet stay
  // out of sight. At rest it is only a minimum, so a long address or extra facts can stretch the
  // card instead of being cut off.
  const style = isMoving
    ? { height: Animated.add(height, more), overflow: 'hidden' as const }
    : { minHeight: (isOpen ? opened : CLOSED) + more };
  return { isOpen, toggle, style };
}

/** Where the order goes; a press unfolds the rest. */
export function DeliveryCard({ children }: { readonly children: ReactNode }) {
  // Both touchables call the same `toggle`, but the innermost one under the finger takes the
  // press, so a press on the row toggles once. A button among the children keeps its presses for
  // itself in the same way.
  const styles = useStyles();
  const shared = useReceiptStyles();
  const { secondary_color } = useColors();
  const { line, building } = useAddress();
  const { isOpen, toggle, style } = useUnfolding(Boolean(building));
  return (
    // The row inside is the button for a screen reader: what unfolds holds a button of its own.
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.COLLAPSIBLE_DELIVERY_ADDRESS}
      role="none"
      accessible={false}
      focusable={false}
      activeOpacity={1}
      style={styles.card}
      onPress={toggle}
    >
      <Animated.View style={style}>
        <K3VTouchableOpacity aria-expanded={isOpen} style={styles.row} onPress={toggle}>
          <K3VIcon
            screenName={screenName}
            id={FONT_ICON.DELIVERY}
            name={FONT_ICON.DELIVERY}
            size={25}
            color={secondary_color}
          />
          <K3VText screenName={screenName} id={VIEW_ID.ADDRESS} style={[shared.text, styles.text]}>
            {building ? `${line}\n${building}` : line}
          </K3VText>
          <K3VIcon
            screenName={screenName}
            id={isOpen ? VIEW_ID.ARROW_UP : VIEW_ID.ARROW_DOWN}
            name={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
            size={22}
          />
        </K3VTouchableOpacity>
        {isOpen && <View style={styles.details}>{children}</View>}
      </Animated.View>
    </K3VTouchableOpacity>
  );
}

/**
 * The card's padding lies outside the animated view and is not part of the heights above: folded,
 * a one-line address without a building takes 12 + 40 + 12 = 64.
 */
const useStyles = makeStyles((colors) => ({
  card: { padding: 12, borderRadius: 12, backgroundColor: colors.greyDark },
  row: { minHeight: CLOSED, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
  details: { padding: 8, rowGap: 2 },
}));

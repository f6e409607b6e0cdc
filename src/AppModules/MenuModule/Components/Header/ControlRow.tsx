/*
 * Lays out up to three controls in one row of the menu's header: the order type, the schedule and
 * the group order. Selectors decide which of them are there, and the label rules then share out
 * the width of a small screen, where a control may shrink to its icon. The controls ask the same
 * hooks for these rules, so each knows what room its neighbours take without being told by the
 * row. A change to one control's condition therefore has to reach the label rules too.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectGroupOrderName } from '#/AppModules/BasketModule/BasketGroupSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useAreSlotsComing } from '#/AppModules/PreorderModule/Components/useAreSlotsComing';
import { getOrderVolumeOnPreOrderSlots } from '#/AppModules/PreorderModule/PreorderActions';
import {
  selectUIPeorderSlot,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { RenderSubLabel } from '#/AppModules/QuickCheckoutModule/Components/RenderSubLabel';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupOrderConfig } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getOrderDisplayOptions } from '#/K3VBaseModule/Utils/Menus';
import {
  selectCanSchedule,
  selectHasGroupOrderHere,
  selectHasOneType,
  selectNeedsOnlySlot,
} from '#/YumviaApp/TakeawayListModule/Components/OrderType/toggleSelectors';
import { useSchedulePress } from '../../Hooks/useStorePresses';
import { VIEW_ID } from '../../MenuViewIds';
import { useTakeAwayInfoBarStyle } from '../../Styles/TakeAwayInfoBarStyle';
import { openGroupOrder } from '../../Utils/openGroupOrder';
import { SelectedOrderTypeComponent } from '../TopBar/SelectedOrderTypeComponent';
import { StoreStatusIndicator } from '../TopBar/StoreStatusIndicator';

/**
 * At a table the order type counts as not single, and group orders are not offered.
 */
const isAtTable = ({ addressState }: RootState) =>
  addressState.selectedTAOrderType === ORDER_TYPE.RESTAURANT;

/** One order type alone is told, not chosen. */
const selectIsSingleType = (state: RootState): boolean =>
  !isAtTable(state) && selectHasOneType(state);

/**
 * Used both to keep the schedule's place and to draw its button, so the two agree on whether the
 * store takes pre-orders.
 */
const selectTakesPreOrders = (state: RootState): boolean =>
  isPreOrderEnabled(selectStoreConfigResponse(state)?.preorder);

/** The schedule has its place from the start, or the others would shrink when the times come. */
function useHasSchedulePlace() {
  // While the times are still coming, a place is kept only if the store takes pre-orders and
  // nothing but the slot is lacking. The button drawn there is disabled until scheduling is
  // possible.
  const areSlotsComing = useAreSlotsComing();
  return useAppSelector(
    (state) =>
      selectCanSchedule(state) ||
      (areSlotsComing && selectTakesPreOrders(state) && selectNeedsOnlySlot(state)),
  );
}

/**
 * Needs the group order configuration, and gives way to an order at a table or for an event.
 */
const selectShowsGroup = (state: RootState): boolean =>
  Boolean(selectGroupOrderConfig(state)) &&
  !isAtTable(state) &&
  !selectSelectedEventOrderFlow(state);

/** On a narrower phone a label cuts the toggle's texts off. */
const WIDTH_FOR_LABEL = 390;
/** For a long one beside the toggle and another button the phone has to be turned. */
const WIDTH_FOR_LONG_LABEL = 600;

/** So many letters fit into the group button's two lines beside the toggle and the schedule. */
const MOST_LETTERS = 12;

/** The schedule's label is one word: with more letters its button has to be wider. */
const MOST_LETTERS_OF_WORD = 8;

/** From here on "Collection" and the buttons don't fit beside each other on a phone. */
const LARGE_TEXT = 1.2;

/**
 * Only small screens count, and the limit itself is still normal: 1.2 is not large, 1.3 is.
 */
function useHasLargeText() {
  const { fontScale } = useWindowDimensions();
  const { isSmallScreenMode } = useScreenModes();
  return isSmallScreenMode && fontScale > LARGE_TEXT;
}

/**
 * The length is that of the text in the language in use, and it can change when a group order
 * starts here. Twelve letters are still short, thirteen are long.
 */
function useGroupLabel() {
  const texts = useTexts();
  const runsHere = useAppSelector(selectHasGroupOrderHere);
  const label = runsHere ? texts.GO_EDIT_GROUP_ORDER : texts.GO_GROUP_ORDER;
  return { label, isLong: label.length > MOST_LETTERS };
}

/**
 * Once a slot is chosen the word is no longer what the label has to hold, so its length stops
 * counting.
 */
function useHasLongSchedule() {
  const { SCHEDULE } = useTexts();
  const slot = useAppSelector(selectUIPeorderSlot);
  return !slot && SCHEDULE.length > MOST_LETTERS_OF_WORD;
}

/** On a small screen there isn't room for every label. */
function useShownLabels() {
  const { width } = useWindowDimensions();
  const { isSmallScreenMode } = useScreenModes();
  const runsHere = useAppSelector(selectHasGroupOrderHere);
  const slot = useAppSelector(selectUIPeorderSlot);
  const countryId = useAppSelector((state) => selectS3Response(state)?.country?.id);
  const isSingle = useAppSelector(selectIsSingleType);
  const hasSchedule = useHasSchedulePlace();
  const hasGroups = useAppSelector(selectGroupOrderConfig);
  const { isLong } = useGroupLabel();
  const hasLongSchedule = useHasLongSchedule();
  // These are only wishes; the presence of the neighbours and the width decide below whether they
  // can be met.
  const shown = getOrderDisplayOptions(runsHere, slot, countryId, isSingle);
  // True when at least one of the three controls is absent or, as a single order type, isn't a
  // toggle, which leaves room for the others.
  const isHalfEmpty = isSingle || !hasSchedule || !hasGroups;
  // A short label in a half empty row fits at any width. A long one there, or a short one in a
  // full row, needs 390; a long one in a full row needs 600. So at a width of 400 a full row has
  // room for a group label of 12 letters, but not for one of 13.
  function fits(isLongLabel: boolean) {
    if (isHalfEmpty && !isLongLabel) return true;
    return width >= (isHalfEmpty || !isLongLabel ? WIDTH_FOR_LABEL : WIDTH_FOR_LONG_LABEL);
  }
  // A time that was chosen is told nowhere else.
  const fitsSchedule = Boolean(slot) || fits(hasLongSchedule);
  // Beyond small screens the schedule and the group have their labels in any case. On a small one
  // a label needs both a wish, or the absence of the other button, and the room. In a full row 375
  // wide the group shows only its icon, while the schedule may keep its label if a slot is chosen.
  return {
    orderType: shown.orderTypeShowText || !hasSchedule,
    schedule: !isSmallScreenMode || ((shown.scheduleShowText || !hasGroups) && fitsSchedule),
    group: !isSmallScreenMode || ((shown.groupShowText || !hasSchedule) && fits(isLong)),
  };
}

/**
 * The order matters: a tablet held upright has one style with or without a label, and only then
 * does the missing label count. This calls hooks, so components must call it on every render,
 * ahead of any early return.
 */
function useButtonStyle(hasLabel: boolean) {
  const styles = useTakeAwayInfoBarStyle();
  const { isTabletPortraitMode } = useScreenModes();
  const hasLargeText = useHasLargeText();
  if (isTabletPortraitMode) return styles.tabGroupOrderButton;
  if (!hasLabel) return styles.groupOrderButtonIconStyle;
  return [styles.groupOrderButton, hasLargeText && styles.wideAsLabel];
}

function OrderTypeArea() {
  const styles = useTakeAwayInfoBarStyle();
  const { isSmallScreenMode, isTabletPortraitMode } = useScreenModes();
  const isSingle = useAppSelector(selectIsSingleType);
  const hasLargeText = useHasLargeText();
  const labels = useShownLabels();
  // With nothing to choose, the store's status takes the toggle's place. The toggle's styles below
  // would keep width for a control that isn't there.
  if (isSingle) {
    const onOthers = isTabletPortraitMode
      ? styles.TabOrderTypeContainer
      : styles.singleOrderTypeContainerStyle;
    return (
      <View style={!isSmallScreenMode && onOthers}>
        <StoreStatusIndicator
          showText={false}
          wrapperStyle={isTabletPortraitMode && { width: '100%' }}
        />
      </View>
    );
  }
  const onSmallScreen = labels.orderType
    ? styles.mobileOrderTypeContainer
    : styles.mobileOrderTypeSmallContainer;
  const onOthers = isTabletPortraitMode
    ? styles.TabOrderTypeContainer
    : styles.alignCenterContainer;
  return (
    <View
      style={[isSmallScreenMode ? onSmallScreen : onOthers, hasLargeText && styles.largeTextToggle]}
    >
      <SelectedOrderTypeComponent />
    </View>
  );
}

function ScheduleButton() {
  const styles = useTakeAwayInfoBarStyle();
  const texts = useTexts();
  const { black } = useColors();
  const { isSmallScreenMode } = useScreenModes();
  const slot = useAppSelector(selectUIPeorderSlot);
  const { schedule: hasLabel } = useShownLabels();
  const isLong = useHasLongSchedule();
  const openSchedule = useSchedulePress();
  // The button can be on the screen before this is true, as it holds the place while the times
  // load. Until then it is dimmed and can't be pressed.
  const canSchedule = useAppSelector(selectCanSchedule);
  return (
    <K3VTouchableOpacity
      webID={VIEW_ID.SCHEDULE_BUTTON}
      aria-label={hasLabel ? undefined : texts.SCHEDULE}
      disabled={!canSchedule}
      style={[
        useButtonStyle(hasLabel),
        isSmallScreenMode && hasLabel && isLong && styles.wideAsLabel,
        !canSchedule && { opacity: 0.5 },
      ]}
      onPress={openSchedule}
    >
      <K3VIcon icon={slot ? FONT_ICON.TIMER_FILL : FONT_ICON.TIMER} size={25} color={black} />
      {hasLabel && (
        <RenderSubLabel
          isFromMenuScreen
          isMoreOption
          numberOfLines={isSmallScreenMode ? 2 : 1}
          customTextStyle={styles.scheduleBtnLabel}
        />
      )}
    </K3VTouchableOpacity>
  );
}

/** Who has joined a group sees its name; everybody else can start one. */
function GroupOrderButton() {
  const styles = useTakeAwayInfoBarStyle();
  const { black } = useColors();
  const { isSmallScreenMode } = useScreenModes();
  const runsHere = useAppSelector(selectHasGroupOrderHere);
  const { label, isLong } = useGroupLabel();
  const isParticipant = useAppSelector(selectGroupParticipant);
  const name = useAppSelector(selectGroupOrderName);
  const { group: hasLabel } = useShownLabels();
  // Taken before the participant's early return, since a hook must not be skipped between renders.
  const buttonStyle = useButtonStyle(hasLabel);
  if (isParticipant) {
    // A participant never gets the button, not even while the group's name is missing; then the
    // place stays empty.
    if (!isValidString(name)) return null;
    return (
      <View style={styles.groupOrderName}>
        <K3VText numberOfLines={1} style={styles.groupOrderNameText}>
          {name}
        </K3VText>
      </View>
    );
  }
  // The current page is asked for at the press, not while drawing, so it is the one the customer
  // is on at that moment.
  return (
    <K3VTouchableOpacity
      aria-label={label}
      style={[buttonStyle, isSmallScreenMode && hasLabel && isLong && styles.longLabelButton]}
      onPress={() => openGroupOrder(getCurrentPageFromNavigation())}
    >
      <K3VIcon
        icon={runsHere ? FONT_ICON.EDIT : FONT_ICON.ORDER_STATUS_CROWDED}
        size={25}
        color={black}
      />
      {hasLabel && (
        <K3VText numberOfLines={isSmallScreenMode ? 2 : 1} style={styles.groupOrderText}>
          {label}
        </K3VText>
      )}
    </K3VTouchableOpacity>
  );
}

/** How full the chosen day is by now. */
function useSlotVolume() {
  const dispatch = useAppDispatch();
  const slot = useAppSelector(selectUserSelectedPreorderSlot);
  // An effect event reads the latest slot without making it a dependency of the effect.
  const askOnce = useEffectEvent(() => {
    // The slot gets seconds at its end: one that ends in 18:30 is sent with 18:30:00. Without a
    // chosen slot nothing is asked.
    if (isValidString(slot)) dispatch(getOrderVolumeOnPreOrderSlots(`${slot}:00`));
  });
  // The empty list makes this run when the row mounts and not again when another slot is chosen.
  useEffect(() => askOnce(), []);
}

/** How, when and with whom the order is had. */
export function ControlRow() {
  const styles = useTakeAwayInfoBarStyle();
  const showsOrderType = useAppSelector(
    (state) => !selectGroupParticipant(state) && !selectSelectedEventOrderFlow(state),
  );
  const takesPreOrders = useAppSelector(selectTakesPreOrders);
  const isParticipant = useAppSelector(selectGroupParticipant);
  const hasSchedule = useHasSchedulePlace();
  const showsGroup = useAppSelector(selectShowsGroup);
  const hasLargeText = useHasLargeText();
  // Stands above the early return, so the volume is asked for even when the row itself draws
  // nothing.
  useSlotVolume();
  // The schedule needs no test here. Without an order type but with a group the customer is a
  // participant, who sees only the group's name; in an event order neither is there, and the
  // schedule goes with them.
  if (!showsOrderType && !showsGroup) return null;
  return (
    <View style={[styles.headerSubContainerStyle, hasLargeText && styles.largeTextRows]}>
      {showsOrderType && <OrderTypeArea />}
      {takesPreOrders && !isParticipant && hasSchedule && <ScheduleButton />}
      {showsGroup && <GroupOrderButton />}
    </View>
  );
}

/*
 * Draws a row with the chosen building type and a modal list for changing it. A timer can open the
 * list by itself, and a choice goes into the form through change. Closing then runs in stages: the
 * modal hides, its hide callback raises a counter, and an effect on that counter moves the focus
 * to the next input. While no type is chosen, the list can't be dismissed.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { dialogSurface, sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { typedSize } from '#/platform/ui/textField';
import { dynamicIcon, SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { chooseBuilding } from './addressForm';
import type { FieldMap } from './fields';
import type { ChangeForm } from './useAddressForm';
import { HALF_WHEN_WIDE } from './useFormStyles';
import type { Inputs } from './useInputs';

interface BuildingTypeProps {
  readonly fieldMap: FieldMap;
  /**
   * A key of fieldMap, or undefined while nothing is chosen. It marks the selected radio and
   * decides whether the list may be dismissed.
   */
  readonly current?: string;
  /** Opens the chooser by itself, soon after the screen. */
  readonly asks: boolean;
  /**
   * False while another screen covers this one. The modal is then hidden, but isOpen keeps its
   * value, so the list comes back with the screen.
   */
  readonly isInFront: boolean;
  /** The input that goes on from the choice. */
  readonly nextInput?: string;
  readonly inputs: Inputs;
  readonly change: ChangeForm;
}

const SCREEN = SCREEN_NAME.ADD_ADDRESS;
/**
 * The wider type admits that a building may have no icon of its own, which makes the fallback to
 * Others necessary where the list is drawn.
 */
const ICONS: Readonly<Record<string, IconName | undefined>> = dynamicIcon;

/** On phones the screen has slid in by then. */
const ASKS_AFTER_MS = 800;

/** The row that names the building type, and its chooser. */
export const BuildingType = memo(function BuildingType(props: BuildingTypeProps) {
  const { fieldMap, current, asks, isInFront, nextInput, inputs, change } = props;
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const { bottom } = useSafeAreaInsets();
  const isWide = useIsWide();
  const [isOpen, setIsOpen] = useState(false);
  // Counts finished closings instead of holding a flag, so that each one changes the value and
  // runs the focus effect again.
  const [closings, setClosings] = useState(0);

  // An effect event reads the props of the moment the timer fires. If asks has turned false during
  // the wait, the list stays shut.
  const ask = useEffectEvent(() => asks && setIsOpen(true));
  // Runs once per mount. Leaving the screen early clears the timer, so nothing opens after the
  // form is gone. The web waits 0 ms, which still puts the opening after the first render.
  useEffect(() => {
    const timer = setTimeout(() => ask(), isWeb() ? 0 : ASKS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // The chooser holds the focus until it is gone; who is in a field by then stays there.
  const goOn = useEffectEvent(() => {
    // nextInput is read after the choice has been drawn, so it can name a field that only the new
    // building type brings.
    if (!inputs.isFocused()) inputs.focus(nextInput);
  });
  // The count is 0 on mount, and the check keeps that first run from taking the focus. The first
  // closing makes it 1 and lets goOn run.
  useEffect(() => {
    if (closings > 0) goOn();
  }, [closings]);

  // Texts are looked up by the upper-case key, so "Flat" is searched as "FLAT". A building without
  // a text shows its raw key.
  const nameOf = (building: string) => texts.findText(building.toUpperCase()) ?? building;
  // Without a choice there is nothing to go on with, and a browser's "back" leaves the form.
  const close = current ? () => setIsOpen(false) : undefined;
  // The form changes first and the list closes in the same update. The focus isn't moved here,
  // because the modal is still on screen; that waits for its hide callback and goOn.
  function choose(building: string) {
    change((form) => chooseBuilding(form, building));
    setIsOpen(false);
  }

  return (
    <Grid.Column size={HALF_WHEN_WIDE}>
      <K3VTouchableOpacity style={styles.box} onPress={() => setIsOpen(true)}>
        <View style={styles.fill}>
          <K3VText style={styles.caption}>{texts.ADDRESS_BUILDING_TYPE}</K3VText>
          {current && <K3VText style={styles.name}>{nameOf(current)}</K3VText>}
        </View>
        <K3VIcon icon={FONT_ICON.ARROW_DOWN} size={20} color={colors.textGrey} />
      </K3VTouchableOpacity>
      <K3VModalWrapper
        isVisible={isOpen && isInFront}
        aria-label={texts.ADDRESS_BUILDING_TYPE_CHOOSE}
        animationIn={isWide ? 'zoomIn' : 'fadeInUp'}
        style={!isWide && styles.atBottom}
        onBackdropPress={close}
        onRequestClose={close}
        onModalHide={() => setClosings((count) => count + 1)}
      >
        <View style={[isWide ? styles.dialog : styles.sheet, { paddingBottom: 12 + bottom }]}>
          <K3VText
            screenName={SCREEN}
            id={VIEW_ID.BUILDING_TYPE_TEXT}
            role="heading"
            style={styles.title}
          >
            {texts.ADDRESS_BUILDING_TYPE_CHOOSE}
          </K3VText>
          <ScrollView role="radiogroup" aria-label={texts.ADDRESS_BUILDING_TYPE}>
            {Object.keys(fieldMap).map((building) => (
              <Choice
                key={building}
                name={nameOf(building)}
                icon={ICONS[building] ?? dynamicIcon.Others}
                isChosen={building === current}
                onPress={() => choose(building)}
              />
            ))}
          </ScrollView>
        </View>
      </K3VModalWrapper>
    </Grid.Column>
  );
});

/**
 * Plain values for one row of the list. The parent has already resolved the name and the icon, so
 * Choice needs neither the field map nor the form.
 */
interface ChoiceProps {
  readonly name: string;
  readonly icon: IconName;
  readonly isChosen: boolean;
  readonly onPress: () => void;
}

/**
 * One radio row. Selection shows in three ways, by background, bold name and check icon, and
 * aria-checked tells screen readers the same, so all four must follow isChosen.
 */
function Choice({ name, icon, isChosen, onPress }: ChoiceProps) {
  const styles = useStyles();
  const { primaryColor } = useColors();
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={VIEW_ID.BUILDING_TYPE_VIEW}
      role="radio"
      aria-checked={isChosen}
      style={[styles.choice, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <K3VIcon screenName={SCREEN} id={VIEW_ID.BUILDING_TYPE_ICON} icon={icon} size={24} />
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.BUILDING_TYPE_TEXT}
        style={[styles.choiceName, isChosen && styles.chosenName]}
      >
        {name}
      </K3VText>
      <K3VIcon
        screenName={SCREEN}
        id={VIEW_ID.BUILDING_TYPE_CHECK}
        icon={isChosen ? FONT_ICON.NOTIFY_SUCCESS : FONT_ICON.RADIO_BUTTON_UNSELECTED}
        size={24}
        color={primaryColor}
      />
    </K3VTouchableOpacity>
  );
}

/**
 * Both surfaces may shrink to the height they are given, which leaves a long list to scroll inside
 * them. The sheet sits at the bottom edge without margins, while the dialog is centred and at most
 * 420 wide.
 */
const useStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginBottom: 24,
    paddingHorizontal: 12,
    borderWidth: 1.5,
    borderRadius: 4,
    borderColor: colors.borderColor,
  },
  caption: { ...typography('REGULAR', 12), color: colors.textGrey },
  name: { ...typography('MEDIUM', typedSize(14)), color: colors.textMain },
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: { ...sheetSurface(colors), flexShrink: 1 },
  dialog: {
    ...dialogSurface(colors),
    flexShrink: 1,
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    borderRadius: 12,
  },
  title: { ...typography('SEMI_BOLD', 18), color: colors.textMain, padding: 20 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 54,
    paddingHorizontal: 20,
    outlineOffset: -3,
  },
  chosen: { backgroundColor: colors.backgroundGrey },
  choiceName: { ...typography('REGULAR', 15), flex: 1, color: colors.textMain },
  chosenName: typography('BOLD'),
}));

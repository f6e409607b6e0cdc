import { Text, View } from 'react-native';
import { VIEW_ID } from '#/AppModules/AddressModule/AddressViewConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { ServedOrderType } from '../../Utils/takeawayStatus';
import { selectIsSideLocked, selectWaitingText } from './toggleSelectors';

interface SideProps {
  readonly screenName: string;
  readonly id: string;
  readonly icon: IconName;
  readonly label: string;
  readonly labelId: string;
  readonly waiting?: { readonly id: string; readonly text: string };
  readonly isSelected: boolean;
  readonly isDisabled: boolean;
  readonly hidesTexts?: boolean;
  readonly onPress?: () => void;
}

const LONGEST_ON_SMALL_SCREENS = 10;

const shortened = (text: string) =>
  text.length > LONGEST_ON_SMALL_SCREENS ? `${text.slice(0, LONGEST_ON_SMALL_SCREENS)}...` : text;

function Side({ screenName, label, waiting, isSelected, isDisabled, ...props }: SideProps) {
  const styles = useStyles();
  const colors = useColors();
  const { isSmallScreenMode } = useScreenModes();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={isSelected ? `${props.id}${VIEW_ID.SELECTED}` : props.id}
      role="radio"
      aria-checked={isSelected}
      aria-label={waiting?.text ? `${label}, ${waiting.text}` : label}
      disabled={isDisabled}
      activeOpacity={isSelected ? 1 : 0.6}
      style={[styles.toggleBtn, isDisabled && !isSelected && styles.disabled]}
      onPress={props.onPress}
    >
      <View style={styles.margin} />
      <K3VIcon
        icon={props.icon}
        size={20}
        color={isSelected ? brandText(colors) : colors.textMain}
      />
      {!props.hidesTexts && (
        <View style={styles.toggleText}>
          <Text
            {...setTestId(screenName, props.labelId)}
            numberOfLines={1}
            style={[styles.orderTypeText, isSelected && styles.boldText]}
          >
            {label}
          </Text>
          {waiting?.text ? (
            <Text {...setTestId(screenName, waiting.id)} numberOfLines={1} style={styles.orderWait}>
              {isSmallScreenMode ? shortened(waiting.text) : waiting.text}
            </Text>
          ) : null}
        </View>
      )}
      <View style={styles.margin} />
    </K3VTouchableOpacity>
  );
}

const SIDES = {
  delivery: {
    id: VIEW_ID.DELIVERY_TOGGLE_BUTTON,
    labelId: VIEW_ID.DELIVERY_TEXT,
    label: 'DELIVERY',
    icon: FONT_ICON.DELIVERY_CAR,
    selectedIcon: FONT_ICON.DELIVERY_CAR_FILL,
  },
  collection: {
    id: VIEW_ID.COLLECTION_TOGGLE_BUTTON,
    labelId: VIEW_ID.COLLECTION_TEXT,
    label: 'COLLECTION',
    icon: FONT_ICON.COLLECTION,
    selectedIcon: FONT_ICON.COLLECTION_FILL,
  },
} as const;

interface ToggleSideProps {
  readonly screenName: string;
  readonly side: ServedOrderType;
  readonly orderType: string | Missing;
  readonly isAvailable: boolean;
  readonly isFromTAList: boolean;
  readonly hidesTexts: boolean;
  readonly onPress: (side: ServedOrderType) => void;
}

export function ToggleSide({ side, isFromTAList, ...props }: ToggleSideProps) {
  const texts = useTexts();
  const isLocked = useAppSelector((state) => !isFromTAList && selectIsSideLocked(state, side));
  const text = useAppSelector((state) =>
    isFromTAList ? '' : selectWaitingText(state, side, texts),
  );
  const { id, labelId, label, icon, selectedIcon } = SIDES[side];
  const isSelected = side === props.orderType;
  return (
    <Side
      screenName={props.screenName}
      id={id}
      icon={isSelected ? selectedIcon : icon}
      label={texts[label]}
      labelId={labelId}
      waiting={{ id: `${side}${VIEW_ID.WAIT_TIME}`, text }}
      isSelected={isSelected}
      isDisabled={isLocked || !props.isAvailable}
      hidesTexts={props.hidesTexts}
      onPress={() => props.onPress(side)}
    />
  );
}

/** At a table there is nothing to choose. */
export function DineInSide({ screenName }: Pick<SideProps, 'screenName'>) {
  const texts = useTexts();
  const { id, labelId } = SIDES.collection;
  return (
    <Side
      screenName={screenName}
      id={id}
      icon={FONT_ICON.TABLE}
      label={texts.DINE_IN}
      labelId={labelId}
      isSelected
      isDisabled
    />
  );
}

const useStyles = makeStyles((colors) => ({
  toggleBtn: {
    flexGrow: 1,
    flexBasis: 0,
    minWidth: 0,
    minHeight: SMALLEST_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 7,
    borderRadius: 30,
  },
  // Gives way before a label is cut.
  margin: { width: 25, minWidth: 6, flexShrink: 10_000 },
  disabled: { opacity: 0.45 },
  toggleText: { flexShrink: 1, marginLeft: 6 },
  orderTypeText: { ...typography('REGULAR', 13, 16), color: colors.textMain },
  boldText: typography('BOLD'),
  orderWait: { ...typography('REGULAR', 11, 14), color: colors.textGrey },
}));

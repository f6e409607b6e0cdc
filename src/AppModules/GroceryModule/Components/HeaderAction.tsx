import { memo, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VIcon, K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { touchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { FilterIconBadge } from '#/YumviaApp/TakeawayListModule/Components/FilterIconBadge';
import { TakeawayPostcodePicker } from '#/YumviaApp/TakeawayListModule/Components/Header/TakeawayPostcodePicker';
import { GROCERY_ACTION_HEADER_HEIGHT } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';

interface HeaderActionProps {
  readonly screenName: string;
  readonly selectedFilterList?: readonly string[];
  readonly handleSearchIcon?: (isSticky: boolean) => void;
  readonly handleFilterIconOnPress?: () => void;
  /** It stays in sight over the list. */
  readonly isSticky?: boolean;
  readonly statusBarHeight?: number;
  readonly opacityIncrease?: Animated.AnimatedInterpolation<number>;
  readonly renderOrderTypeToggle?: () => ReactNode;
  readonly showPostCodePicker?: boolean;
  readonly showSearchIcon?: boolean;
  readonly showFilterIcon?: boolean;
  readonly showOrderTypeToggle?: boolean;
  /** Of the place and, since they stand beside it, of the icons. */
  readonly postCodePickerTextColor?: string;
  readonly postCodePickerIconColor?: string;
}

const SEARCH_AREA = touchArea(30, 10, 5, 10);

/** The searched place with search and filter: over the banner of a tab, and again once that is scrolled away. */
export const HeaderAction = memo(function HeaderAction({
  screenName,
  selectedFilterList = [],
  handleSearchIcon,
  handleFilterIconOnPress,
  isSticky = false,
  statusBarHeight = 0,
  opacityIncrease,
  renderOrderTypeToggle,
  showPostCodePicker = true,
  showSearchIcon = true,
  showFilterIcon = true,
  showOrderTypeToggle = true,
  postCodePickerTextColor: textColor,
  postCodePickerIconColor: iconColor,
}: HeaderActionProps) {
  const styles = useStyles();
  const texts = useTexts();
  const toggle = showOrderTypeToggle && renderOrderTypeToggle?.();
  return (
    <Animated.View
      style={isSticky && [styles.sticky, { opacity: opacityIncrease, paddingTop: statusBarHeight }]}
    >
      <View style={styles.row}>
        {showPostCodePicker && (
          <TakeawayPostcodePicker
            screenName={screenName}
            style={styles.place}
            textColor={textColor}
            iconColor={iconColor}
          />
        )}
        <View style={styles.icons}>
          {showSearchIcon && (
            <K3VTouchableOpacity
              screenName={screenName}
              id={VIEW_ID.SEARCH_ICON}
              aria-label={texts.SEARCH}
              hitSlop={SEARCH_AREA}
              style={styles.search}
              onPress={() => handleSearchIcon?.(isSticky)}
            >
              <K3VIcon icon={FONT_ICON.SEARCH} size={20} color={textColor} />
            </K3VTouchableOpacity>
          )}
          {showFilterIcon && (
            <FilterIconBadge
              screenName={screenName}
              size={19}
              isFromTAList={!isSticky}
              showFilterCount={selectedFilterList.length > 0}
              badgeCount={selectedFilterList.length}
              textColor={textColor}
              handleOnPress={() => handleFilterIconOnPress?.()}
            />
          )}
        </View>
      </View>
      {toggle ? <View style={styles.toggle}>{toggle}</View> : null}
    </Animated.View>
  );
});

const useStyles = makeStyles((colors) => ({
  sticky: {
    ...StyleSheet.absoluteFill,
    bottom: undefined,
    zIndex: 3,
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)',
  },
  row: {
    minHeight: GROCERY_ACTION_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 8,
  },
  // The search icon's wide touch area ends where this begins.
  place: { flexShrink: 1, marginRight: 30 },
  icons: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
  search: { padding: 12, borderRadius: 22 },
  toggle: { paddingHorizontal: 16, paddingBottom: 10 },
}));

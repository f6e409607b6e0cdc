/*
 * Draws the bar above the takeaway list, with an optional strip and a place search beneath it. A
 * simple listing has a logo instead of the postcode picker, and neither filter icon nor strip;
 * with a place search of its own the header has no search icon, and its bar never turns into the
 * search box. The search text and mode belong to the caller, who hears of changes through the
 * handlers. The colours are worked out from the scroll offset and passed down to the picker and
 * the icons.
 */
import type { ReactNode } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasketIcon } from '#/AppModules/BasketModule/Components/BasketIcon/BasketIcon';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VIcon, K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { FILTER_TAKEAWAY_CONSTANTS, SCREEN_NAME } from '../../TakeawayListConstants';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { FavoriteIcon } from '../FavoriteIcon';
import { FilterIconBadge } from '../FilterIconBadge';
import { TakeawayListSearchBar } from '../TakeawayListSearchBar';
import { TakeawayAutoSearchText } from './TakeawayAutoSearchText';
import { TakeawayPostcodePicker } from './TakeawayPostcodePicker';
import { useHeaderColors } from './useHeaderColors';

export interface TakeawayListHeaderProps {
  /** A franchise's branches, without a chosen place. */
  readonly isSimpleTakeawayListing: boolean;
  /** The header has a place search of its own. */
  readonly isSkipLocationWithSearch: boolean;
  readonly isUserLoggedIn: boolean;
  /** How many takeaways the list has. */
  readonly takeawayList: number;
  /**
   * Counted together with cuisinesSelected for the badge; only the lengths matter here, not the
   * entries.
   */
  readonly filterList: readonly unknown[] | Missing;
  readonly cuisinesSelected: readonly unknown[] | Missing;
  readonly textInputValue: Text;
  /**
   * Comes before website_logo_url, which steps in when this is missing or an empty string.
   */
  readonly imageLogoUrl?: Text;
  readonly website_logo_url?: Text;
  readonly handleClearIcon: () => void;
  readonly handleTextChanged: (text: string) => void;
  readonly handleBackButton: () => void;
  readonly handleSearchIcon: () => void;
  /** Stands in the strip under the bar. */
  readonly extraHeaderComponent?: ReactNode;
  readonly scroll_y: Animated.Value;
  /**
   * Hides the strip in any case, but opens the search box only if the header has no place search
   * of its own.
   */
  readonly showSearch: boolean;
  /**
   * Used for the colours alone; the header doesn't set its own height by it.
   */
  readonly dynamicHeaderHeight: number;
}

interface IconsProps extends TakeawayListHeaderProps {
  readonly textColor: string;
  readonly iconColor?: string;
}

const screenName = SCREEN_NAME.TAKEAWAY_LIST_SCREEN;
const FAVOURITES = SCREEN_OPTIONS.FAVOURITE_TAKEAWAY_SCREEN.route_name;
/**
 * Reaches far to the left, where the place leaves room, and little to the right, where the next
 * icon follows. With an icon of 25 and a padding of 10 around it, the target is 30 + 45 + 5 = 80
 * wide and 10 + 45 + 10 = 65 high.
 */
const SEARCH_AREA = { left: 30, top: 10, right: 5, bottom: 10 };

function openFilters() {
  logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.FILTER_ICON_PRESS);
  handleNavigation(SCREEN_OPTIONS.FILTER_SCREEN_MODAL.route_name);
}

function ListIcons({ textColor, iconColor, isUserLoggedIn, ...props }: IconsProps) {
  const texts = useTexts();
  // Two cuisines and one filter make 3. Missing lists count as 0, and at 0 the badge is turned
  // off.
  const filterCount = (props.cuisinesSelected?.length ?? 0) + (props.filterList?.length ?? 0);

  // The count comes from FavoriteIcon with the press. For a signed-in user with a count of 0, the
  // web still opens the page, while the phone app stays on the list and shows a message. Each
  // press is logged first, whatever follows from it.
  function handleHeaderFavouriteIconPress(count: number) {
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.FAVORITE_ICON_CLICKED);
    if (!isUserLoggedIn) {
      openAfterSignIn(FAVOURITES);
    } else if (isWeb() || count > 0) {
      handleNavigation(FAVOURITES, { viewType: FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST });
    } else {
      showErrorMessage(texts.NO_FAVOURITES);
    }
  }

  // The three icons depend on separate conditions, so any of them can be absent without the
  // others: search on the place search, filters on the kind of listing, favourites on the sign-in.
  return (
    <>
      {!props.isSkipLocationWithSearch && (
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.SEARCH_ICON}
          aria-label={texts.SEARCH}
          hitSlop={SEARCH_AREA}
          style={styles.search}
          onPress={() => props.handleSearchIcon()}
        >
          <K3VIcon icon={FONT_ICON.SEARCH} size={25} color={textColor} />
        </K3VTouchableOpacity>
      )}
      {!props.isSimpleTakeawayListing && (
        <FilterIconBadge
          screenName={screenName}
          isFromTAList
          showFilterCount={filterCount > 0}
          badgeCount={filterCount}
          textColor={textColor}
          iconColor={iconColor}
          handleOnPress={openFilters}
        />
      )}
      {isUserLoggedIn && (
        <FavoriteIcon
          isWebDevice={isWeb()}
          textColor={textColor}
          iconColor={iconColor}
          onPress={handleHeaderFavouriteIconPress}
        />
      )}
    </>
  );
}

/** The list's header in narrow layouts: the place or the logo, and what searches the list. */
export function TakeawayListHeader(props: TakeawayListHeaderProps) {
  const { isSimpleTakeawayListing, isSkipLocationWithSearch, showSearch, takeawayList } = props;
  const texts = useTexts();
  const { white } = useColors();
  const { top } = useSafeAreaInsets();
  const modes = useScreenModes();
  const isWide = isLandscapeMode(modes);
  // The number of takeaways goes in beside the offset and the height, so the colours can differ
  // for an empty list.
  const look = useHeaderColors(props.scroll_y, props.dynamicHeaderHeight, takeawayList);
  const colors = { textColor: look.text, iconColor: look.accent };

  // The safe area's top is padding inside the coloured view, so the background reaches up behind
  // the status bar. The basket icon shows only where the cart isn't at the bottom of the screen,
  // which avoids having it twice. An empty list gets no list icons; the comparison with 0 matters,
  // since a bare 0 would be rendered as text outside a text element.
  return (
    <View style={{ paddingTop: top, backgroundColor: look.background }}>
      {showSearch && !isSkipLocationWithSearch ? (
        <View style={[styles.bar, styles.searching]}>
          <TakeawayListSearchBar
            screenName={screenName}
            placeholderText={texts.SEARCH_FOR_TAKEAWAY}
            textInputValue={props.textInputValue}
            clearIconPress={props.handleClearIcon}
            onChangeText={props.handleTextChanged}
            handleBackButton={props.handleBackButton}
            isLargeScreenMode={isWide}
            iconColor={look.text}
            fromTAList
            autoFocus
            showBackIcon
            removeTopMargin
          />
        </View>
      ) : (
        <View style={styles.bar}>
          {isSimpleTakeawayListing ? (
            <View id="header_logo_img" style={styles.place}>
              <K3VImage
                source={props.imageLogoUrl || props.website_logo_url}
                resizeMode="contain"
                // A place's own colour may be that of the logo.
                style={[styles.logo, { backgroundColor: white }]}
              />
            </View>
          ) : (
            <TakeawayPostcodePicker screenName={screenName} style={styles.place} {...colors} />
          )}
          {!showCartViewInBottom(modes) && <BasketIcon />}
          {takeawayList > 0 && <ListIcons {...props} {...colors} />}
        </View>
      )}
      {!showSearch && !isSimpleTakeawayListing && props.extraHeaderComponent ? (
        <View style={styles.strip}>{props.extraHeaderComponent}</View>
      ) : null}
      {isSkipLocationWithSearch && (
        <TakeawayAutoSearchText screenName={screenName} handleBackButton={props.handleBackButton} />
      )}
    </View>
  );
}

/**
 * The search icon's radius of 22 is about half of its 45 (25 and twice 10), which makes its press
 * area round. The bar's minHeight keeps it from collapsing when the icons are gone.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 8,
  },
  searching: { paddingVertical: 10, paddingLeft: 16, paddingRight: 16 },
  // The search icon's wide touch area ends where this begins.
  place: { flex: 1, marginRight: 30 },
  logo: { width: 130, height: 40, borderRadius: 8 },
  search: { padding: 10, borderRadius: 22 },
  strip: { paddingHorizontal: 16, paddingBottom: 10 },
});

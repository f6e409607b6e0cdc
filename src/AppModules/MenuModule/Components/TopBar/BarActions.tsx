/*
 * Draws the row of buttons at the right of a takeaway's bar and decides which of them the current
 * page, width and app flavour allow. Three flags from the bar steer it: whether the page is the
 * menu itself, whether the name is showing, and whether the bar floats. The handlers for search
 * and share read the store when they are pressed, so the row isn't drawn again for state that only
 * they need. The round buttons share one component, which the bar's back arrow uses too.
 */
import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { openShareOption } from '#/K3VBaseModule/Utils/DeviceActions';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { poweredByUrl } from '#/K3VBaseModule/Utils/poweredByUrl';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useTopBarComponentStyle } from '../../Styles/TopBarComponentStyle';
import { getShareOptionContent } from '../../Utils/getShareOptionContent';
import { routePlace } from '../../Utils/routePlace';
import { FavouriteButton } from './FavouriteButton';
import { OrderTypeControl, selectShowsOrderType } from './OrderTypeControl';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;

/** The buttons stand 8 apart, so between two of them there are 4 for each. */
const AROUND = { top: 10, bottom: 10, left: 4, right: 4 };

/**
 * The id belongs to the pressable and the iconId to the icon inside it, so the two can be told
 * apart.
 */
interface BarButtonProps {
  readonly id: string;
  readonly webID?: string;
  readonly iconId: string;
  readonly icon: IconName;
  readonly label: string;
  /**
   * Picks one of three styles: plain for a bar that shows the name, raised for one that doesn't,
   * grey for the search in a bar that doesn't float.
   */
  readonly look: 'plain' | 'raised' | 'grey';
  readonly onPress: () => void;
}

/**
 * What isn't named here (id, webID and onPress) goes on to the pressable as it is. The icon has no
 * text of its own, so the label is what a screen reader gets.
 */
export function BarButton({ iconId, icon, label, look, ...button }: BarButtonProps) {
  const styles = useTopBarComponentStyle();
  const LOOKS = {
    plain: styles.iconWrapper,
    raised: styles.iconWrapperWithImg,
    grey: styles.searchIconFabOutline,
  };
  return (
    <K3VTouchableOpacity
      {...button}
      screenName={screenName}
      aria-label={label}
      hitSlop={AROUND}
      style={LOOKS[look]}
    >
      <K3VIcon screenName={screenName} id={iconId} icon={icon} size={22} />
    </K3VTouchableOpacity>
  );
}

/**
 * Takes the whole state at the moment of the press, so the discounts in the message are the
 * current ones. The message is the words, a space and the link, and the same string goes to the
 * share sheet and to analytics.
 */
function shareTakeaway({ appState, menuState }: RootState) {
  const store = appState.storeConfigResponse;
  const words = getShareOptionContent(store?.name, menuState.advanced_discounts);
  const content = `${words} ${poweredByUrl(store?.country_id, store?.town, store?.slug_name)}`;
  // Not awaited: the event below is sent without waiting to learn whether the customer went
  // through with sharing.
  void openShareOption(content);
  trackEvent(SEGMENT_EVENTS.MENU_SHARE_OPTION_CLICKED, {
    storeName: store?.name,
    content,
    storeId: store?.id,
  });
}

interface BarActionsProps {
  readonly isFromCategory: boolean;
  readonly showName: boolean;
  readonly isFLoatingStickyHeader: boolean;
}

/** What can be done with the takeaway, at the right of its bar. */
export function BarActions({ isFromCategory, showName, isFLoatingStickyHeader }: BarActionsProps) {
  const styles = useTopBarComponentStyle();
  const texts = useTexts();
  const store = useAppStore();
  const isWide = useIsWide();
  const showsOrderType = useAppSelector(selectShowsOrderType);
  // The same rule as for the back arrow, so both ends of the bar change their look together.
  const look = showName ? 'plain' : 'raised';
  // The heart and the options button go together. Both leave once the name is shown, which makes
  // room for it on a narrow screen.
  const showsMore = !isWide && !showName && !isCustomerApp();

  // Hands on the takeaway's place for the route and the page the search was opened from. An empty
  // page name becomes undefined, so the modal gets no title route instead of a blank one.
  const search = () =>
    handleNavigation('menu_search_modal', {
      ...routePlace(selectStoreConfigResponse(store.getState())),
      titleRouteName: getCurrentPageFromNavigation() || undefined,
    });
  return (
    <>
      {isFLoatingStickyHeader && isFromCategory && showName && !isWide && showsOrderType && (
        <OrderTypeControl />
      )}
      {!isFLoatingStickyHeader && (
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.MORE_BUTTON}
          hitSlop={AROUND}
          style={[styles.moreButtonFabOutline, { width: 'auto', paddingHorizontal: 14 }]}
          onPress={() => handleNavigation('account')}
        >
          <K3VText style={styles.moreButtonText}>{texts.MORE}</K3VText>
        </K3VTouchableOpacity>
      )}
      {isYumviaApp() && !isWeb() && isFromCategory && (
        <BarButton
          id={VIEW_ID.SHARE_BUTTON_VIEW}
          iconId={VIEW_ID.SHARE_ICON}
          icon={FONT_ICON.SHARE_FILL}
          label={texts.SHARE}
          look={look}
          onPress={() => shareTakeaway(store.getState())}
        />
      )}
      <BarButton
        id={VIEW_ID.SEARCH_ICON_VIEW}
        webID={VIEW_ID.SEARCH_BUTTON}
        iconId={VIEW_ID.SEARCH_ICON}
        icon={FONT_ICON.SEARCH}
        label={texts.SEARCH}
        look={isFLoatingStickyHeader ? look : 'grey'}
        onPress={search}
      />
      {showsMore && <FavouriteButton hitSlop={AROUND} style={styles.favoriteIconView} />}
      {showsMore && (
        <BarButton
          id={VIEW_ID.MORE_ICON_VIEW}
          iconId={VIEW_ID.MORE_ICON}
          icon={FONT_ICON.MORE_OPTIONS}
          label={texts.MORE}
          look={look}
          onPress={() => handleNavigation('more_option_modal')}
        />
      )}
    </>
  );
}

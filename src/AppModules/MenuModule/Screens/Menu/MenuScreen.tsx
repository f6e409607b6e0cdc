/*
 * Puts the menu page of one takeaway together and picks its layout. MenuScreen runs the hooks that
 * load and track the takeaway from its first render, and mounts MenuPage once useIsPainted says
 * so, with a loading screen until then. MenuPage gathers the sections, the look and the target
 * category into one object and hands it to the wide or the phone menu, or shows the not-found page
 * when the takeaway's details failed. The top bar and the basket bar are built once and placed in
 * whichever branch is drawn.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AskForPostcodeModal } from '#/AppModules/AddressModule/Components/AskForPostcode/AskForPostcodeModal';
import { SelectAddressComponent } from '#/AppModules/AddressModule/Components/AskForPostcode/SelectAddressComponent';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import {
  selectStoreConfigResponse,
  selectTakeawayName,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useIsPainted } from '#/K3VBaseModule/Utils/afterFrame';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import { MenuRestrictionModal } from '../../Components/Restriction/MenuRestrictionModal';
import { TopBarComponent } from '../../Components/TopBar/TopBarComponent';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { MenuTags } from './MenuTags';
import { opacityDecrease, opacityIncrease } from './menuMotion';
import { type MenuPageProps, selectIsOwnStore } from './menuRoute';
import { PhoneMenu } from './PhoneMenu';
import { useEventRedirect } from './useEventRedirect';
import { useMenuAddress } from './useMenuAddress';
import { useMenuBack, useMenuFocus } from './useMenuFocus';
import { useMenuLook, useMenuSections } from './useMenuSections';
import { usePostcodeQuestion } from './usePostcodeQuestion';
import { useSitePage } from './useSitePage';
import { useDeepLink, useTakeawayLoad } from './useTakeawayLoad';
import { useTargetCategory } from './useTargetCategory';
import { useTrackingSource } from './useTrackingSource';
import { useZeroPrices } from './useZeroPrices';
import { WideMenu } from './WideMenu';

/**
 * These are handed to usePreload, whose second argument turns true when the menu's content is
 * shown, so preloading isn't asked for while the menu itself still loads.
 */
const NEXT_ROUTES = [
  'item',
  'new_menu_item_detail_screen_modal',
  'menu_search_modal',
  'takeaway_details',
  'schedule_order_modal',
] as const;
/** From here on the bar with the takeaway's name takes the place of the picture. */
const COMPACT_FROM = 100;

interface PageProps extends MenuPageProps {
  /**
   * The literal true as the return type lets the same function serve as a back handler that
   * reports the press as handled.
   */
  readonly back: () => true;
  readonly showShimmer: boolean;
}

function MenuPage({ navigation, route, back, showShimmer }: PageProps) {
  const styles = useNewMenuStyle();
  const isWide = useIsWide();
  const isDineIn = useAppSelector(selectIsNewDineInFlow);
  // Set from the phone menu's scroll offset: 101 turns it on, 99 turns it off, and exactly 100
  // leaves it as it was. The wide menu isn't given this callback.
  const [isScrolled, setScrolled] = useState(false);
  // In dine-in the width alone decides, and scrolling has no effect; elsewhere it is the scroll
  // alone. The value shows the name in the top bar and also switches the status bar's dark style
  // off.
  const isCompact = isDineIn ? !isWide : isScrolled;
  // A failed load of the details replaces both menus with the not-found page, and also hides the
  // search icon and the meta tags.
  const isMissing = useAppSelector(
    ({ uiState }) => uiState.takeawayDetailsUIState === UI_STATE_TYPES.FAILURE,
  );
  const takeAwayName = useAppSelector(selectTakeawayName);
  const isParticipant = useAppSelector(selectGroupParticipant);

  const question = usePostcodeQuestion(route);
  const menu = useMenuSections();
  // Learns whether any sections exist, not which ones, so it has to come after useMenuSections.
  const held = useMenuLook(route, menu.sections.length > 0);
  // The shimmer outranks the held look: even with sections at hand the page stays 'loading', and
  // so neither preloads the next routes nor shows its rows.
  const look = showShimmer ? 'loading' : held;
  usePreload(NEXT_ROUTES, look === 'content');
  // A config alone isn't enough, as it may belong to another takeaway; it also has to match this
  // route. Without that check the head would show the wrong takeaway's name and picture for a
  // while.
  const isHeld = useAppSelector(
    (state) => Boolean(selectStoreConfigResponse(state)) && selectIsOwnStore(state, route),
  );
  const isUnknown = !isHeld || showShimmer;
  const target = useTargetCategory(route, menu.categories);
  useMenuAddress({ navigation, route }, { categories: menu.categories, look });

  // An element, not a component: each branch below places it at its own spot, and the wide menu
  // receives it as a prop.
  const topBar = (
    <TopBarComponent
      isFromCategory
      showName={isCompact}
      takeAwayName={takeAwayName}
      opacityDecrease={opacityDecrease}
      opacityIncrease={opacityIncrease}
      showGradientShadowAndroid
      hideBackIcon={Boolean(isParticipant) || (isCustomerApp() && !isDineIn)}
      hideSearchIcon={isMissing}
      isFLoatingStickyHeader={isWide || !isDineIn}
      handleGoBack={back}
    />
  );
  // Dine-in sets the padding to 0; undefined leaves the choice to the button's own default.
  const bar = (
    <ViewCartButton
      screenName="menu_screen"
      storeConfigIdFromMenu={route.params?.storeConfig?.id}
      paddingBottom={isDineIn ? 0 : undefined}
    />
  );
  // The props that both menus share, spread into either one, so a new shared value has to be added
  // just here.
  const page = { isUnknown, menu, look, target };
  return (
    <>
      <K3VCustomStatusBar isDark={!isCompact} />
      <View style={styles.takeawayListScreenView}>
        <PageWithBar bar={bar}>
          {!isMissing && <MenuTags />}
          {isMissing && (
            <>
              {topBar}
              <NotFoundScreen isFromMenuScreen navigation={navigation} route={route} />
            </>
          )}
          {!isMissing && isWeb() && isWide && <WideMenu {...page} route={route} topBar={topBar} />}
          {!isMissing && !(isWeb() && isWide) && (
            <>
              {topBar}
              {/* A bar that floats lies over the edge. */}
              {isDineIn && <View style={styles.dividerStyle} />}
              <PhoneMenu
                {...page}
                onScroll={(offset) => offset !== COMPACT_FROM && setScrolled(offset > COMPACT_FROM)}
              />
            </>
          )}
        </PageWithBar>
      </View>
      {/* It stays, with the time that was chosen, while the address is looked for. */}
      {question.asksPostcode && (
        <AskForPostcodeModal isVisible={!question.picksAddress} onClose={question.close} />
      )}
      <SelectAddressComponent isVisible={question.picksAddress} />
      <MenuRestrictionModal />
    </>
  );
}

/** The menu of one takeaway. Its first frame is empty, so that the load starts before all is drawn. */
export default function MenuScreen(props: MenuPageProps) {
  const isDineIn = useAppSelector(selectIsNewDineInFlow);
  useEventRedirect();
  // The same back function goes to useMenuFocus and to the top bar's button, so both ways back
  // behave alike.
  const back = useMenuBack(props, isDineIn);
  useZeroPrices();
  const showShimmer = useSitePage(props.route);
  useDeepLink(props.route);
  // This and the hooks around it live here and not in MenuPage, because they must run while the
  // loading screen is still up. Moved into MenuPage, they would wait until the page is mounted.
  useTakeawayLoad(props);
  useTrackingSource(props);
  useMenuFocus(props, back);
  return useIsPainted() ? (
    <MenuPage {...props} back={back} showShimmer={showShimmer} />
  ) : (
    <LoadingScreen />
  );
}

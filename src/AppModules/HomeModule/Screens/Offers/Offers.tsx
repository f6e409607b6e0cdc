/*
 * Decides what the offers route shows: a loader, the error page or the bands in a scrolling page.
 * The bands are read from the takeaway list's part of the store, so a finished search changes the
 * page through the selector. The meta tags are built once and placed in whichever branch is drawn.
 * The hooks all run before the first return, because React needs them in the same order on each
 * render.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { BasketIcon } from '#/AppModules/BasketModule/Components/BasketIcon/BasketIcon';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { OfferLoader } from '#/YumviaApp/HomeModule/Components/OfferLoader';
import { selectSearchedAddressData } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { useFreshList } from '#/YumviaApp/TakeawayListModule/Utils/useFreshList';
import { useIsSearchComing } from '#/YumviaApp/TakeawayListModule/Utils/useIsSearchComing';
import { OfferBands } from './OfferBands';
import { OfferErrorPage } from './OfferErrorPage';

/**
 * Missing data and an empty list mean different things here: with the first a search may still
 * bring bands, with the second there is no discount to show.
 */
const selectBands = (state: RootState) => state.takeawayListReducer.offersData;

/**
 * The layout effect sets the options before the screen is painted, so the navigation's header
 * doesn't flash up where it should be hidden. It runs again when hasOwnBar changes, for example
 * after the screen modes do.
 */
function useHeader(navigation: ScreenProps['navigation'], hasOwnBar: boolean) {
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: !hasOwnBar,
      headerRight: AppConfig.SHOW_CART_ICON_IN_APP_HEADER ? () => <BasketIcon /> : undefined,
    });
  }, [navigation, hasOwnBar]);
}

/** The takeaways of the last search that have a discount. */
export default function Offers({ navigation, route }: ScreenProps) {
  const styles = useStyles();
  const modes = useScreenModes();
  // This one value both hides the navigation's header and adds K3VAppBar above the bands, which
  // keeps the two from showing together.
  const hasOwnBar = isYumviaApp() && isMobileBrowser(modes);
  useHeader(navigation, hasOwnBar);
  useFreshList();
  const bands = useAppSelector(selectBands);
  const isComing = useIsSearchComing(route.path);
  // Before any address is searched the fallback leaves town and postcode undefined, and the tags
  // are still drawn.
  const { town, postCode } = useAppSelector(selectSearchedAddressData) ?? {};
  const screenName = route.name;

  const tags = (
    <MetaTagsWeb page="offers" takeAwayTown={town} location={town} postcode={postCode} />
  );
  // The loader needs both missing bands and a search that is coming. An empty list goes straight
  // to the error page even while another search runs, and so do missing bands when no search is on
  // its way.
  if (!bands?.length) {
    return (
      <>
        {tags}
        {!bands && isComing ? <OfferLoader /> : <OfferErrorPage />}
      </>
    );
  }
  return (
    <View style={styles.page}>
      {tags}
      <PageWithBar
        bar={
          showCartViewInBottom(modes) && (
            <ViewCartButton screenName={screenName} handleBasketNavigation />
          )
        }
      >
        {hasOwnBar && (
          <K3VAppBar
            screenName={screenName}
            showLogo
            showLogin={false}
            showLeftIcon={false}
            showElevation={false}
          />
        )}
        <K3VUniversalView
          type={ELEMENT_TYPE.SCROLL_VIEW}
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
        >
          <K3VWebContainer>
            <OfferBands bands={bands} screenName={screenName} />
          </K3VWebContainer>
        </K3VUniversalView>
      </PageWithBar>
    </View>
  );
}

/**
 * The grey of the scroll view is what shows in the gaps between the white bands.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  scroll: { backgroundColor: colors.grey },
}));

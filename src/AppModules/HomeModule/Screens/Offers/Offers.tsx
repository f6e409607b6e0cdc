import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { BasketIcon } from '#/AppModules/BasketModule/Components/BasketIcon/BasketIcon';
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
import { OfferLoader } from '#/YumviaApp/HomeModule/Components/OfferLoader';
import {
  selectFailedSearch,
  selectIsTakeawayListEmpty,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { OfferBands } from './OfferBands';
import { OfferErrorPage } from './OfferErrorPage';

const selectBands = (state: RootState) => state.takeawayListReducer.offersData;
const selectIsSearching = (state: RootState) => state.takeawayListReducer.takeawayFetching;
const selectHasSearched = (state: RootState) =>
  !selectIsTakeawayListEmpty(state) || Boolean(selectFailedSearch(state));

/** "/offers/TOWN/POSTCODE": once the app has started, it searches there. */
const namesPlace = (path = '') => path.split('/').length > 2;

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
  const hasOwnBar = isYumviaApp() && isMobileBrowser(modes);
  useHeader(navigation, hasOwnBar);
  const bands = useAppSelector(selectBands);
  const isSearching = useAppSelector(selectIsSearching);
  const hasSearched = useAppSelector(selectHasSearched);
  const isComing = isSearching || (namesPlace(route.path) && !hasSearched);
  const screenName = route.name;

  // TODO(seo): wait for MetaTagsWeb, with the page "offers" and the searched place
  if (!bands && isComing) return <OfferLoader />;
  if (!bands?.length) return <OfferErrorPage />;
  return (
    <View style={styles.page}>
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
      {showCartViewInBottom(modes) && (
        <ViewCartButton screenName={screenName} handleBasketNavigation />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  scroll: { backgroundColor: colors.grey },
}));

/*
 * Lays out a town's page from what useRegionPage reports: a loader, a failure with a retry, an
 * error page or the filled page, one at a time. The filled page hands the same arrived town to the
 * search box, the sections, the cuisines and the questions, so they all speak of one place even
 * while another search runs. The meta tags stand outside that choice and are drawn in each state.
 * The basket icon goes to the navigator's header and also to the page's own bar where there is
 * one.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { BasketIcon } from '#/AppModules/BasketModule/Components/BasketIcon/BasketIcon';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { theme } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { FAQ } from '#/YumviaApp/HomeModule/Components/FAQ';
import { OfferLoader } from '#/YumviaApp/HomeModule/Components/OfferLoader';
import { SearchSection } from '../../Components/LocationSearch/SearchSection';
import { TakeawayErrorPage } from '../../Components/TakeawayErrorPage';
import { selectSearchedAddressData } from '../../TakeawayListSelectors';
import { retryTakeawaySearchAction } from '../../TakeawaySearchActions';
import { locationFAQ } from '../../Utils/seoTexts';
import { PopularCuisines } from './PopularCuisines';
import { RegionSections } from './RegionSections';
import { useRegionPage } from './useRegionPage';

/**
 * Worked out once, when the module loads, so a later change of the configuration would not show.
 * When the setting is off this is a falsy value, which React draws as nothing in both headers.
 */
const basketIcon = AppConfig.SHOW_CART_ICON_IN_APP_HEADER && <BasketIcon />;

/** A town's page. It asks for nothing itself: whoever opens it has started the town's search. */
export default function RegionBasedTA({ navigation, route }: ScreenProps<'region_based_ta'>) {
  // Needed only for the retry, which repeats the search through an action instead of building a
  // new one from the route.
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTexts();
  const modes = useScreenModes();
  // In a mobile browser the page draws its own app bar with the logo and the basket; elsewhere it
  // adds none.
  const hasOwnBar = isMobileBrowser(modes);
  // Decides only whether the popular cuisines are shown; the other parts of the filled page do not
  // depend on the country.
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const { look, takeaways, town, sections } = useRegionPage();
  const postcode = useAppSelector(selectSearchedAddressData)?.postcode;
  // The town is empty until a first list has arrived, so the route's name stands in for the meta
  // tags. For the address of York they get "york" at first and "York" once the list is there. The
  // visible texts use town alone, which is never empty when the look is "filled".
  const place = town || route.params?.town;

  // A layout effect runs before the screen is painted, so the icon does not appear a moment after
  // the header. It runs again only if the navigation object changes.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => basketIcon });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <MetaTagsWeb page="LOCATION_AREA" takeAwayTown={place} location={place} postcode={postcode} />
      <PageWithBar
        bar={
          showCartViewInBottom(modes) && (
            <ViewCartButton screenName="takeaway_list_screen" handleBasketNavigation />
          )
        }
      >
        {hasOwnBar && (
          <K3VAppBar
            screenName={route.name}
            showLogo
            showLeftIcon={false}
            showElevation={false}
            actions={basketIcon}
          />
        )}
        {look === 'loading' && <OfferLoader />}
        {look === 'failed' && <FailedView onRetry={() => dispatch(retryTakeawaySearchAction())} />}
        {look === 'empty' && <TakeawayErrorPage />}
        {look === 'filled' && (
          <ScrollView keyboardShouldPersistTaps="handled">
            <SearchSection
              screenName={route.name}
              title={texts.formatString(texts.BEST_TAKEAWAY, town)}
              desc={texts.formatString(texts.DO_YOU_WANT, town)}
              formattedTown={town}
            />
            <K3VWebContainer contentStyle={styles.content}>
              <RegionSections sections={sections} town={town} townSlug={route.params?.town} />
              {isUK && <PopularCuisines takeaways={takeaways} town={town} />}
              <FAQ town={town} list={locationFAQ(town, texts)} />
            </K3VWebContainer>
          </ScrollView>
        )}
      </PageWithBar>
    </View>
  );
}

/**
 * The width limit applies to the content under the search box; the page itself keeps the full
 * width.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  content: { maxWidth: theme.containerWidth },
}));

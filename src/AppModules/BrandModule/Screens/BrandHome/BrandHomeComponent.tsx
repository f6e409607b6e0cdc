/*
 * Puts together a brand's home page from the slug in the route. useBrandPage loads the brand and
 * reports details or loading; from these the page picks between the content, an error page and a
 * shimmer. BrandContent then lays out the search hero, the offer, the takeaways, the description,
 * the towns and the questions, leaving out the optional parts that have no data. Meta tags and the
 * app bar sit outside that choice, so they are present during loading and after a failure too.
 */
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { removePrerenderStyles } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { theme } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getTakeAwayListColumns } from '#/K3VBaseModule/Utils/ScreenModes';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { getSeoFriendlyBrandName } from '#/Web/Seo/getSeoFriendlyBrandName';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { FAQSection } from '#/YumviaApp/HomeModule/Components/FAQSection';
import { TakeawayErrorPage } from '#/YumviaApp/TakeawayListModule/Components/TakeawayErrorPage';
import { TakeawayShimmer } from '#/YumviaApp/TakeawayListModule/Components/TakeawayShimmer';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';
import { useFreshFilters } from '#/YumviaApp/TakeawayListModule/Utils/useFreshFilters';
import type { BrandDetails } from '../../BrandModels';
import { selectBrandedTakeaways, selectGroceryBrandsList } from '../../BrandSelectors';
import { DMContentCard } from '../../Components/DMContentCard';
import { TakeawayListCarousel } from '../../Components/TakeawayListCarousel';
import { TakeawaysLocationList } from '../../Components/TakeawaysLocationList';
import { SearchSection } from './SearchSection';
import { useBrandPage, useOnlyInUK } from './useBrandPage';

const screenName = SCREEN_OPTIONS.BRAND_HOME_PAGE.route_name;

/**
 * Mounted only once the details exist, so nothing in here deals with loading. The brand inside the
 * details may still be absent: the name then falls back to an empty string, and both content cards
 * are left out.
 */
function BrandContent({
  details,
  slug,
}: {
  readonly details: BrandDetails;
  readonly slug: string;
}) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // Read from the store apart from the details, so the carousel can receive its takeaways later
  // than the rest of the page.
  const takeaways = useAppSelector(selectBrandedTakeaways);
  const { brand, located_at: towns } = details;
  const name = brand?.name ?? '';
  // Either a text or an image is enough for a content card to appear. The towns are tested with a
  // ternary, since `towns?.length && …` would hand a bare 0 to the renderer when the list is
  // empty.
  return (
    <>
      <SearchSection
        screenName={screenName}
        title={texts.formatString(texts.BRAND_TITLE, name)}
        subTitle={texts.formatString(texts.BRAND_SUB_TITLE, name)}
        selectedBrand={slug}
        brandDetails={brand}
      />
      <K3VWebContainer fullWidth>
        <View style={[styles.column, isWide && styles.wide]}>
          {(brand?.offer_description || brand?.offer_banner_url) && (
            <DMContentCard
              description={brand.offer_description}
              banner_url={brand.offer_banner_url}
            />
          )}
          <TakeawayListCarousel
            screenName={screenName}
            takeawayListData={takeaways}
            brandDetails={details}
          />
          {(brand?.description || brand?.description_image_url) && (
            <DMContentCard
              description={brand.description}
              banner_url={brand.description_image_url}
            />
          )}
          {towns?.length ? (
            <TakeawaysLocationList data={towns} brandDetails={details} selectedBrand={slug} />
          ) : null}
          <FAQSection brandName={name} />
        </View>
      </K3VWebContainer>
    </>
  );
}

/** The page of one brand. */
export default function BrandHomeComponent({ navigation, route }: ScreenProps<'brand_home_page'>) {
  // Without the parameter the slug is empty. useBrandPage then starts no load and reports neither
  // details nor loading, so the page shows the error component rather than an endless shimmer.
  const slug = route.params?.brandName ?? '';
  const styles = useStyles();
  const modes = useScreenModes();
  const isWide = useIsWide();
  const { top, bottom } = useSafeAreaInsets();
  const { details, isLoading } = useBrandPage(slug);
  // Affects the meta tags alone; a grocery brand gets the same layout as the others.
  const isGrocer = useAppSelector(selectGroceryBrandsList).includes(slug);
  // Before the details arrive the first argument is undefined, and the slug is what the name can
  // be made from.
  const name = getSeoFriendlyBrandName(details?.brand?.name, slug);
  useOnlyInUK();
  useFreshFilters();

  // A layout effect runs before the screen is painted, so the back handler is in place from the
  // first visible frame. It calls the same function as the app bar's left button.
  useLayoutEffect(() => {
    navigation.setOptions({ onBackPress: () => handleSafeGoBack(navigation) });
  }, [navigation]);
  // Runs once, after the first commit. The arrow passes on the function's return value, which
  // React takes as the cleanup, so that value has to be undefined or a function.
  useEffect(() => removePrerenderStyles(), []);

  // Details are tested first, so a fetch that runs while they are present does not replace the
  // page with the shimmer. `key={slug}` ties the state below, such as the carousel's `showsAll`,
  // to one brand.
  function content() {
    if (details) return <BrandContent key={slug} details={details} slug={slug} />;
    if (!isLoading) return <TakeawayErrorPage />;
    return (
      <K3VWebContainer>
        <TakeawayShimmer numOfColumns={getTakeAwayListColumns(modes)} context={modes} />
      </K3VWebContainer>
    );
  }

  // Narrow screens pad the top by the safe area inset and show the app bar; wide ones have
  // neither. On the web the bar drops its back button and title but keeps the logo.
  return (
    <View style={[styles.page, { paddingTop: isWide ? 0 : top, paddingBottom: bottom }]}>
      <MetaTagsWeb page={isGrocer ? 'grocery_brand_home_page' : screenName} brandName={name} />
      {!isWide && (
        <K3VAppBar
          screenName={screenName}
          id={VIEW_ID.BRAND_PAGE_HEADER}
          title={name}
          alongBackButton={!isWeb()}
          hideTitle={isWeb()}
          showLogo
          showElevation={false}
          handleLeftActionPress={() => handleSafeGoBack(navigation)}
        />
      )}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.grow}>
        {content()}
      </ScrollView>
    </View>
  );
}

/**
 * `gap` counts only the sections that are drawn, so one left out as null leaves no double space.
 * `maxWidth` with `alignSelf` centres the column once the screen is wider than the container.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  grow: { flexGrow: 1 },
  column: {
    width: '100%',
    maxWidth: theme.containerWidth,
    alignSelf: 'center',
    gap: 50,
    paddingVertical: 32,
  },
  wide: { paddingHorizontal: '2%', paddingVertical: 56 },
}));

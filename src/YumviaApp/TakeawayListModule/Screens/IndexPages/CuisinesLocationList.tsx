/*
 * Draws one of three index pages from the route: all towns, all cuisines, or the towns that serve
 * one cuisine. useIndexPage supplies the kind of page, its data and, when there is something to
 * try again, a retry. Search box and failure notice form one card, which heads either TownIndex
 * for the towns or a plain scroll view with an IndexGrid. Both scroll views take the same ref, so
 * a single effect can bring either back to its top.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import {
  getSeoContentForCuisineList,
  LOCATIONS,
  TOP_CUISINES,
} from '#/Web/Seo/getSeoContentForCuisineList';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { replaceHyphenWithSpace } from '#/Web/Seo/replaceSeoTags';
import { FAQ } from '#/YumviaApp/HomeModule/Components/FAQ';
import { SearchSection } from '../../Components/LocationSearch/SearchSection';
import { CuisineFAQ } from '../../Utils/seoTexts';
import { IndexGrid } from './IndexGrid';
import { cuisineLinks, linksOfCuisine } from './indexEntries';
import { useIndexStyles } from './indexStyles';
import { TownIndex } from './TownIndex';
import { type IndexRoute, useIndexPage } from './useIndexPage';

const PAGE_OF = { [LOCATIONS]: 'LOCATION', [TOP_CUISINES]: 'CUISINES' } as const;
/**
 * One array for as long as there are no towns. A new one on each render would make TownIndex work
 * out its titles and its scroll handler again.
 */
const NONE = [] as const;

/** All cuisines, the towns that serve one, or all towns: pages by which search engines find the others. */
function CuisinesLocationList({ route }: { readonly route: IndexRoute }) {
  const styles = useStyles();
  const { content } = useIndexStyles().styles;
  const texts = useTexts();
  const isNarrowSite = isMobileBrowser(useScreenModes());
  const { type, cuisine, entries, towns, retry } = useIndexPage(route);
  // With a cuisine the entries are towns and lead to takeaways there; without one they are
  // cuisines. Kept between renders, as IndexGrid is memoised and takes the links as a prop.
  const links = useMemo(() => (cuisine ? linksOfCuisine(cuisine) : cuisineLinks), [cuisine]);
  const allOf = type === LOCATIONS ? texts.VIEW_ALL_LOCATIONS : texts.VIEW_ALL_CUISINES;
  // An empty cuisine also falls back to the general title, hence || and not ??.
  const title = cuisine || allOf;
  const seo = getSeoContentForCuisineList(type, cuisine, title, texts);

  const page = useRef<ScrollViewInstance>(null);
  // Another title is another page.
  useEffect(() => {
    // Runs after the first drawing too, where the page is at its top already. Visitors who prefer
    // reduced motion get a jump.
    if (title && isWeb()) page.current?.scrollTo({ y: 0, animated: !prefersReducedMotion() });
  }, [title]);

  // The failure notice belongs to the card, so it appears even when there are no towns or entries
  // to draw below.
  const card = (
    <>
      <SearchSection
        screenName={type}
        title={seo.headline}
        desc={seo.content}
        route={{ params: { selectedCuisines: cuisine } }}
        isCusineBasedList={type === TOP_CUISINES}
      />
      {retry && <FailedView onRetry={retry} />}
    </>
  );

  return (
    <View style={styles.page}>
      {isNarrowSite && isYumviaApp() && (
        <K3VAppBar screenName={type} showLogo showElevation={false} />
      )}
      <MetaTagsWeb
        page={cuisine ? 'CUISINE_DISHES' : PAGE_OF[type]}
        cuisineName={title}
        cuisineLocation={cuisine}
      />
      {type === LOCATIONS ? (
        <TownIndex page={page} towns={towns ?? NONE} card={card} />
      ) : (
        <ScrollView ref={page} keyboardShouldPersistTaps="handled">
          {card}
          {entries?.length ? (
            <K3VWebContainer fullWidth>
              <View style={content}>
                <IndexGrid screenName={type} list={entries} links={links} />
              </View>
              {cuisine && isYumviaApp() ? (
                <FAQ town={replaceHyphenWithSpace(cuisine)} list={CuisineFAQ(texts)} />
              ) : null}
            </K3VWebContainer>
          ) : null}
        </ScrollView>
      )}
    </View>
  );
}

export default memo(CuisinesLocationList);

const useStyles = makeStyles((colors) => ({ page: { flex: 1, backgroundColor: colors.white } }));

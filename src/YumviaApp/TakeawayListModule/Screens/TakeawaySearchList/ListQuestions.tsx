/*
 * Closes the list with a divider and, for a UK country in the Yumvia app, with the town's FAQ and
 * a text about the town and cuisine. The place comes from the store by route, the cuisine from the
 * route's parameters.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isValidRouteString } from '#/K3VBaseModule/Utils/Guards';
import { getSeoContentForTakeawayList } from '#/K3VBaseModule/Utils/WebSeo';
import { LateSeoCard } from '#/Web/Seo/LateSeoCard';
import { FAQ } from '#/YumviaApp/HomeModule/Components/FAQ';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { locationFAQ } from '../../Utils/seoTexts';
import { type ListRoute, selectListPlace } from './listRoute';

/** The end of a site's list: what people ask about ordering in the town. */
export function ListQuestions({ route }: { readonly route: ListRoute }) {
  const texts = useTexts();
  const isUK = useAppSelector((state) => isUKApp(selectCountryId(state)));
  // The two fields are compared one by one, so a new object with the same town and postcode
  // doesn't draw this again.
  const { town, postcode } = useAppSelector((state) => selectListPlace(state, route), shallowEqual);
  // An empty cuisine is passed as null, just like an absent one. If no content comes back, the FAQ
  // is left out along with the text.
  const content = getSeoContentForTakeawayList(
    town,
    route.params?.selectedCuisines || null,
    postcode,
  );
  // Worked out before the town is checked in the markup below, so an absent town has to become an
  // empty string here.
  const name = makeFirstLetterUpperCase(town ?? '');
  return (
    <>
      <K3VDivider />
      {isYumviaApp() && isUK && content && isValidRouteString(town) && (
        <View style={styles.box}>
          <FAQ town={name} list={locationFAQ(name, texts)} />
          <LateSeoCard
            screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
            title={content.headLine}
            titleId="cuisine_seo_title"
            content={content.content}
            contentID="cuisine_seo_content"
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ box: { paddingHorizontal: 16, paddingVertical: 24 } });
